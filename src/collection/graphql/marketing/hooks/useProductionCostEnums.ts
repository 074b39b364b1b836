import { useReading } from "../../useReading";
import { PRODUCTION_COST_ENUMS } from "../queries/getProductionCostEnums";

/** What a production cost can be for, and how it can be counted. */
export const useProductionCostEnums = () => {
  const { data, ...reading } = useReading(PRODUCTION_COST_ENUMS, { fetchPolicy: "cache-first" });
  return {
    ...reading,
    productionCostCategory: data?.productionCostCategory,
    productionCostUnits: data?.productionCostUnits,
  };
};
