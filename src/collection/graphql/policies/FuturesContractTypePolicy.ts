/*
 * Reads a futures contract's `contractType` as `contractSubtype` too, as the other contract kinds
 * do.
 */
import type { TypePolicy } from "@apollo/client";
import { sameFuturesMonth } from "./sameFuturesMonth";

export const FuturesContractTypePolicy: TypePolicy = {
  fields: {
    contractSubtype: (_, { readField }) => readField("contractType"),
    underlying: sameFuturesMonth,
  },
};
