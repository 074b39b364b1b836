import type { QueryParams } from "@/lib/query-string";
import type { BinAttributes } from "@/model/bin";

const textOf = (value: unknown) => (typeof value === "string" ? value : undefined);
const numberOf = (value: unknown) => Number(value) || undefined;

/*
 * An address may fill a new record's form. Only these fields are taken from it: with an id it would
 * say which stored record is overwritten.
 */

export const readBinDefaults = ({ capacity, group, name, notes, rented }: QueryParams = {}) => {
  const defaults: Partial<BinAttributes> = {
    capacity: numberOf(capacity),
    group: textOf(group),
    name: textOf(name),
    notes: textOf(notes),
    rented: rented === "true",
  };
  return defaults;
};

export const readCropDefaults = ({
  acreage,
  commodityId,
  cropYear,
  fieldId,
}: QueryParams = {}) => ({
  fieldId: numberOf(fieldId),
  crop: {
    acreage: numberOf(acreage),
    commodityId: numberOf(commodityId),
    ...(numberOf(cropYear) && { cropYear: numberOf(cropYear) }),
  },
});
