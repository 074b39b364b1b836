/*
 * Takes in an uploaded file of machine data in two stages. The mutation writes a record marked
 * PROCESSING, starts the import and answers at once. The import has the file read elsewhere, then
 * returns a function that writes the result, marks the record COMPLETE or FAILED and notifies the
 * person. If the import breaks off instead, the record is marked FAILED by a handler of its own.
 */
import groupBy from "lodash-es/groupBy.js";
import type { MutationCreateMachineDataFileArgs } from "@/collection/graphql/generated";
// The map library's index needs a browser.
import { getArea } from "@/lib/map/geometry/overlay";
import type { Import } from "../../domain.ts";
import { callElsewhere } from "../../elsewhere.ts";
import type { Records } from "../../records.ts";
import { invalid } from "../../refusal.ts";
import type { Visit } from "../../visit.ts";
import type { FieldRecord, FieldValues } from "../fields/fieldRules.ts";
import { findFile } from "../files.ts";
import { notify } from "../notify.ts";
import { openDiary } from "./openDiary.ts";
import { openPlantings } from "./openPlantings.ts";
import type { FieldRecording, FoundRecords, UploadedRecords } from "./reading/readRecords.ts";
import { describeOutcome, type RecordedWork, takeInWork } from "./takeInWork.ts";

/** Where two crops share a field, nobody can tell which of them a machine has worked: the first it is. */
const addCrops = (recordings: readonly FieldRecording[], records: Records): RecordedWork[] =>
  Object.entries(groupBy(recordings, ({ date }) => date.slice(0, 4))).flatMap(([year, ofYear]) => {
    // Opened once for each calendar year found in the dates, then shared by all recordings of that
    // year.
    const findCrops = openPlantings(Number(year), records);
    const isKnown = openDiary(Number(year), records);
    return ofYear.flatMap((one) => {
      const [crop] = findCrops(records.demand<FieldValues>("Field", one.field));
      // Without a crop there is nothing to book the work on, so the recording is dropped.
      return crop ? [{ ...one, commodity: crop.id, isKnown: isKnown(one.field, one) }] : [];
    });
  });

interface UploadedFile {
  /** The record that tells how its import stands. */
  file: number;
  handle: string;
}

export const markFailed = ({ records }: Visit, { file }: UploadedFile) => {
  records.update("MachineDataFile", file, { status: "FAILED" });
};

/** Writes down the work that an uploaded file tells of. */
export const importMachineDataFile: Import = async (visit, { file, handle }: UploadedFile) => {
  const { content, name } = findFile(visit, handle);
  // Fields whose geometry yields no area are left out, so no work can be found on them.
  const fields = visit.records.list<FieldValues>("Field").flatMap((field: FieldRecord) => {
    const area = getArea(field.geometry);
    return area ? [{ area, id: field.id }] : [];
  });
  const found = await callElsewhere<UploadedRecords, FoundRecords>({
    beside: import.meta.url,
    farm: visit.records.farm,
    file: "reading/reader.ts",
    job: { content, fields },
  });
  // Runs after the wait, so it works through the visit it is given and looks up crops and known
  // work only now.
  return (current) => {
    const status = "problem" in found ? "FAILED" : "COMPLETE";
    current.records.update("MachineDataFile", file, { status });
    if ("problem" in found) {
      notify(current, "Your machine data could not be imported", `${name} ${found.problem}`);
      return;
    }
    const outcome = takeInWork("OTHER", addCrops(found.recordings, current.records), current);
    // An empty description means that nothing new came in, so the second text takes over.
    const text =
      describeOutcome(outcome) || `${name} tells of nothing that you don't have already.`;
    notify(current, "Your machine data is imported", text);
  };
};

/** The upload gives an address on this server. No other is ever opened. */
const readHandle = (url: string) => {
  // Only the handle at the end is used: "/v2.0/files/ab-1" gives "ab-1". Without a match the
  // handle is undefined and the address is refused.
  const [, handle] = /\/v2\.0\/files\/([\w-]+)$/.exec(url) ?? [];
  if (!handle) throw invalid({ url: "unknown" });
  return handle;
};

export const createMachineDataFile = (
  _: unknown,
  { file: { name, url } }: MutationCreateMachineDataFileArgs,
  visit: Visit,
) => {
  const { handle } = findFile(visit, readHandle(url));
  const file = visit.records.create("MachineDataFile", {
    name,
    originalFile: url,
    status: "PROCESSING",
  });
  // The record's id travels with the import, so that either ending can set its status.
  visit.startImport("machineDataFile", handle, { file: file.id, handle });
  return { ok: true, file };
};
