import { useQuery } from "@apollo/client/react";
import { marketingClient } from "@/collection/graphql/clients";
import { PRODUCTION_COST_ENUMS } from "../queries/getProductionCostEnums";

/** What a production cost can be for, and how it can be counted. */
export const useProductionCostEnums = () => {
  const { data, error, loading } = useQuery(PRODUCTION_COST_ENUMS, { client: marketingClient });
  return {
    error,
    loading,
    productionCostCategory: data?.productionCostCategory,
    productionCostUnits: data?.productionCostUnits,
  };
};
