import type { TypePolicy } from "@apollo/client";

/** A farm has only one such record, so it needs no id. */
export const ConfigTypePolicy: TypePolicy = { keyFields: [] };
