/*
 * Stores a continuous contract's history by place, new entries over old.
 */
import type { TypePolicy } from "@apollo/client";
import { listKeptByPlace } from "./keptByPlace";

export const ContinuousFuturesContractTypePolicy: TypePolicy = {
  fields: { continuousHistory: listKeptByPlace },
};
