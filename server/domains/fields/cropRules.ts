import type { Geometry } from "geojson";
import isEqual from "lodash-es/isEqual.js";
// The map library's index needs a browser.
import { calculateAcreage } from "@/lib/map/geometry/acreage";
import type { Stored } from "../../records.ts";
import { demandValid, invalid } from "../../refusal.ts";
import type { Visit } from "../../visit.ts";
import { isCropYear } from "../cropYear.ts";
import { acresOf, type FieldRecord, type FieldValues } from "./fieldRules.ts";
import { isCircle, isShape } from "./shapes.ts";
import type { Commodity, StoredYield, YieldUnit } from "./yields.ts";

/** A crop as it is kept. */
export type CropValues = StoredYield & {
  acreage?: number | null;
  commodity?: number | null;
  cropYear?: number | null;
  field?: number;
  /** Left out for a crop that covers its field; null while the crop's area isn't drawn. */
  geometry?: Geometry | null;
  geometricCircumference?: unknown;
  plantingDate?: string | null;
  status?: "CONFIRMED" | "HISTORICAL";
};

export type CropRecord = Stored<CropValues>;

/** The names under which a yield is sent. */
type SentValues = CropValues & {
  yield?: number | null;
  yieldRate?: "PER_ACRE" | "TOTAL" | null;
  yieldUnit?: YieldUnit | null;
};

const check = (crop: CropValues, { records }: Visit) => {
  const { cropYear, geometry, geometricCircumference, yieldStoredUnit: unit } = crop;
  const commodity = records.get<Commodity>("Commodity", crop.commodity);
  demandValid({
    acreage: Number(crop.acreage ?? -1) >= 0,
    commodityId: commodity !== undefined,
    cropYear: isCropYear(cropYear),
    geometry: !geometry || isShape(geometry, ["Polygon", "MultiPolygon"]),
    geometricCircumference: !geometricCircumference || isCircle(geometricCircumference),
    yield: Number(crop.yieldStoredAmount ?? 0) >= 0,
    yieldUnit: unit !== "BUSHEL" || Boolean(commodity?.bushelSize),
  });
};

/** A crop follows its field's outline until a part of the field is drawn for it. */
const withArea = (values: CropValues, field: FieldValues, before?: CropRecord): CropValues => {
  const { geometry } = values;
  if (before && geometry === undefined) return values;
  if (geometry && !isEqual(geometry, field.geometry)) {
    return { ...values, acreage: values.acreage ?? calculateAcreage(geometry) };
  }
  const acreage = values.acreage ?? acresOf(field);
  const area = geometry || acreage >= acresOf(field) ? undefined : null;
  return { ...values, acreage, geometry: area, geometricCircumference: area };
};

const withYield = (sent: SentValues, { records }: Visit, before?: CropRecord): CropValues => {
  const { yield: amount, yieldRate, yieldUnit, ...values } = sent;
  if (amount === undefined) return values;
  if (amount === null) {
    return { ...values, yieldStoredAmount: null, yieldStoredRate: null, yieldStoredUnit: null };
  }
  const commodity = records.get<Commodity>("Commodity", values.commodity ?? before?.commodity);
  return {
    ...values,
    yieldStoredAmount: amount,
    yieldStoredRate: yieldRate ?? "PER_ACRE",
    yieldStoredUnit: yieldUnit ?? commodity?.defaultYieldUnit,
  };
};

/** Another commodity may have no bushel weight. Then the yield's own weight stays, and not its bushels. */
const withWeighedYield = (
  values: CropValues,
  { records }: Visit,
  before?: CropRecord,
): CropValues => {
  const { yieldStoredAmount: amount, yieldStoredUnit: unit } = before ?? {};
  const isKept = values.yieldStoredAmount === undefined && unit === "BUSHEL" && amount != null;
  const next = records.get<Commodity>("Commodity", values.commodity);
  if (!isKept || !next || next.bushelSize) return values;
  const bushelSize = records.get<Commodity>("Commodity", before?.commodity)?.bushelSize;
  if (!bushelSize) return values;
  return { ...values, yieldStoredAmount: amount * bushelSize, yieldStoredUnit: "POUND" };
};

/** Checks and completes what is about to be stored of a crop. */
export const saveCrop = (sent: SentValues, visit: Visit, before?: CropRecord): CropValues => {
  const field = visit.records.get<FieldRecord>("Field", sent.field ?? before?.field);
  if (!field) throw invalid({ fieldId: "gone" });
  const yielding = withWeighedYield(withYield(sent, visit, before), visit, before);
  const values = withArea(yielding, field, before);
  check({ ...before, ...values }, visit);
  return values;
};
