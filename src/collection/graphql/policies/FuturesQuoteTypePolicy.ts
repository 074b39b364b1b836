/*
 * Stores a futures quote's snapshot and history by place, new over old.
 */
import type { TypePolicy } from "@apollo/client";
import { keptByPlace, listKeptByPlace } from "./keptByPlace";

export const FuturesQuoteTypePolicy: TypePolicy = {
  fields: { history: listKeptByPlace, priceSnapshot: keptByPlace },
};
