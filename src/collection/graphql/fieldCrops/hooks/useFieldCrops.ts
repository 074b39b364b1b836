import { useQuery } from "@apollo/client/react";
import { groupBy } from "lodash-es";
import { useMemo } from "react";
import { marketingClient } from "@/collection/graphql/clients";
import type { GetNodeCropsQuery } from "@/collection/graphql/generated";
import { getNodeCrops } from "../queries/getNodeCrops";
import { CROP_YEARS } from "./useCropYears";

/** A crop as the source of loads. */
export type NodeCrop = GetNodeCropsQuery["fieldCrops"][number];

const none: NodeCrop[] = [];

const createLookups = (crops: readonly NodeCrop[]) => {
  const byNode = groupBy(crops, "inventoryNodeId");
  const byCommodity = groupBy(crops, ({ commodity }) => commodity.id);
  const byField = groupBy(crops, ({ field }) => field.id);
  return {
    getCropByInventoryNode: (nodeId: number | string) => byNode[nodeId]?.[0],
    getCropsForCommodity: (commodityId: number | string) => byCommodity[commodityId] ?? none,
    getCropsForField: (fieldId: number | string) => byField[fieldId] ?? none,
  };
};

/** The crops of all selectable years, for the older storage bins and loads: of one field, or of the farm. */
export const useFieldCrops = ({ fieldId }: { fieldId?: number } = {}) => {
  const { data, error, loading, previousData } = useQuery(getNodeCrops, {
    client: marketingClient,
    variables: { years: CROP_YEARS, ...(fieldId !== undefined && { fields: [fieldId] }) },
  });
  // After a new crop the list is read again. What stands on the page stays meanwhile.
  const known = data ?? previousData;
  const crops = known?.fieldCrops ?? none;
  const lookups = useMemo(() => createLookups(crops), [crops]);
  return { crops, error: known ? undefined : error, loading: loading && !known, ...lookups };
};
