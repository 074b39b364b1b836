import { Model } from "@/model/base";
import { readRecord, useLegacyData } from "./useLegacyData";

/** An older record as plain data, drawn again when it changes. */
export const useLegacyModel = (model: Model): Record<string, unknown> => {
  if (!(model instanceof Model)) throw new TypeError("Expected a Model");
  return useLegacyData(model, "change reset sync", (source) => readRecord(source.toJSON()));
};
