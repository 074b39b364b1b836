import type { DocumentNode } from "@apollo/client";
import { marketingClient } from "./clients";

/** For links that open another tab: what is added or changed there is known when the user comes back. */
export const readOnReturn = (query: DocumentNode) => () => {
  const read = () => marketingClient.refetchQueries({ include: [query] }).catch(() => {});
  window.addEventListener("focus", read, { once: true });
};
