import { mapValues } from "lodash-es";
import { readFieldFaults } from "@/lib/ajax";

const reasons: Record<string, string> = {
  "in use": "This can't be changed while purchases or uses exist",
  "max-length": "This is too long",
};

/** What the server found wrong with single attributes, in words for the user. */
export const readRefusals = (failure: unknown): Record<string, string> => {
  const faults = readFieldFaults(Object(failure).cause);
  return mapValues(faults, (reason) => reasons[reason] ?? "This can't be saved");
};
