import { useQuery } from "@apollo/client/react";
import { marketingClient } from "@/collection/graphql/clients";
import { followChanges } from "@/collection/graphql/clients/followChanges";
import { GET_ALL_MARKETED_CROPS } from "../queries/getAllMarketedCrops";

/** What narrows the list; without any of it all plans are listed. */
interface MarketedCropScope {
  commodities?: number[];
  year?: number;
}

/** The farm's marketing plans. */
export const useAllMarketedCrops = ({ commodities, year }: MarketedCropScope = {}) => {
  const { data, error, loading, refetch } = useQuery(GET_ALL_MARKETED_CROPS, {
    client: marketingClient,
    nextFetchPolicy: followChanges,
    variables: { commodities, year },
  });
  return {
    error,
    loading: loading && !data,
    marketedCrops: data?.marketedCrops ?? undefined,
    refetch,
  };
};
