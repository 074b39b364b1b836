/*
 * Sends the old note routes on to their current addresses and draws nothing itself.
 */
import { addressOf } from "@/lib/addressOf";
import { History } from "@/lib/history";
import type { QueryParams } from "@/lib/query-string";
import { SubRoute } from "@/lib/sub-route";

/**
 * Replacing the entry keeps the old address out of the history, so that going back doesn't run
 * into the redirect again.
 */
const goTo = (address: string) => History.navigate(address, { replace: true, trigger: true });

/**
 * A field_id of 7 is passed on as "7"; a missing one stays undefined instead of becoming the text
 * "undefined".
 */
const addNote = ({ field_id: fieldId }: QueryParams = {}) =>
  goTo(addressOf.newNote(fieldId === undefined ? undefined : String(fieldId)));

/** Older addresses of the scouting notes. */
export const init = (prefix: string) =>
  new SubRoute(
    prefix,
    {
      "": () => goTo("scouting"),
      add: addNote,
      ":id": (id) => goTo(addressOf.note(encodeURIComponent(id))),
    },
    { createTrailingSlashRoutes: true },
  );
