/*
 * Ties the sign-in data in the accounts table to the person records that farms hold. The person's
 * id joins the two: an address leads to an account, the account to a person, the person to a farm,
 * and the farm to the full record. The rest derives values from the role, both for a new person
 * and for the description that the application gets.
 */
import { randomUUID } from "node:crypto";
import { Records } from "../records.ts";
import { invalid } from "../refusal.ts";
import type { Store } from "../store.ts";
import type { Person, PersonFields, Role } from "./person.ts";
import { policyOf } from "./rights.ts";

export interface Account {
  person: number;
  email: string;
  password: string | null;
}

export const accountByEmail = (store: Store, email: string) =>
  store.first<Account>("select * from accounts where email = ?", email.trim());

export const accountOf = (store: Store, person: number) =>
  store.first<Account>("select * from accounts where person = ?", person);

/** The address signs in one person only, on whatever farm. */
export const saveAccount = (store: Store, person: number, email: string) => {
  // A match that is the person's own passes, so saving an unchanged address works. The upsert then
  // touches only the email and keeps the password.
  const taken = accountByEmail(store, email);
  if (taken && taken.person !== person) throw invalid({ email: "taken" });
  store.run(
    `insert into accounts (person, email) values (?, ?)
      on conflict (person) do update set email = excluded.email`,
    person,
    email,
  );
};

/**
 * Only updates: without a row from saveAccount nothing is stored.
 */
export const setPassword = (store: Store, person: number, hash: string) =>
  store.run("update accounts set password = ? where person = ?", hash, person);

/**
 * Sessions go too, since personOfSession reads only its own table and would still return this id.
 */
export const removeAccount = (store: Store, person: number) => {
  store.run("delete from accounts where person = ?", person);
  store.run("delete from sessions where person = ?", person);
  store.run("delete from links where person = ?", person);
  store.run("delete from answers where person = ?", person);
};

export const farmOf = (store: Store, person: number) =>
  store.first<{ farm: number }>("select farm from records where id = ?", person)?.farm;

/** The person with the farm, or nothing if the record has gone. */
export const findPerson = (store: Store, id: number) => {
  // Records are opened for one farm, so the id alone has to lead to the farm first.
  const farm = farmOf(store, id);
  const person = farm && new Records(store, farm).get<PersonFields>("Person", id);
  return person ? { person, farm } : undefined;
};

export const canSignIn = ({ enabled, role }: Person) => enabled && role !== "no_access";

interface NewPerson {
  email: string;
  firstName: string;
  lastName: string;
  phone: string;
  role: Role;
}

/**
 * The last two follow the spread, so the role decides them: "no_access" gives enabled false,
 * "admin" gives isFinancial true.
 */
export const personValues = (person: NewPerson) => ({
  uuid: randomUUID(),
  icon: null,
  isArchived: false,
  landingPage: null,
  lastLogin: null,
  notes: null,
  ...person,
  enabled: person.role !== "no_access",
  isFinancial: person.role === "admin",
});

/** A person as the application reads it. */
export const describePerson = ({ __typename, uuid, ...person }: Person, farm: number) => ({
  ...person,
  enterpriseId: farm,
  name: `${person.firstName} ${person.lastName}`.trim(),
});

export const describeUser = (person: Person, farm: number) => ({
  ...describePerson(person, farm),
  uuid: person.uuid,
  policy: { eid: farm, permissions: policyOf(person.role) },
});
