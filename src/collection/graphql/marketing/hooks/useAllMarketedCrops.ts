import { useReading } from "../../useReading";
import { GET_ALL_MARKETED_CROPS } from "../queries/getAllMarketedCrops";

/** What narrows the list; without any of it all plans are listed. */
interface MarketedCropScope {
  commodities?: number[];
  year?: number;
}

/** The farm's marketing plans. */
export const useAllMarketedCrops = ({ commodities, year }: MarketedCropScope = {}) => {
  const { data, ...reading } = useReading(GET_ALL_MARKETED_CROPS, {
    fetchPolicy: "cache-first",
    keepsFormer: false,
    variables: { commodities, year },
  });
  return { ...reading, marketedCrops: data?.marketedCrops ?? undefined };
};
