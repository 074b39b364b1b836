/*
 * Manages the people of a farm together with their sign-in accounts. A save reads and checks the
 * sent values, then the visitor's right, then whether an administrator remains, and only then
 * writes the record and settles the account. Removal usually blanks a person rather than deleting
 * the record, and may take the whole farm along. Advisors are left out of listPeople, so they
 * count neither as administrators nor as people who keep the farm alive.
 */
import validator from "validator";
import type { Domain, RestCall } from "../domain.ts";
import { isDerived, isFlag, isText, readValues } from "../readValues.ts";
import { invalid, notFound, Refusal } from "../refusal.ts";
import { idOf } from "../rest.ts";
import {
  accountOf,
  canSignIn,
  describePerson,
  personValues,
  removeAccount,
  saveAccount,
} from "../session/accounts.ts";
import {
  advisorRoles,
  type Person,
  type PersonFields,
  type Role,
  roles,
} from "../session/person.ts";
import { demandRight, may } from "../session/rights.ts";
import { openLink } from "../session/tokens.ts";
import type { Visit } from "../visit.ts";
import { removeFarm } from "./enterprise.ts";
import { dropFile } from "./files.ts";

const listPeople = ({ records }: Visit) =>
  records.list<PersonFields>("Person").filter(({ role }) => !advisorRoles.includes(role));

/** Everybody has their own record, advisors too. */
const findPerson = (visit: Visit, id: number) => {
  // Advisors aren't in the list, so without the first branch they couldn't open their own record.
  const person =
    id === visit.person.id ? visit.person : listPeople(visit).find((one) => one.id === id);
  if (!person) throw notFound();
  return person;
};

/** Whoever shares out work knows everybody's name. The rest is for those who manage the people. */
const describeTo = ({ person: reader, records }: Visit, person: Person) => {
  // Hidden values are blanked rather than left out, so the answer keeps its shape for each reader.
  const isOpen = person.id === reader.id || may(reader, "access_control", "read");
  const hidden = { email: "", lastLogin: null, notes: null, phone: "" };
  return describePerson(isOpen ? person : { ...person, ...hidden }, records.farm);
};

const isRole = (value: unknown): value is Role => roles.some((role) => role === value);

/**
 * Anything but text counts as empty, so the checks in readPerson can treat missing and blank
 * alike.
 */
const textOf = (value: unknown) => (typeof value === "string" ? value.trim() : "");
const textOrNull = (value: unknown) => textOf(value) || null;

/** What follows from the role is not for the sender to say. */
const personValuesSent = {
  email: isText,
  enabled: isDerived,
  firstName: isText,
  icon: isText,
  isArchived: isFlag,
  isFinancial: isDerived,
  landingPage: isText,
  lastLogin: isDerived,
  lastName: isText,
  name: isDerived,
  notes: isText,
  phone: isText,
  role: isText,
};

/** The sent values over those that were there. */
const readPerson = (body: unknown, before?: Person) => {
  // Values that weren't sent keep their former state. A new person without a role becomes a
  // contributor.
  const sent = { ...before, ...readValues(body, personValuesSent) };
  const role = sent.role ?? "contributor";
  // Advisor roles and unknown ones can't be handed out here, but a person who already has such a
  // role can be saved with it unchanged.
  const isGivenHere = isRole(role) && !advisorRoles.includes(role);
  if (!isGivenHere && role !== before?.role) throw invalid({ role: "unknown" });
  const person = {
    email: textOf(sent.email),
    firstName: textOf(sent.firstName),
    lastName: textOf(sent.lastName),
    phone: textOf(sent.phone),
    role,
    notes: textOrNull(sent.notes),
    icon: textOrNull(sent.icon),
    landingPage: textOrNull(sent.landingPage),
    isArchived: sent.isArchived === true,
  };
  // Gathered first and thrown together, so the sender learns of all wrong fields at once.
  const errors: Record<string, string> = {};
  if (!person.firstName) errors.firstName = "required";
  if (!person.lastName) errors.lastName = "required";
  // Only somebody with the role no_access may go without an address; one that is given must be
  // valid for them too.
  if (person.email ? !validator.isEmail(person.email) : role !== "no_access") {
    errors.email = "invalid";
  }
  if (Object.keys(errors).length) throw invalid(errors);
  return person;
};

/** Everybody may correct their own record; others need the right, and only admins touch admins. */
const checkRight = ({ person: visitor }: Visit, after: { role: Role }, before?: Person) => {
  // For a new person there is no record before, so this is false and the right is demanded.
  const isOwn = before?.id === visitor.id;
  // Changing one's own role falls through to the checks below, or anybody could raise themselves.
  if (isOwn && before.role === after.role) return;
  demandRight(visitor, "access_control", "write");
  // Looks at both sides: making somebody an admin and taking that role away are equally reserved
  // to admins.
  const concernsAdmin = before?.role === "admin" || after.role === "admin";
  if (concernsAdmin && visitor.role !== "admin") throw new Refusal(403, "forbidden");
};

