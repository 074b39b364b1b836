import { Collection } from "@/model/base";
import { readRecord, useLegacyData } from "./useLegacyData";

const events = "add change destroy remove reset sort sync sync:complete";

/** The records of an older collection as plain data, drawn again when they change. */
export const useLegacyCollection = (collection: Collection): Record<string, unknown>[] => {
  if (!(collection instanceof Collection)) throw new TypeError("Expected a Collection");
  return useLegacyData(collection, events, (source) => source.toJSON().map(readRecord));
};
