import { useQuery } from "@apollo/client/react";
import { groupBy } from "lodash-es";
import { useMemo } from "react";
import { marketingClient } from "@/collection/graphql/clients";
import type { FieldCropFragment } from "@/collection/graphql/generated";
import { GET_FIELD_CROPS } from "../queries/getFieldCrops";
import { CROP_YEARS } from "./useCropYears";

const none: FieldCropFragment[] = [];

const createLookups = (crops: readonly FieldCropFragment[]) => {
  const byNode = groupBy(crops, "inventoryNodeId");
  const byCommodity = groupBy(crops, ({ commodity }) => commodity.id);
  const byField = groupBy(crops, ({ field }) => field.id);
  return {
    getCropByInventoryNode: (nodeId: number | string) => byNode[nodeId]?.[0],
    getCropsForCommodity: (commodityId: number | string) => byCommodity[commodityId] ?? none,
    getCropsForField: (fieldId: number | string) => byField[fieldId] ?? none,
  };
};

/** The crops of all selectable years, for the older storage bins and loads. */
export const useFieldCrops = () => {
  const { data, loading } = useQuery(GET_FIELD_CROPS, {
    client: marketingClient,
    variables: { years: CROP_YEARS },
  });
  const crops = data?.fieldCrops ?? none;
  const lookups = useMemo(() => createLookups(crops), [crops]);
  return { crops, loading, ...lookups };
};
