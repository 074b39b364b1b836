import type Backbone from "backbone";
import { ajax, FailedRequestError } from "@/lib/ajax";
import { getCancelSignal } from "@/lib/saving";

const types = { create: "POST", read: "GET", update: "PUT", delete: "DELETE" } as const;

export type SyncMethod = keyof typeof types;

/** What a record or a collection remembers of its exchange with the server. */
export interface SyncMarks {
  /** A request is under way, or the last one failed. */
  saving?: boolean;
  /** Something was assigned since the server last answered. */
  hasChangedSinceSync?: boolean;
  /** The latest request; earlier ones are forgotten, not stopped. */
  request?: Promise<unknown>;
  /** How often one of a collection's records was stored or deleted. */
  changes?: number;
}

type Syncable = SyncMarks &
  Pick<Backbone.EventSource, "trigger"> & {
    url: string | (() => string);
    toJSON(): object;
  };

/** What has gone already counts as deleted. */
const acceptGone = (failure: unknown) => {
  if (failure instanceof FailedRequestError && failure.status === 404) return;
  throw failure;
};

/** An answer from before a change would take back what was stored since: then it is asked again. */
const read = async (target: Syncable, request: Parameters<typeof ajax>[0]): Promise<unknown> => {
  const { changes } = target;
  const answer = await ajax(request);
  return target.changes === changes ? answer : read(target, request);
};

const send = (method: SyncMethod, target: Syncable, options: Backbone.RequestOptions) => {
  const url = typeof target.url === "string" ? target.url : target.url();
  const request = { url, type: types[method] };
  if (method === "read") return read(target, { ...request, data: options.data });
  if (method === "delete") {
    return ajax({ ...request, signal: getCancelSignal() }).catch(acceptGone);
  }
  return ajax({ ...request, contentType: "application/json", data: target.toJSON() });
};

/** Sends the request of a record or a collection, and keeps its marks. */
export const sync = (
  method: SyncMethod,
  target: Syncable,
  options: Backbone.RequestOptions,
): Promise<unknown> => {
  target.saving = true;
  const request = send(method, target, options).then(
    (answer) => {
      options.success?.(answer);
      target.request = undefined;
      target.saving = false;
      target.hasChangedSinceSync = false;
      target.trigger("complete");
      return answer;
    },
    (failure) => {
      options.error?.(failure);
      throw failure;
    },
  );
  // Whoever started it may listen to the "error" event instead.
  request.catch(() => {});
  target.request = request;
  return request;
};
