import { ApolloLink } from "@apollo/client";
import { tap } from "rxjs";
import { EventChannel } from "@/lib/channel";

const ON_THE_CASE = "We've been notified of the problem and will fix it soon!";
const INTERNAL_SERVER_ERROR_MSG = `There was an internal server error. ${ON_THE_CASE}`;
const GENERIC_ERROR_MESSAGE = `There was a problem processing your request. ${ON_THE_CASE}`;

const warnOfFailure = (response?: Response) => {
  if (!response || response.ok) return;
  const message = response.status === 500 ? INTERNAL_SERVER_ERROR_MSG : GENERIC_ERROR_MESSAGE;
  EventChannel.getChannel("toast").fire("warn", { message });
};

/**
 * Tells the user of results that came with a failed status. Operations that fail without a result
 * are their caller's to explain.
 */
export const trackingCallback = new ApolloLink((operation, forward) =>
  forward(operation).pipe(tap(() => warnOfFailure(operation.getContext().response))),
);
