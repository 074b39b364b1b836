import { findLandlord } from "../agreements/agreementLand.ts";
import type { CropValues } from "../fields/cropRules.ts";
import { getPlantingDate } from "../fields/cropWork.ts";
import { getYield } from "../fields/cropYields.ts";
import { acresOf, type FieldValues } from "../fields/fieldRules.ts";
import type { Commodity } from "../fields/yields.ts";
import { tell } from "../reports/tell.ts";
import type { DataTable } from "./DataTable.ts";

type FieldFacts = FieldValues & {
  fsaTract?: string | null;
  fsaZuvu?: string | null;
  isIrrigated?: boolean | null;
  isRented?: boolean | null;
  isTiled?: boolean | null;
  notes?: string | null;
};

const tellFlag = (flag?: boolean | null) => (flag ? "Yes" : "No");

export const fields: DataTable = {
  name: "fields",
  areas: ["fields"],
  write: ({ records }) => ({
    columns: [
      { id: "name", title: "Field" },
      { id: "group", title: "Field group" },
      { id: "acres", title: "Acres", kind: "number" },
      { id: "farm", title: "FSA farm" },
      { id: "tract", title: "FSA tract" },
      { id: "irrigated", title: "Irrigated" },
      { id: "tiled", title: "Tiled" },
      { id: "rented", title: "Rented" },
      { id: "landlord", title: "Landlord" },
      { id: "notes", title: "Notes" },
    ],
    rows: records.list<FieldFacts>("Field").map((field) => ({
      name: field.name,
      group: records.get<{ name: string }>("FieldGroup", field.group)?.name,
      acres: acresOf(field),
      farm: field.fsaZuvu,
      tract: field.fsaTract,
      irrigated: tellFlag(field.isIrrigated),
      tiled: tellFlag(field.isTiled),
      rented: tellFlag(field.isRented),
      landlord: findLandlord(field, records),
      notes: field.notes,
    })),
  }),
};

export const crops: DataTable = {
  name: "crops",
  areas: ["fields"],
  write: ({ records }) => ({
    columns: [
      { id: "year", title: "Crop year" },
      { id: "field", title: "Field" },
      { id: "crop", title: "Crop" },
      { id: "acres", title: "Acres", kind: "number" },
      { id: "planted", title: "Planted", kind: "day" },
      { id: "perAcre", title: "Yield per acre", kind: "number" },
      { id: "total", title: "Total yield", kind: "number" },
      { id: "unit", title: "Unit" },
    ],
    rows: records.list<CropValues>("Crop").map((crop) => {
      const field = records.demand<FieldValues>("Field", crop.field);
      const commodity = records.demand<Commodity>("Commodity", crop.commodity);
      const acres = crop.acreage ?? acresOf(field);
      const harvest = getYield(crop, acres, commodity, records);
      return {
        year: crop.cropYear,
        field: field.name,
        crop: commodity.name,
        acres,
        planted: getPlantingDate(crop, records),
        perAcre: harvest?.perAcre,
        total: harvest?.total,
        unit: harvest && tell("CropYieldUnit", harvest.unit),
      };
    }),
  }),
};
