import { groupBy, once } from "lodash-es";
import { useMemo } from "react";
import type { GetNodeCropsQuery } from "@/collection/graphql/generated";
import { useReading } from "../../useReading";
import { getNodeCrops } from "../queries/getNodeCrops";
import { CROP_YEARS } from "./useCropYears";

/** A crop as the source of loads. */
export type NodeCrop = GetNodeCropsQuery["fieldCrops"][number];

const none: NodeCrop[] = [];

/** No screen needs all of them. */
const createLookups = (crops: readonly NodeCrop[]) => {
  const getNodes = once(() => groupBy(crops, "inventoryNodeId"));
  const getCommodities = once(() => groupBy(crops, ({ commodity }) => commodity.id));
  const getFields = once(() => groupBy(crops, ({ field }) => field.id));
  return {
    getCropByInventoryNode: (nodeId: number | string) => getNodes()[nodeId]?.[0],
    getCropsForCommodity: (commodityId: number | string) => getCommodities()[commodityId] ?? none,
    getCropsForField: (fieldId: number | string) => getFields()[fieldId] ?? none,
  };
};

/** The crops of all selectable years, for the older storage bins and loads: of one field, or of the farm. */
export const useFieldCrops = ({ fieldId }: { fieldId?: number } = {}) => {
  const reading = useReading(getNodeCrops, {
    fetchPolicy: "cache-first",
    keepsFormer: false,
    variables: { years: CROP_YEARS, ...(fieldId !== undefined && { fields: [fieldId] }) },
  });
  const crops = reading.data?.fieldCrops ?? none;
  const lookups = useMemo(() => createLookups(crops), [crops]);
  return { ...reading, crops, ...lookups };
};
