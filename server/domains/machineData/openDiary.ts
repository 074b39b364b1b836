import groupBy from "lodash-es/groupBy.js";
import type { ActivityTypeCategory } from "@/collection/graphql/generated";
import { toDay } from "../../calendar.ts";
import type { Records } from "../../records.ts";
import type { Recording } from "../../simulation/machines/recordings.ts";
import type { ActivityTypeRecord } from "../activityTypes.ts";
import type { CropValues } from "../fields/cropRules.ts";
import type { ImportedWork } from "./productMatches.ts";

/** By how many days a farm's own entry may be off. Nobody plants or harvests a field twice. */
const tolerances: Partial<Record<ActivityTypeCategory, number>> = { HARVESTING: 60, PLANTING: 60 };
const USUAL_TOLERANCE = 5;

/** Tells which work of a year the farm has already: from an earlier import, or written down by its people. */
export const openDiary = (cropYear: number, records: Records) => {
  const crops = records.list<CropValues>("Crop", { cropYear }).map(({ id }) => id);
  const done = records
    .relatedToAny<ImportedWork>("Activity", "crop", crops)
    .filter(({ status }) => status === "DONE");
  const byField = groupBy(done, "field");
  const categoryOf = ({ type }: ImportedWork) =>
    records.get<ActivityTypeRecord>("ActivityType", type)?.category;

  return (field: number, { category, date, key }: Recording) => {
    const tolerance = tolerances[category] ?? USUAL_TOLERANCE;
    return (byField[field] ?? []).some(
      (one) =>
        one.machineDataKey === key ||
        (categoryOf(one) === category && Math.abs(toDay(one.date) - toDay(date)) <= tolerance),
    );
  };
};
