/*
 * Builds the tables of fields and of crops. Fields are read straight from their records, while a
 * crop is first joined with its field, commodity and harvest so that its columns can share one set
 * of looked-up facts. Both tables need the right to read fields, and the landlord column names a
 * further area of its own.
 */
import type { Records } from "../../records.ts";
import { findLandlord } from "../agreements/agreementLand.ts";
import type { CropRecord, CropValues } from "../fields/cropRules.ts";
import { getPlantingDate } from "../fields/cropWork.ts";
import { getYield } from "../fields/cropYields.ts";
import { acresOf, type FieldValues } from "../fields/fieldRules.ts";
import type { Commodity } from "../fields/yields.ts";
import { tell } from "../reports/tell.ts";
import { toTable } from "../reports/toTable.ts";
import type { DataTable } from "./DataTable.ts";

/**
 * The extra facts may be absent or null in a stored field, so the columns must cope with both.
 */
type FieldFacts = FieldValues & {
  fsaTract?: string | null;
  fsaZuvu?: string | null;
  isIrrigated?: boolean | null;
  isRented?: boolean | null;
  isTiled?: boolean | null;
  notes?: string | null;
};

/**
 * Unknown counts as no: null and undefined give "No", so these columns are never blank.
 */
const tellFlag = (flag?: boolean | null) => (flag ? "Yes" : "No");

export const fields: DataTable = {
  name: "fields",
  areas: ["fields"],
  write: (visit) => {
    const { records } = visit;
    return toTable(
      visit,
      [
        { id: "name", title: "Field", read: ({ name }) => name },
        {
          id: "group",
          title: "Field group",
          read: ({ group }) => records.get<{ name: string }>("FieldGroup", group)?.name,
        },
        { id: "acres", title: "Acres", kind: "number", read: acresOf },
        { id: "farm", title: "FSA farm", read: ({ fsaZuvu }) => fsaZuvu },
        { id: "tract", title: "FSA tract", read: ({ fsaTract }) => fsaTract },
        { id: "irrigated", title: "Irrigated", read: ({ isIrrigated }) => tellFlag(isIrrigated) },
        { id: "tiled", title: "Tiled", read: ({ isTiled }) => tellFlag(isTiled) },
        { id: "rented", title: "Rented", read: ({ isRented }) => tellFlag(isRented) },
        {
          id: "landlord",
          title: "Landlord",
          area: "agreements",
          // The flag decides first, so a field that is covered by a lease but not marked as rented
          // gets an empty cell.
          read: (field) => (field.isRented ? findLandlord(field, visit) : null),
        },
        { id: "notes", title: "Notes", read: ({ notes }) => notes },
      ],
      records.list<FieldFacts>("Field"),
    );
  },
};

/**
 * Field and commodity are demanded, not merely looked up, because neither the acres nor the yield
 * can be worked out without them.
 */
const describeCrop = (crop: CropRecord, records: Records) => {
  const field = records.demand<FieldValues>("Field", crop.field);
  const commodity = records.demand<Commodity>("Commodity", crop.commodity);
  // The crop's own acreage wins, even when it is 0; only a missing one falls back to the field. A
  // crop of 40 acres on a field of 80 is listed with 40, and its yield is worked out from the same
  // 40.
  const acres = crop.acreage ?? acresOf(field);
  return { acres, commodity, crop, field, harvest: getYield(crop, acres, commodity, records) };
};

export const crops: DataTable = {
  name: "crops",
  areas: ["fields"],
  write: (visit) => {
    const { records } = visit;
    return toTable(
      visit,
      [
        { id: "year", title: "Crop year", read: ({ crop }) => crop.cropYear },
        { id: "field", title: "Field", read: ({ field }) => field.name },
        { id: "crop", title: "Crop", read: ({ commodity }) => commodity.name },
        { id: "acres", title: "Acres", kind: "number", read: ({ acres }) => acres },
        {
          id: "planted",
          title: "Planted",
          kind: "day",
          read: ({ crop }) => getPlantingDate(crop, records),
        },
        {
          id: "perAcre",
          title: "Yield per acre",
          kind: "number",
          read: ({ harvest }) => harvest?.perAcre,
        },
        {
          id: "total",
          title: "Total yield",
          kind: "number",
          read: ({ harvest }) => harvest?.total,
        },
        {
          id: "unit",
          title: "Unit",
          // A crop may have no harvest yet, and then there is no unit to put into words.
          read: ({ harvest }) => harvest && tell("CropYieldUnit", harvest.unit),
        },
      ],
      records.list<CropValues>("Crop").map((crop) => describeCrop(crop, records)),
    );
  },
};
