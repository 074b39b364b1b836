import type { TypePolicy } from "@apollo/client";

const twoDigits = (part: number | null = 0) => String(part ?? 0).padStart(2, "0");

/** `lookup` names the calendar day in the same way as the `lookup` of a daily reading. */
export const historicalAverageFields: TypePolicy["fields"] = {
  lookup: (_, { readField }) =>
    `${twoDigits(readField<number>("month"))}-${twoDigits(readField<number>("day"))}`,
};
