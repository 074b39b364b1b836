/*
 * Adds up what is planted and what is left over on a set of fields. Crops of other fields are
 * dropped first, and the rest is split into fallow land and grown crops, which become one share
 * per commodity name. Land that no crop covers is worked out field by field and joined to the
 * fallow land.
 */
import { groupBy, orderBy, sumBy } from "lodash-es";
import type { BasicFieldFragment, FieldCropFragment } from "@/collection/graphql/generated";
import { getCropStylesFromColor } from "@/components/ro-ru/colors";
import { roundDecimal } from "@/lib/decimal";

export interface CropShare {
  name: string;
  acreage: number;
  color: string;
}

export interface CropSummary {
  /** A share for each commodity, the smallest first. */
  shares: CropShare[];
  planted: number;
  /** Fallow land and land without any crop. */
  noCrop: number;
  total: number;
}

const isFallow = ({ commodity }: FieldCropFragment) => commodity.name.toLowerCase() === "fallow";

/**
 * Needs at least one crop, since name and colour come from the first. `groupBy` yields no empty
 * groups.
 */
const toShare = (crops: readonly FieldCropFragment[]): CropShare => {
  const [{ commodity }] = crops;
  const color = getCropStylesFromColor(commodity.color || "light-green").fill;
  // Equal acreages must be equal, so that the names decide.
  return { name: commodity.name, acreage: roundDecimal(sumBy(crops, "acreage"), 2), color };
};

/**
 * Crops of 70 acres on a field of 50 give 0, so they don't reduce what other fields leave
 * uncovered.
 */
const getUncovered = (field: BasicFieldFragment, crops: readonly FieldCropFragment[]) =>
  Math.max(0, field.acreage - sumBy(crops, "acreage"));

/** What grows on the fields in a year, in acres. */
export const summarizeCrops = (
  fields: readonly BasicFieldFragment[],
  yearCrops: readonly FieldCropFragment[],
): CropSummary => {
  const fieldIds = new Set(fields.map(({ id }) => id));
  const crops = yearCrops.filter(({ field }) => fieldIds.has(field.id));
  // Fallow crops belong in here too. Without them their acres would count twice, as fallow and as
  // uncovered.
  const cropsByField = groupBy(crops, ({ field }) => field.id);
  const [fallow, grown] = [crops.filter(isFallow), crops.filter((crop) => !isFallow(crop))];

  const shares = Object.values(groupBy(grown, ({ commodity }) => commodity.name)).map(toShare);
  const planted = sumBy(shares, "acreage");
  const uncovered = sumBy(fields, (field) => getUncovered(field, cropsByField[field.id] ?? []));
  const noCrop = roundDecimal(sumBy(fallow, "acreage") + uncovered, 2);
  return {
    shares: orderBy(shares, ["acreage", "name"], ["asc", "desc"]),
    planted,
    noCrop,
    total: planted + noCrop,
  };
};
