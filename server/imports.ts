import { brokenImports, imports } from "./domains/index.ts";
import { notify } from "./domains/notify.ts";
import { tellFailure } from "./failures.ts";
import { Records } from "./records.ts";
import { canSignIn, findPerson } from "./session/accounts.ts";
import type { PersonFields } from "./session/person.ts";
import type { Store } from "./store.ts";
import { type Services, Visit } from "./visit.ts";

interface Row {
  farm: number;
  kind: string;
  subject: string;
  person: number;
  details: string;
  tries: number;
}

const MINUTE = 60_000;
/** Longer than any import takes: by then another server on the folder has stopped in the middle of it. */
const LEASE = 10 * MINUTE;
/** What stops the server each time is not begun for ever. */
const MOST_TRIES = 3;

/** Who has asked for an import may have left the farm since. Its owner is told then. */
const findListener = (store: Store, farm: number, person: number) => {
  const found = findPerson(store, person);
  if (found?.farm === farm && canSignIn(found.person)) return found.person;
  return new Records(store, farm).list<PersonFields>("Person", { enabled: true, role: "admin" })[0];
};

/** The farms take turns, so that nobody waits behind all that another has asked for. */
const next = `update imports set taken = ?, tries = tries + 1 where rowid = (
  select rowid from imports where due <= ? and taken <= ? order by farm <= ?, farm, due limit 1)
  returning farm, kind, subject, person, details, tries`;

/**
 * Carries out what takes longer than an answer may, one import after the other. Each is stored with the
 * request that asks for it, and goes with the transaction that stores what it has brought: none is lost
 * when the server stops, and nothing is stored twice.
 */
export const openImports = (services: Services) => {
  const { store } = services;
  let isBusy = false;
  let isClosed = false;
  let lastFarm = 0;

  /** Looks first: to take something keeps other servers on the same folder from writing. */
  const takeNext = () => {
    const now = Date.now();
    const isAnyDue = store.first(
      "select 1 from imports where due <= ? and taken <= ? limit 1",
      now,
      now,
    );
    return isAnyDue ? store.first<Row>(next, now + LEASE, now, now, lastFarm) : undefined;
  };

  const carryOut = async ({ details, farm, kind, person, subject, tries }: Row) => {
    /** Each sees the farm's records as they are by then. */
    const openVisit = () => {
      const listener = findListener(store, farm, person);
      return listener && new Visit(services, listener, farm);
    };
    const finish = (storeOutcome: (visit: Visit) => void) =>
      store.transaction(() => {
        const isOpen = store.run(
          "delete from imports where farm = ? and kind = ? and subject = ?",
          ...[farm, kind, subject],
        );
        // Another server on the same folder may have been quicker.
        const visit = isOpen ? openVisit() : undefined;
        if (visit) storeOutcome(visit);
      });
    const tellOfFailure = (visit: Visit) => {
      brokenImports[kind]?.(visit, JSON.parse(details));
      notify(visit, "Your import failed", "Nothing was imported. Please try again later.");
    };

    try {
      if (tries > MOST_TRIES) throw new Error(`The import "${kind}" never came to its end`);
      const visit = openVisit();
      const storeOutcome = visit && (await imports[kind]?.(visit, JSON.parse(details)));
      if (!isClosed) finish((current) => storeOutcome?.(current));
    } catch (error) {
      if (isClosed) return;
      tellFailure(error);
      finish(tellOfFailure);
    }
  };

  const work = async () => {
    if (isBusy || isClosed) return;
    isBusy = true;
    try {
      for (let row = takeNext(); row; row = isClosed ? undefined : takeNext()) {
        lastFarm = row.farm;
        await carryOut(row);
      }
    } catch (error) {
      // The next look at the list goes on.
      tellFailure(error);
    } finally {
      isBusy = false;
    }
  };

  // What was taken before this server has started was most likely cut off with the one before it.
  store.run("update imports set taken = 0 where taken > 0");
  const clock = setInterval(work, MINUTE);
  clock.unref();
  work();
  return {
    /** Looks for what has been asked for. */
    work,
    close: () => {
      isClosed = true;
      clearInterval(clock);
    },
  };
};
