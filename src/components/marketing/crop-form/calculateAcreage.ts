import { sumDecimals } from "@/lib/decimal";

interface FieldWithCrops {
  acreage?: number | string | null;
  crops?: readonly {
    acreage?: number | string | null;
    commodity: { id: number };
    cropYear: number;
  }[];
}

/** The acres of the fields; given a commodity and a year, those of their crops of it. */
export const calculateAcreage = (
  fields?: readonly FieldWithCrops[] | null,
  commodityId?: number | null,
  cropYear?: number | null,
): number => {
  const measured =
    commodityId && cropYear
      ? fields?.flatMap(({ crops = [] }) =>
          crops.filter((crop) => crop.commodity.id === commodityId && crop.cropYear === cropYear),
        )
      : fields;
  return sumDecimals((measured ?? []).map(({ acreage }) => Number(acreage)));
};
