import type { FieldFunctionOptions, FieldPolicy, StoreObject } from "@apollo/client";
import { uniqueId } from "lodash-es";

/** Gives a record without a key one that stands for its place. */
const keepInPlace = (
  record: StoreObject,
  position: number,
  { storage, toReference }: FieldFunctionOptions,
) => {
  storage.place ??= uniqueId("place");
  return toReference({ ...record, id: `${storage.place}.${position}` }, true);
};

/**
 * For a record without a key that is asked for again and again, as a price is: it takes the place of
 * the one before. The cache would remember every one of them, and fill the memory.
 */
export const keptByPlace: FieldPolicy<unknown, StoreObject> = {
  merge: (_, incoming, options) => keepInPlace(incoming, 0, options),
};

/** The same for a list of them. */
export const listKeptByPlace: FieldPolicy<unknown, readonly StoreObject[]> = {
  merge: (_, incoming, options) =>
    incoming.map((record, position) => keepInPlace(record, position, options)),
};
