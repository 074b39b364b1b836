import { SetContextLink } from "@apollo/client/link/context";
import { maskText } from "@/lib/secrets";

/** Tells the server on which page the user is. One-time secrets in the address are left out. */
export const additionalInfoLink = new SetContextLink(({ headers }) => ({
  headers: { ...headers, "X-Page-Hash": maskText(window.location.hash) },
}));
