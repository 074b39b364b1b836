import type { FieldFunctionOptions, Reference } from "@apollo/client";
import { COMMODITY } from "../commodities/fragments/Commodity";

/** The commodity that a reference points to, or null unless the cache holds all of it. */
export const readCommodity = (
  { cache }: FieldFunctionOptions,
  reference: Reference | undefined | null,
) => (reference ? cache.readFragment({ id: reference.__ref, fragment: COMMODITY }, true) : null);
