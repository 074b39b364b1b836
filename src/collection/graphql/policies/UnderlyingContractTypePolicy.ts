/*
 * Identifies an underlying contract by its symbol instead of an id.
 */
import type { TypePolicy } from "@apollo/client";

export const UnderlyingContractTypePolicy: TypePolicy = { keyFields: ["symbol"] };
