/*
 * Brings recorded machine work into the farm for a range of days. The mutation checks the range
 * and starts an import of the kind "work" with it. That import gathers the recordings first, a
 * year at a time, and gives back a function that writes them down and notifies the farm.
 */
import type { MutationImportMachineDataOperationsWithinDateRangeArgs } from "@/collection/graphql/generated";
import { fromDay, toDay, today } from "../../calendar.ts";
import type { Import } from "../../domain.ts";
import { letOthersGoFirst } from "../../letOthersGoFirst.ts";
import { demandValid } from "../../refusal.ts";
import { getRecordings } from "../../simulation/machines/recordings.ts";
import type { Visit } from "../../visit.ts";
import type { FieldValues } from "../fields/fieldRules.ts";
import { openDiary } from "../machineData/openDiary.ts";
import { openPlantings } from "../machineData/openPlantings.ts";
import { describeOutcome, type RecordedWork, takeInWork } from "../machineData/takeInWork.ts";
import { notify } from "../notify.ts";
import { demandConnected, findIntegration, type Integration } from "./connections.ts";
import { findImportConfig } from "./importConfig.ts";

/**
 * Both days belong to the period. They are texts like "2024-03-01", whose alphabetical order is
 * also their order in time.
 */
export interface Period {
  first: string;
  last: string;
}

/** What the machines have done in a year, as far as the farm wants to know. */
const listWork = (year: number, { id }: Integration, { records }: Visit): RecordedWork[] => {
  // A farm that has chosen nothing has no config, and then nothing is excluded.
  const { excludedCategories = [], excludedFields = [] } = findImportConfig(id, records) ?? {};
  const findCrops = openPlantings(year, records);
  const isKnown = openDiary(year, records);
  return records
    .list<FieldValues>("Field")
    .filter((field) => !excludedFields.includes(field.id))
    .flatMap((field) =>
      findCrops(field).flatMap((commodity) =>
        getRecordings(field.id, commodity.name, year)
          .filter(({ category }) => !excludedCategories.includes(category))
          .map((one) => ({
            ...one,
            commodity: commodity.id,
            field: field.id,
            isKnown: isKnown(field.id, one),
          })),
      ),
    );
};

/** The work of some days, a year at a time. */
export const findWork = async ({ first, last }: Period, integration: Integration, visit: Visit) => {
  const found: RecordedWork[] = [];
  // Both end years count: from 2023-11-20 to 2024-02-10 the loop runs for 2023 and 2024.
  for (let year = Number(first.slice(0, 4)); year <= Number(last.slice(0, 4)); year++) {
    found.push(...listWork(year, integration, visit));
    await letOthersGoFirst();
  }
  // Whole years were gathered, so the days before and after the period are cut off only here.
  return found.filter(({ date }) => date >= first && date <= last);
};

interface Details extends Period {
  integration: string;
}

export const importWork: Import = async (visit, { integration: id, ...period }: Details) => {
  const integration = findIntegration(id);
  const work = await findWork(period, integration, visit);
  // Writing goes through the visit that is handed over at that moment, not through the one that
  // was used for gathering, since time has passed between the two.
  return (current) => {
    const outcome = takeInWork(integration.provider, work, current);
    notify(
      current,
      `Your import from ${integration.name} is complete`,
      describeOutcome(outcome) || "There was no new work in these days.",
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
  // The start falls back on the 365th day before the end, so the end has to be settled first.
  // Cutting at ten characters drops a time of day.
  const first = String(startDate ?? fromDay(toDay(last) - 365)).slice(0, 10);
  const length = toDay(last) - toDay(first);
  // The end may lie one day past today. A single day is a valid range, with length 0; an end
  // before the start gives a negative length and is refused.
  demandValid({ endDate: toDay(last) <= today() + 1, startDate: length >= 0 && length <= LONGEST });
  visit.startImport("work", [id, first, last].join(" "), { first, integration: id, last });
  return { ok: true };
};
