import type { Geometry } from "geojson";
import isEqual from "lodash-es/isEqual.js";
// The map library's index needs a browser.
import { calculateAcreage } from "@/lib/map/geometry/acreage";
import type { Stored } from "../../records.ts";
import { demandPresent, demandValid } from "../../refusal.ts";
import { may } from "../../session/rights.ts";
import type { Visit } from "../../visit.ts";
import { isCircle, isShape } from "./shapes.ts";

type Attachment = {
  id: number;
  filepickerId: string;
  name: string;
  size?: number | null;
  created?: string;
  user?: number;
};

type ProductionHistory = { id: number; commodity: number; yieldPerAcre: number };

/** A field as it is kept. What follows from its place and its acres is computed when asked for. */
export type FieldValues = {
  name?: string | null;
  acreage?: number | null;
  attachments?: Attachment[] | null;
  geometry?: Geometry | null;
  geometricCircumference?: unknown;
  group?: number | null;
  landValue?: number | null;
  landValueRate?: "PER_ACRE" | "TOTAL" | null;
  productionHistory?: ProductionHistory[] | null;
};

export type FieldRecord = Stored<FieldValues>;

type CropArea = { acreage?: number | null; cropYear?: number | null; geometry?: Geometry | null };

export const acresOf = ({ acreage, geometry }: FieldValues) =>
  acreage ?? calculateAcreage(geometry ?? null);

const isMissing = (value: unknown) => value === null || value === undefined;
const isText = (value: unknown) => typeof value === "string" && value.trim() !== "";

const isHistory = (rows: ProductionHistory[], { records }: Visit) =>
  new Set(rows.map(({ commodity }) => commodity)).size === rows.length &&
  rows.every(
    ({ commodity, yieldPerAcre }) => records.get("Commodity", commodity) && yieldPerAcre > 0,
  );

const check = (field: FieldValues, visit: Visit) => {
  const { acreage, attachments, geometry, geometricCircumference, group, landValue } = field;
  demandValid({
    name: isText(field.name),
    acreage: !isMissing(acreage) && Number(acreage) >= 0,
    attachments: attachments?.every(({ filepickerId }) => isText(filepickerId)) ?? true,
    geometry: isMissing(geometry) || isShape(geometry, ["Point", "Polygon", "MultiPolygon"]),
    geometricCircumference: isMissing(geometricCircumference) || isCircle(geometricCircumference),
    landValue: isMissing(landValue) || Number(landValue) >= 0,
    productionHistory: isHistory(field.productionHistory ?? [], visit),
  });
  demandPresent({
    fieldGroupId: isMissing(group) || visit.records.get("FieldGroup", group) !== undefined,
  });
};

/** Who may not see the farm's finances can't change them either: a form sends them back empty. */
const withoutFinances = ({ landValue, landValueRate, ...values }: FieldValues): FieldValues =>
  values;

/** A boundary that was drawn anew is no circle any more, unless it says so. */
const withShape = (values: FieldValues, before?: FieldRecord): FieldValues => {
  if (values.geometry === undefined || isEqual(values.geometry, before?.geometry)) return values;
  return {
    geometricCircumference: null,
    ...(!before && { acreage: calculateAcreage(values.geometry) }),
    ...values,
  };
};

/** A form sends the yields without ids; a commodity's row stays the same one. */
const withKnownRows = (rows: ProductionHistory[], before?: FieldRecord) =>
  rows.map((row) => ({
    ...row,
    id:
      before?.productionHistory?.find(({ commodity }) => commodity === row.commodity)?.id ?? row.id,
  }));

/** Only what the field holds already has a date. An id that it doesn't hold counts for nothing. */
const withUploads = (attachments: Attachment[], { newId, person }: Visit) =>
  attachments.map((attachment) =>
    attachment.created
      ? attachment
      : { ...attachment, id: newId(), created: new Date().toISOString(), user: person.id },
  );

/** A crop that covers its field grows and shrinks with it. What past years have yielded stays. */
const stretchCrops = (before: FieldRecord, changed: FieldValues, { records }: Visit) => {
  const [former, acreage] = [before, changed].map(acresOf);
  if (acreage === former) return;
  const thisYear = new Date().getFullYear();
  for (const crop of records.related<CropArea>("Crop", "field", before.id)) {
    const isWhole = crop.geometry === undefined && crop.acreage === former;
    if (isWhole && Number(crop.cropYear) >= thisYear) records.update("Crop", crop.id, { acreage });
  }
};

/** Checks and completes what is about to be stored of a field. */
export const saveField = (sent: FieldValues, visit: Visit, before?: FieldRecord): FieldValues => {
  const allowed = may(visit.person, "is_financial", "write") ? sent : withoutFinances(sent);
  const values = withShape(allowed, before);
  const { attachments, productionHistory } = values;
  const complete = {
    ...values,
    ...(attachments && { attachments: withUploads(attachments, visit) }),
    ...(productionHistory && { productionHistory: withKnownRows(productionHistory, before) }),
  };
  check({ ...before, ...complete }, visit);
  if (before) stretchCrops(before, { ...before, ...complete }, visit);
  return complete;
};
