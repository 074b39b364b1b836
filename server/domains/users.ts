/*
 * Lets people register, sign in and out, and choose or change their password. Login, registration
 * and the password link each establish who is there in their own way and then meet in signIn,
 * which opens the session and sets its cookie. Passwords are hashed before they are stored, and a
 * new password for an existing account also ends sessions opened under the old one. The open
 * routes work with the services alone, the others with a visit whose person is already known.
 */
import validator from "validator";
import type { Domain, RestCall } from "../domain.ts";
import { toWire } from "../names.ts";
import { Records } from "../records.ts";
import { invalid, notFound, Refusal } from "../refusal.ts";
import { idOf } from "../rest.ts";
import {
  accountByEmail,
  accountOf,
  canSignIn,
  describeUser,
  findPerson,
  personValues,
  saveAccount,
  setPassword,
} from "../session/accounts.ts";
import {
  demandOwnPage,
  demandScript,
  noCookie,
  readCookie,
  sessionCookie,
} from "../session/cookie.ts";
import { hashPassword, isPasswordOf, shortestPassword } from "../session/passwords.ts";
import { endSession, endSessionsOf, openLink, openSession, takeLink } from "../session/tokens.ts";
import type { Services } from "../visit.ts";
import { newFarm } from "./enterprise.ts";
import { removePerson } from "./people.ts";

/**
 * Reads only those fields of the body that are text. A missing field, a number or a body that is
 * no object all give empty text, so callers can trim and measure without further checks.
 */
const textsOf = ({ body }: RestCall) => {
  const values = typeof body === "object" && body !== null ? Object.entries(body) : [];
  const texts = Object.fromEntries(values.filter(([, value]) => typeof value === "string"));
  return (name: string): string => texts[name] ?? "";
};

/**
 * An unknown email, a wrong password and a person who can't sign in all get this same answer.
 */
const wrongLogin = () => new Refusal(401, "unauthorized", { message: "Wrong email or password" });

/** Answers with the person, signed in from now on. */
const signIn = ({ store }: Services, id: number) => {
  const found = findPerson(store, id);
  // Stands here for every way in: even with the right password or a valid link, the person may be
  // gone or not allowed to sign in.
  if (!found || !canSignIn(found.person)) throw wrongLogin();
  // The person was read before the update, so the new time goes into a copy for the answer and,
  // with the same value, into the record.
  const person = { ...found.person, lastLogin: new Date().toISOString() };
  new Records(store, found.farm).update("Person", id, { lastLogin: person.lastLogin });
  return Response.json(toWire(describeUser(person, found.farm)), {
    headers: sessionCookie(openSession(store, id)),
  });
};

const login = async (services: Services, call: RestCall) => {
  const text = textsOf(call);
  const [email, password] = [text("email"), text("password")];
  const account = accountByEmail(services.store, email);
  // Runs before the account is checked, so an unknown email takes the same path with no stored
  // password.
  const isRight = await isPasswordOf({ email, password }, account?.password);
  if (!account || !isRight) throw wrongLogin();
  return signIn(services, account.person);
};

const logout = ({ store }: Services, { request }: RestCall) => {
  // It is asked for by GET, as a picture could do.
  demandOwnPage(request);
  demandScript(request);
  const token = readCookie(request);
  // Without a token there is no session to end, and the answer is the same.
  if (token) endSession(store, token);
  return Response.json({ ok: true }, { headers: noCookie });
};

/**
 * Gathers the errors of all fields at once, with one code for each field, where a later check
 * replaces an earlier one. The password is measured as typed, so spaces count towards its length.
 */
const registrationErrors = (text: (name: string) => string) => {
  const errors: Record<string, string> = {};
  if (!validator.isEmail(text("email").trim())) errors.email = "invalid";
  for (const name of ["first_name", "last_name", "phone", "postal_code"]) {
    if (!text(name).trim()) errors[name] = "required";
  }
  if (text("postal_code").length > 10) errors.postal_code = "max-length";
  if (text("password").length < shortestPassword) errors.password = "min-length";
  if (text("passwordConfirm") !== text("password")) errors.passwordConfirm = "different";
  return errors;
};

