/*
 * Looks up the current user in `defaultCache`, whichever client sends the operation, then hands it
 * on or fails it.
 */
import { ApolloLink } from "@apollo/client";
import { throwError } from "rxjs";
import { defaultCache } from "../../cache";
import { GET_CURRENT_USER } from "../../users/queries/getCurrentUser";

/** Lets nothing out before somebody has signed in. */
export const authLink = new ApolloLink((operation, forward) => {
  // `readQuery` gives null for a user not yet read, which counts as not signed in.
  if (defaultCache.readQuery({ query: GET_CURRENT_USER })?.currentUser) return forward(operation);
  return throwError(() => new Error("Unable to execute query if not authenticated"));
});
