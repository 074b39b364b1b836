import type { TypePolicy } from "@apollo/client";

/** There is only one. */
export const TopBidsConfigTypePolicy: TypePolicy = { keyFields: [] };
