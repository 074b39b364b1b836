/*
 * Reads the categories and units of production costs through Apollo and hands them to a wrapped
 * component. The hook runs inside the wrapper, so the component also gets loading and error, and
 * both lists are undefined until an answer arrives.
 */
import { useQuery } from "@apollo/client/react";
import type { ComponentType } from "react";
import { marketingClient } from "@/collection/graphql/clients";
import { PRODUCTION_COST_ENUMS } from "../queries/getProductionCostEnums";

const useProductionCostEnums = () => {
  const { data, error, loading } = useQuery(PRODUCTION_COST_ENUMS, { client: marketingClient });
  return {
    error,
    loading,
    productionCostCategory: data?.productionCostCategory,
    productionCostUnits: data?.productionCostUnits,
  };
};

export interface ProductionCostEnumsProps {
  data: ReturnType<typeof useProductionCostEnums>;
}

/** Gives a component what a production cost can be for, and how it can be counted. */
export const withProductionCostEnums = <Props extends object>(
  Component: ComponentType<Props & ProductionCostEnumsProps>,
) => {
  // As data follows the spread, the query's result wins over a data prop from the parent.
  const WithProductionCostEnums = (props: Props) => (
    <Component {...props} data={useProductionCostEnums()} />
  );
  return WithProductionCostEnums;
};
