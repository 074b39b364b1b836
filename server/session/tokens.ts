import { createHash, randomBytes } from "node:crypto";
import type { Store } from "../store.ts";

const hour = 3_600_000;
const day = 24 * hour;

const lifetimes = {
  /** Counts from the last use. */
  session: 30 * day,
  reset: 2 * hour,
  invitation: 14 * day,
} as const;

/** Only the hash is stored: who reads the database can't sign in with what stands there. */
export const hashToken = (token: string) => createHash("sha256").update(token).digest("base64url");

const newToken = () => randomBytes(32).toString("base64url");

export const openSession = (store: Store, person: number) => {
  const token = newToken();
  store.run("delete from sessions where expires < ?", Date.now());
  store.run(
    "insert into sessions (token, person, expires) values (?, ?, ?)",
    hashToken(token),
    person,
    Date.now() + lifetimes.session,
  );
  return token;
};

export const personOfSession = (store: Store, token: string) => {
  const hash = hashToken(token);
  const now = Date.now();
  const session = store.first<{ person: number; expires: number }>(
    "select person, expires from sessions where token = ? and expires > ?",
    hash,
    now,
  );
  const fresh = now + lifetimes.session;
  if (session && session.expires < fresh - day) {
    store.run("update sessions set expires = ? where token = ?", fresh, hash);
  }
  return session?.person;
};

export const endSession = (store: Store, token: string) =>
  store.run("delete from sessions where token = ?", hashToken(token));

/** Signs the person out everywhere but where `keptToken` is in use. */
export const endSessionsOf = (store: Store, person: number, keptToken = "") =>
  store.run("delete from sessions where person = ? and token <> ?", person, hashToken(keptToken));

/** The secret of a mailed link that lets its reader choose a password. */
export const openLink = (store: Store, person: number, kind: "reset" | "invitation") => {
  const token = newToken();
  store.run("delete from links where expires < ?", Date.now());
  store.run(
    "insert into links (token, person, expires) values (?, ?, ?)",
    hashToken(token),
    person,
    Date.now() + lifetimes[kind],
  );
  return token;
};

/** Whose link it is; asking ends all links of that person, so that each works once. */
export const takeLink = (store: Store, token: string) => {
  const link = store.first<{ person: number }>(
    "select person from links where token = ? and expires > ?",
    hashToken(token),
    Date.now(),
  );
  if (link) store.run("delete from links where person = ?", link.person);
  return link?.person;
};
