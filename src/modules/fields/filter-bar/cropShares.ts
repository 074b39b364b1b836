import { groupBy, orderBy, sumBy } from "lodash-es";
import type { BasicFieldFragment, FieldCropFragment } from "@/collection/graphql/generated";
import { getCropStylesFromColor, UIColors } from "@/components/ro-ru/colors";
import { roundDecimal, sumDecimals } from "@/lib/decimal";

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

/** The colour of land without a crop, and of the bar's track, as that is what the crops leave of it. */
export const NO_CROP_COLOR = "rgb(230, 232, 235)";

/** How many shares a bar can tell apart. */
const MOST_SHARES = 4;

const isFallow = ({ commodity }: FieldCropFragment) => commodity.name.toLowerCase() === "fallow";

const toShare = (crops: readonly FieldCropFragment[]): CropShare => {
  const [{ commodity }] = crops;
  const color = getCropStylesFromColor(commodity.color || "light-green").fill;
  // Equal acreages must be equal, so that the names decide.
  return { name: commodity.name, acreage: roundDecimal(sumBy(crops, "acreage"), 2), color };
};

const getUncovered = (field: BasicFieldFragment, crops: readonly FieldCropFragment[]) =>
  Math.max(0, field.acreage - sumBy(crops, "acreage"));

/** What grows on the fields in a year, in acres. */
export const summarizeCrops = (
  fields: readonly BasicFieldFragment[],
  yearCrops: readonly FieldCropFragment[],
): CropSummary => {
  const fieldIds = new Set(fields.map(({ id }) => id));
  const crops = yearCrops.filter(({ field }) => fieldIds.has(field.id));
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

/** As many shares as a bar can tell apart: the largest three, and the others as one before them. */
export const consolidateShares = (shares: readonly CropShare[]): CropShare[] => {
  if (shares.length <= MOST_SHARES) return [...shares];
  const others = shares.slice(0, 1 - MOST_SHARES);
  const acreage = sumDecimals(others.map((share) => share.acreage));
  return [{ name: "Other", acreage, color: UIColors.purple }, ...shares.slice(1 - MOST_SHARES)];
};

/** The land without a crop, if there is any. */
export const getNoCropShare = ({ noCrop }: CropSummary): CropShare[] =>
  noCrop ? [{ name: "No crop", acreage: noCrop, color: NO_CROP_COLOR }] : [];

/** Writes a part of a total in percent, the finer the smaller it is. */
export const formatShare = (acreage: number, total: number): string => {
  const percentage = total > 0 ? (100 * acreage) / total : 0;
  if (percentage < 1) return `${roundDecimal(percentage, 2)}%`;
  return `${percentage.toPrecision(percentage < 10 ? 2 : 3)}%`;
};
