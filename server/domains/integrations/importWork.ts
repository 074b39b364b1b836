import { setImmediate as pause } from "node:timers/promises";
import groupBy from "lodash-es/groupBy.js";
import type {
  ActivityTypeCategory,
  MutationImportMachineDataOperationsWithinDateRangeArgs,
} from "@/collection/graphql/generated";
import { formatCount } from "@/lib/format/formatCount";
import { fromDay, toDay, today } from "../../calendar.ts";
import type { Import } from "../../domain.ts";
import type { Records } from "../../records.ts";
import { demandValid } from "../../refusal.ts";
import { getCropIn } from "../../simulation/land/cropHistory.ts";
import { getRecordings, type Recording } from "../../simulation/machines/recordings.ts";
import type { Visit } from "../../visit.ts";
import type { ActivityTypeRecord } from "../activityTypes.ts";
import type { CropRecord, CropValues } from "../fields/cropRules.ts";
import { centreOf } from "../fields/fieldResolvers.ts";
import type { FieldRecord, FieldValues } from "../fields/fieldRules.ts";
import { notify } from "../notify.ts";
import { demandConnected, findIntegration, type Integration } from "./connections.ts";
import { findImportConfig } from "./importConfig.ts";
import type { ImportedWork } from "./productMatches.ts";
import { type RecordedWork, takeInWork } from "./takeInWork.ts";

export interface Period {
  first: string;
  last: string;
}

/** By how many days a farm's own entry may be off. Nobody plants or harvests a field twice. */
const tolerances: Partial<Record<ActivityTypeCategory, number>> = { HARVESTING: 60, PLANTING: 60 };
const USUAL_TOLERANCE = 5;

/** Whether the farm has the work already, from an earlier import or written down by its people. */
const openDiary = (crops: readonly CropRecord[], records: Records) => {
  const ids = crops.map(({ id }) => id);
  const work = records.relatedToAny<ImportedWork>("Activity", "crop", ids);
  const byField = groupBy(
    work.filter(({ status }) => status === "DONE"),
    "field",
  );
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

/** What the machines have done in a year, as far as the farm wants to have it and lacks it. */
const listNewWork = (year: number, { id }: Integration, { records }: Visit): RecordedWork[] => {
  const { excludedCategories = [], excludedFields = [] } = findImportConfig(id, records) ?? {};
  const crops = records.list<CropValues>("Crop", { cropYear: year });
  const cropsByField = groupBy(crops, "field");
  const commodities = records.list<{ name: string }>("Commodity");
  const isKnown = openDiary(crops, records);

  /** What the farm says, or else what is seen from above. */
  const findCommodities = (field: FieldRecord) => {
    const planted = cropsByField[field.id]?.map(({ commodity }) => commodity);
    const centre = centreOf(field);
    const seen = centre && getCropIn(centre, year);
    return commodities.filter(({ id, name }) => (planted ? planted.includes(id) : name === seen));
  };
  return records
    .list<FieldValues>("Field")
    .filter((field) => !excludedFields.includes(field.id))
    .flatMap((field) =>
      findCommodities(field).flatMap((commodity) =>
        getRecordings(field.id, commodity.name, year)
          .filter((one) => !excludedCategories.includes(one.category) && !isKnown(field.id, one))
          .map((one) => ({ ...one, commodity: commodity.id, field: field.id })),
      ),
    );
};

/** The new work of some days, a year at a time: the other farms have their turn in between. */
export const findNewWork = async (
  { first, last }: Period,
  integration: Integration,
  visit: Visit,
) => {
  const found: RecordedWork[] = [];
  for (let year = Number(first.slice(0, 4)); year <= Number(last.slice(0, 4)); year++) {
    found.push(...listNewWork(year, integration, visit));
    await pause();
  }
  return found.filter(({ date }) => date >= first && date <= last);
};

export const tellOfWork = (count: number, unidentified: number) => {
  if (!count) return "There was no new work in these days.";
  const rest = unidentified
    ? ` ${formatCount(unidentified, "activity")} can't be finalized yet: match the inputs on the Connections page.`
    : "";
  return `${formatCount(count, "new activity")} came in.${rest}`;
};

interface Details extends Period {
  integration: string;
}

export const importWork: Import = async (visit, { integration: id, ...period }: Details) => {
  const integration = findIntegration(id);
  const work = await findNewWork(period, integration, visit);
  return (current) => {
    const { unidentified } = takeInWork(integration.provider, work, current);
    notify(
      current,
      `Your import from ${integration.name} is complete`,
      tellOfWork(work.length, unidentified),
    );
  };
};

/** Counts days: no machine's records go back further. */
const LONGEST = 3660;

/** Work that the farm has already is never taken in twice, whether it is to be looked at again or not. */
export const importMachineDataOperationsWithinDateRange = (
  _: unknown,
  { endDate, provider, startDate }: MutationImportMachineDataOperationsWithinDateRangeArgs,
  visit: Visit,
) => {
  const { id } = demandConnected(provider, visit.records);
  const last = String(endDate ?? fromDay(today())).slice(0, 10);
  const first = String(startDate ?? fromDay(toDay(last) - 365)).slice(0, 10);
  const length = toDay(last) - toDay(first);
  demandValid({ endDate: toDay(last) <= today() + 1, startDate: length >= 0 && length <= LONGEST });
  visit.startImport("work", [id, first, last].join(" "), { first, integration: id, last });
  return { ok: true };
};
