/*
 * Reads the farm's marketed crops with a query and hands the result to a wrapped component as its
 * data prop. The component's own commodities and year props become the query's variables, so a
 * change of either leads to a query for the new scope.
 */
import { useQuery } from "@apollo/client/react";
import type { ComponentType } from "react";
import { marketingClient } from "@/collection/graphql/clients";
import { GET_ALL_MARKETED_CROPS } from "../queries/getAllMarketedCrops";

/** What narrows the list. */
interface MarketedCropScope {
  commodities?: number[];
  year?: number;
}

const useAllMarketedCrops = ({ commodities, year }: MarketedCropScope) => {
  const { data, error, loading, refetch } = useQuery(GET_ALL_MARKETED_CROPS, {
    client: marketingClient,
    variables: { commodities, year },
  });
  // A null list becomes undefined, so components have one value to check for no list.
  return { error, loading, marketedCrops: data?.marketedCrops ?? undefined, refetch };
};

export interface AllMarketedCropsProps {
  data: ReturnType<typeof useAllMarketedCrops>;
}

/** Gives a component the farm's marketing plans. */
export const withAllMarketedCrops = <Props extends MarketedCropScope>(
  Component: ComponentType<Props & AllMarketedCropsProps>,
) => {
  const WithAllMarketedCrops = (props: Props) => (
    <Component {...props} data={useAllMarketedCrops(props)} />
  );
  return WithAllMarketedCrops;
};
