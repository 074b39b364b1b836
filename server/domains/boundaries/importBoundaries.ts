// The map library's index needs a browser.

import { formatCount } from "@/lib/format/formatCount";
import { getArea } from "@/lib/map/geometry/overlay";
import type { Import, RestResolver } from "../../domain.ts";
import { callElsewhere } from "../../elsewhere.ts";
import { isText, readValues } from "../../readValues.ts";
import { demandRight } from "../../session/rights.ts";
import type { Visit } from "../../visit.ts";
import type { FieldValues } from "../fields/fieldRules.ts";
import { findFile } from "../files.ts";
import { notify } from "../notify.ts";
import type { FoundBoundaries, UploadedBoundaries } from "./reading/readBoundaries.ts";

/**
 * A field without an outline adds an empty list, which flatMap drops, so the result may be shorter
 * than the list of fields.
 */
export const listLand = ({ records }: Visit) =>
  records.list<FieldValues>("Field").flatMap(({ geometry }) => getArea(geometry) ?? []);

/** Tells what became of boundaries that came in, by how many there were. */
export const tellOutcome = (
  visit: Visit,
  source: string,
  { known, newFields, unusable = 0 }: { known: number; newFields: number; unusable?: number },
) => {
  // A count of 0 ends its "&&" as 0, and filter(Boolean) then drops that sentence. The first one
  // stays even for no new fields, so the message is never empty.
  const parts = [
    `${formatCount(newFields, "new field")} from ${source}.`,
    known &&
      `${formatCount(known, "boundary")} ${known === 1 ? "was" : "were"} left out, as you have that land already.`,
    unusable && `${formatCount(unusable, "shape")} could not be used.`,
  ];
  notify(visit, "Your field boundary import is complete", parts.filter(Boolean).join(" "));
};

/** Makes fields of the boundaries in an uploaded file. */
export const importBoundaries: Import = async (visit, { handle }: { handle: string }) => {
  const { content, name } = findFile(visit, handle);
  // The farm's land is listed before the wait, so the file is compared with the fields as they
  // stood when the job was sent.
  const found = await callElsewhere<UploadedBoundaries, FoundBoundaries>({
    beside: import.meta.url,
    farm: visit.records.farm,
    file: "reading/reader.ts",
    job: { content, land: listLand(visit), name },
  });
  // Records are written only in this returned function, and through the visit it is given, not the
  // one from before the wait.
  return (current) => {
    // The problem goes on after the name, as in "fields.zip is damaged: it can't be unpacked." No
    // field is created then.
    if ("problem" in found) {
      notify(current, "Your field boundary import failed", `${name} ${found.problem}`);
      return;
    }
    for (const field of found.newFields) current.create("Field", { ...field });
    // The spread hands on known and unusable. The list of new fields has to give way to its
    // length, since tellOutcome takes counts.
    tellOutcome(current, name, { ...found, newFields: found.newFields.length });
  };
};

/** The page has uploaded the file before. A second press imports it once. */
export const startImport: RestResolver = (visit, { body }) => {
  demandRight(visit.person, "import_export", "write");
  demandRight(visit.person, "fields", "write");
  const { filepicker } = readValues(body, { filepicker: isText, name: isText, strict: isText });
  // The handle is taken from the file that was found, and goes on as the input that
  // importBoundaries later looks the file up by.
  const { handle } = findFile(visit, String(filepicker));
  visit.startImport("boundaries", handle, { handle });
  return { ok: true };
};
