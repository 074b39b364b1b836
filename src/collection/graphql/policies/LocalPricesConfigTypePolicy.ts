import type { TypePolicy } from "@apollo/client";

/** There is only one. */
export const LocalPricesConfigTypePolicy: TypePolicy = { keyFields: [] };
