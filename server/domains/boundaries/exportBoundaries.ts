// The map library's index needs a browser.
import { getArea } from "@/lib/map/geometry/overlay";
import type { RestResolver } from "../../domain.ts";
import { callElsewhere } from "../../elsewhere.ts";
import { demandRight } from "../../session/rights.ts";
import { toDownload } from "../../toDownload.ts";
import type { Visit } from "../../visit.ts";
import { acresOf, type FieldValues } from "../fields/fieldRules.ts";
import type { Outline, Shapefile } from "./writing/writeShapefile.ts";

type Exported = FieldValues & { fsaTract?: string | null; fsaZuvu?: string | null };

/**
 * Only fields that getArea finds an outline for get a row, so a farm with nothing drawn sends an
 * empty list, which writeShapefile answers with a short text note in the zip.
 */
const listOutlines = ({ records }: Visit) =>
  records.list<Exported>("Field").flatMap((field): Outline[] => {
    const geometry = getArea(field.geometry);
    if (!geometry) return [];
    // Outline allows ten letters for a column, and "FSA_TRACT" takes nine. A missing text becomes
    // "", as a row holds only strings and numbers.
    const row = {
      NAME: field.name ?? "",
      ACRES: acresOf(field),
      GROUP: records.get<{ name: string }>("FieldGroup", field.group)?.name ?? "",
      FSA_FARM: field.fsaZuvu ?? "",
      FSA_TRACT: field.fsaTract ?? "",
    };
    return [{ geometry, row }];
  });

/** All boundaries of the farm as a zipped shapefile. */
export const exportBoundaries: RestResolver = async (visit) => {
  // Both rights are demanded before any field is listed for the job.
  demandRight(visit.person, "import_export", "read");
  demandRight(visit.person, "fields", "read");
  // The path is relative to this module, and the job is the single argument that writeShapefile
  // takes there.
  const file = await callElsewhere<Shapefile, Uint8Array<ArrayBuffer>>({
    beside: import.meta.url,
    farm: visit.records.farm,
    file: "writing/writer.ts",
    job: { name: "field_boundaries", outlines: listOutlines(visit) },
  });
  return toDownload(file, { ending: "zip", name: "field-boundaries", type: "application/zip" });
};