const register = async (services: Services, call: RestCall) => {
  const text = textsOf(call);
  const errors = registrationErrors(text);
  if (Object.keys(errors).length) throw invalid(errors);
  // Hashing has to be awaited, while the function given to the transaction runs without waiting.
  // So the hash is made first, and the farm, person, account and password are then written
  // together.
  const hash = await hashPassword(text("password"));
  const { store } = services;
  const id = store.transaction(() => {
    const farm = newFarm(store, { postalCode: text("postal_code").trim() });
    const email = text("email").trim();
    // These records belong to the farm just created. Its first person becomes an admin, since
    // nobody else is there to run it.
    const person = new Records(store, farm).create(
      "Person",
      personValues({
        email,
        firstName: text("first_name").trim(),
        lastName: text("last_name").trim(),
        phone: text("phone").trim(),
        role: "admin",
      }),
    );
    saveAccount(store, person.id, email);
    setPassword(store, person.id, hash);
    return person.id;
  });
  // Comes after the transaction, so a registration that fails there sends no welcome.
  services.sendMail({
    to: text("email").trim(),
    subject: "Welcome to Graindel Zuvu",
    text: "Your account is ready. Sign in here:",
    link: new URL("/#login", call.request.url).href,
  });
  return signIn(services, id);
};

const requestReset = (services: Services, call: RestCall) => {
  const account = accountByEmail(services.store, textsOf(call)("email"));
  if (!account) throw notFound();
  const token = openLink(services.store, account.person, "reset");
  // The mail goes to the address stored with the account, not to the text that was typed. The
  // token travels in the link and comes back as the path parameter that choosePassword reads.
  services.sendMail({
    to: account.email,
    subject: "Reset your Graindel Zuvu password",
    text: "Choose a new password within two hours:",
    link: new URL(`/#password/reset/${token}`, call.request.url).href,
  });
  return { ok: true };
};

/** Serves reset links and invitations alike. Whoever held the account before is signed out. */
const choosePassword = async (services: Services, call: RestCall) => {
  const password = textsOf(call)("new_password");
  // Checked before the link is taken, so somebody whose password is too short can try again with
  // the same link.
  if (password.length < shortestPassword) throw invalid({ newPassword: "min-length" });
  const hash = await hashPassword(password);
  const person = takeLink(services.store, call.params.token ?? "");
  if (!person) {
    throw new Refusal(401, "unauthorized", { message: "The link has expired or is invalid" });
  }
  setPassword(services.store, person, hash);
  // Must come before signIn, or the session opened there would be ended with the old ones.
  endSessionsOf(services.store, person);
  return signIn(services, person);
};

export const users: Domain = {
  openRest: {
    "POST /users/login": login,
    "GET /users/logout": logout,
    "POST /users/register": register,
    "POST /users/password/reset": requestReset,
    "POST /users/password/reset/:token": choosePassword,
  },
  rest: {
    "GET /users/me": ({ person, records }) => describeUser(person, records.farm),

    "POST /users/password/update": async ({ person, services }, call) => {
      const text = textsOf(call);
      const password = text("new_password");
      const account = accountOf(services.store, person.id);
      // Errors of both passwords are gathered, so a wrong current password and a new one that is
      // too short are reported together. "unchanged" is told only of a new password that is long
      // enough.
      const errors: Record<string, string> = {};
      const attempt = { email: person.email, password: text("current_password") };
      const isRight = await isPasswordOf(attempt, account?.password);
      if (!isRight) errors.currentPassword = "incorrect";
      if (password.length < shortestPassword) errors.newPassword = "min-length";
      else if (password === text("current_password")) errors.newPassword = "unchanged";
      if (Object.keys(errors).length) throw invalid(errors);
      setPassword(services.store, person.id, await hashPassword(password));
      // Hands over the token of the present session as well, which choosePassword doesn't: no new
      // session is opened here to take its place.
      endSessionsOf(services.store, person.id, readCookie(call.request));
      return { ok: true };
    },

    /** Success means that the address is taken. */
    "POST /lookup/enterprise": ({ services }, call) => {
      if (!accountByEmail(services.store, textsOf(call)("email"))) throw notFound();
      return { ok: true };
    },

    "DELETE /users/:id/delete": (visit, call) => removePerson(visit, idOf(call)),
  },
};
