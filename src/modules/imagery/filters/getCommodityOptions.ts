import { groupBy, orderBy, sortBy } from "lodash-es";

interface GrownCrop {
  commodity: { id: number; name: string };
  cropYear: number;
  field: { id: number };
}

export interface CommodityOption {
  id: number;
  label: string;
  value: number;
  /** Ids of the fields that grow it. */
  fields: number[];
}

/** The commodities to choose from. Each field counts for what grows there in its latest year. */
export const getCommodityOptions = (fieldCrops: readonly GrownCrop[] = []): CommodityOption[] => {
  const latestYears = new Map<number, number>();
  const latest = orderBy(fieldCrops, "cropYear", "desc").filter(({ cropYear, field }) => {
    if (!latestYears.has(field.id)) latestYears.set(field.id, cropYear);
    return latestYears.get(field.id) === cropYear;
  });
  const options = Object.values(groupBy(latest, "commodity.id")).map((crops) => {
    const { id, name } = crops[0].commodity;
    return { id, label: name, value: id, fields: [...new Set(crops.map(({ field }) => field.id))] };
  });
  return sortBy(options, "label");
};
