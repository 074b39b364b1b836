/*
 * Builds the wrappers that hand marketing data and requests to components as props, each from a
 * function whose result names those props. Reads come from hooks, writes from the functions in
 * marketedCropRequests.
 */
import type { MarketedCropInput } from "@/collection/graphql/generated";
import { connect } from "@/hooks/connect";
import { useAllMarketedCrops } from "./hooks/useAllMarketedCrops";
import { useProductionCostEnums } from "./hooks/useProductionCostEnums";
import {
  createMarketedCrop,
  dismissPartialMarketedCrop,
  editMarketedCrop,
} from "./marketedCropRequests";

export const withAllMarketedCrops = connect(
  (scope: NonNullable<Parameters<typeof useAllMarketedCrops>[0]>) => {
    // The hook's isLoading is passed on as loading, the name under which components find it in
    // data.
    const { isLoading, marketedCrops } = useAllMarketedCrops(scope);
    return { data: { loading: isLoading, marketedCrops } };
  },
);

export const withProductionCostEnums = connect(() => ({ data: useProductionCostEnums() }));

/** Gives a component the way to store a plan, and keeps the year of its `marketedCrop` current. */
export const withCreateMarketedCrop = connect(
  ({ marketedCrop }: { marketedCrop: { year: number } }) => ({
    // The year is bound here, so the component passes only the input.
    createMarketedCrop: (input: MarketedCropInput) => createMarketedCrop(input, marketedCrop.year),
  }),
);

export const withEditMarketedCrop = connect(() => ({ editMarketedCrop }));

export const withDismissPartialMarketedCrop = connect(() => ({ dismissPartialMarketedCrop }));
