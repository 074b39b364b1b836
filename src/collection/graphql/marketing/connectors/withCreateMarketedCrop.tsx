import type { ComponentType } from "react";
import type { MarketedCropInput } from "@/collection/graphql/generated";
import { CREATE_MARKETED_CROP } from "../mutations/createMarketedCrop";
import { GET_DASHBOARD_MARKETED_CROPS } from "../queries/getDashboardMarketedCrops";
import { GET_MARKETED_CROPS_SUMMARY } from "../queries/getMarketedCropsSummary";
import { useMarketingMutation } from "./useMarketingMutation";

/** The overview of the year is asked for again, also while no screen shows it. */
const useCreateMarketedCrop = (year: number) => {
  const variables = { year };
  const send = useMarketingMutation(CREATE_MARKETED_CROP, [
    { query: GET_DASHBOARD_MARKETED_CROPS, variables },
    { query: GET_MARKETED_CROPS_SUMMARY, variables },
  ]);
  return (input: MarketedCropInput) => send({ input });
};

export interface CreateMarketedCropProps {
  createMarketedCrop: ReturnType<typeof useCreateMarketedCrop>;
}

/** Gives a component the way to store a plan for the year of its `marketedCrop`. */
export const withCreateMarketedCrop = <Props extends { marketedCrop: { year: number } }>(
  Component: ComponentType<Props & CreateMarketedCropProps>,
) => {
  const WithCreateMarketedCrop = (props: Props) => (
    <Component {...props} createMarketedCrop={useCreateMarketedCrop(props.marketedCrop.year)} />
  );
  return WithCreateMarketedCrop;
};
