/*
 * Lists the sample farm's people, tells which address signs in for a role, and plants them as
 * Person records with their accounts.
 */
import { personValues, saveAccount, setPassword } from "../session/accounts.ts";
import type { Role } from "../session/person.ts";
import type { Sample } from "./sample.ts";

/**
 * The order counts: sampleEmail takes the first person with a role, and the position sets the
 * phone number and the day of joining.
 */
const people: { role: Role; firstName: string; lastName: string; email: string; notes?: string }[] =
  [
    { role: "admin", firstName: "Ruth", lastName: "Halvorsen", email: "ruth@example.com" },
    { role: "admin", firstName: "Carl", lastName: "Halvorsen", email: "carl@example.com" },
    { role: "manager", firstName: "Marcus", lastName: "Bell", email: "marcus@example.com" },
    { role: "contributor", firstName: "Ana", lastName: "Ortiz", email: "ana@example.com" },
    { role: "contributor", firstName: "Tyler", lastName: "Jensen", email: "tyler@example.com" },
    {
      role: "no_access",
      firstName: "Lloyd",
      lastName: "Halvorsen",
      email: "",
      notes: "Drives the grain cart at harvest",
    },
    {
      role: "service_provider",
      firstName: "Priya",
      lastName: "Nair",
      email: "priya@example.com",
      notes: "Custom spraying, Heartland Cooperative",
    },
    {
      role: "marketing_advisor",
      firstName: "Grant",
      lastName: "Mercer",
      email: "grant@example.com",
    },
    { role: "brantwick_admin", firstName: "Helen", lastName: "Cho", email: "helen@example.com" },
  ];

/** Everybody on the sample farm signs in with the same password. */
export const samplePassword = "harvest42";

/**
 * Throws, rather than returning nothing, if no one has the role or the first who has it is without
 * an address.
 */
export const sampleEmail = (role: Role) => {
  const email = people.find((person) => person.role === role)?.email;
  if (!email) throw new Error(`Nobody signs in as ${role}`);
  return email;
};

/**
 * The caller passes the password already hashed, and the one hash serves all accounts.
 */
export const plantPeople = ({ store, records, day }: Sample, passwordHash: string) => {
  for (const [index, { notes = null, ...person }] of people.entries()) {
    const phone = `515-555-01${20 + index}`;
    // People joined 40 days apart, beginning 900 days ago: index 3 gives day(-780). From index 23
    // on, the day would lie in the future.
    const created = `${day(index * 40 - 900)}T14:00:00.000Z`;
    const values = { ...personValues({ ...person, phone }), notes, created };
    const { id } = records.create("Person", values);
    // Without an address the person stays in the farm's records but gets no account.
    if (!person.email) continue;
    saveAccount(store, id, person.email);
    setPassword(store, id, passwordHash);
  }
};