/** Nobody else could give the farm an administrator again. */
const isLastAdmin = (visit: Visit, { id, role }: Person) =>
  role === "admin" && !listPeople(visit).some((one) => one.role === "admin" && one.id !== id);

/** Who can sign in has an account, and gets an invitation with it. */
const settleAccount = ({ services, person: host }: Visit, person: Person, call: RestCall) => {
  const { store, sendMail } = services;
  // Covers people who lose their access in this save as well as those who never had any.
  if (!canSignIn(person)) return removeAccount(store, person.id);
  // Has to be asked before saveAccount, after which there would be an account in any case and no
  // invitation would go out.
  const isNew = !accountOf(store, person.id);
  saveAccount(store, person.id, person.email);
  if (!isNew) return;
  const token = openLink(store, person.id, "invitation");
  sendMail({
    to: person.email,
    subject: `${host.firstName} ${host.lastName} invites you to Graindel Zuvu`,
    text: "Choose a password within two weeks to join the farm:",
    link: new URL(`/#invite?token=${token}`, call.request.url).href,
  });
};

const savePerson = (visit: Visit, call: RestCall, before?: Person) => {
  const values = readPerson(call.body, before);
  checkRight(visit, values, before);
  // Concerns only a change that takes the role away; the last admin can still correct a name or
  // phone number.
  if (before && values.role !== "admin" && isLastAdmin(visit, before)) {
    throw invalid({ role: "last administrator" });
  }
  // The account is settled in the same transaction as the record, because who can sign in follows
  // from the saved values.
  return visit.transaction(() => {
    const complete = personValues({ ...before, ...values });
    const saved = before
      ? visit.change<PersonFields>("Person", before.id, complete)
      : visit.create<PersonFields>("Person", complete);
    settleAccount(visit, saved, call);
    return describePerson(saved, visit.records.farm);
  });
};

/**
 * Laid over the record of somebody who is removed. The names aren't listed, so they stay as they
 * were.
 */
const nobody = {
  email: "",
  enabled: false,
  icon: null,
  isFinancial: false,
  landingPage: null,
  lastLogin: null,
  notes: null,
  phone: "",
  role: "no_access",
} satisfies Partial<PersonFields>;

/** What speaks to one person alone, and the field that names him. */
const ownRecords = { PersonalConfig: "person", Subscription: "person", UserNotification: "user" };

/**
 * A farm must be able to show for years who has sprayed: of those who have worked on it the name stays,
 * as that of a person without access.
 */
const forgetPerson = (visit: Visit, { icon, id, role }: Person) => {
  const { records, services } = visit;
  for (const [type, field] of Object.entries(ownRecords)) {
    for (const record of records.related(type, field, id)) visit.remove(type, record.id);
  }
  if (icon) dropFile(services.store, records.farm, icon);
  // Advisors are deleted outright; the others go on below to lose their account and keep a blanked
  // record.
  if (advisorRoles.includes(role)) return visit.remove("Person", id);
  removeAccount(services.store, id);
  return records.update("Person", id, nobody);
};

/** Takes the farm along when nobody but its advisors could still sign in to it. */
export const removePerson = (visit: Visit, id: number) => {
  const person = visit.records.demand<PersonFields>("Person", id);
  // Anybody may remove themselves without a right. For others, passing the same person as before
  // and after makes checkRight demand the write right too, and keeps admins for admins.
  if (id !== visit.person.id) {
    demandRight(visit.person, "access_control", "delete");
    checkRight(visit, person, person);
  }
  // The last admin can't leave while, say, a contributor can still sign in. If nobody else can,
  // the removal goes ahead and the farm goes with it.
  const isNeeded = listPeople(visit).some((one) => one.id !== id && canSignIn(one));
  if (isLastAdmin(visit, person) && isNeeded) {
    throw new Refusal(400, "the farm needs an administrator");
  }
  visit.transaction(() => {
    forgetPerson(visit, person);
    // Has to follow forgetPerson, or the person being removed would still count as able to sign
    // in.
    if (!listPeople(visit).some(canSignIn)) removeFarm(visit);
  });
  return { ok: true };
};

export const people: Domain = {
  rest: {
    "GET /api/people": (visit) => listPeople(visit).map((person) => describeTo(visit, person)),
    "GET /api/people/:id": (visit, call) => describeTo(visit, findPerson(visit, idOf(call))),
    "POST /api/people": (visit, call) => savePerson(visit, call),
    "PUT /api/people/:id": (visit, call) => savePerson(visit, call, findPerson(visit, idOf(call))),
    "DELETE /api/people/:id": (visit, call) => removePerson(visit, idOf(call)),
  },
  records: {
    Person: { removed: ({ id }, { services }) => removeAccount(services.store, id) },
  },
};
