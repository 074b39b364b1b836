import { marketingClient } from "@/collection/graphql/clients";
import type { MarketedCropInput } from "@/collection/graphql/generated";
import { prepareMutation } from "../../prepareMutation";
import { CREATE_MARKETED_CROP } from "../mutations/createMarketedCrop";
import { DISMISS_PARTIAL_MARKETED_CROP } from "../mutations/dismissPartialMarketedCrop";
import { EDIT_MARKETED_CROP } from "../mutations/editMarketedCrop";
import { GET_DASHBOARD_MARKETED_CROPS } from "../queries/getDashboardMarketedCrops";
import { GET_MARKETED_CROPS_SUMMARY } from "../queries/getMarketedCropsSummary";

/** The overview of the given year is asked for again, also while no screen shows it. */
const createMarketedCrop = (input: MarketedCropInput, shownYear: number) => {
  const variables = { year: shownYear };
  return marketingClient.mutate({
    mutation: CREATE_MARKETED_CROP,
    refetchQueries: [
      { query: GET_DASHBOARD_MARKETED_CROPS, variables },
      { query: GET_MARKETED_CROPS_SUMMARY, variables },
    ],
    variables: { input },
  });
};

const marketedCropMutations = {
  createMarketedCrop,
  dismissPartialMarketedCrop: prepareMutation(DISMISS_PARTIAL_MARKETED_CROP, [
    "getDashboardMarketedCrops",
  ]),
  editMarketedCrop: prepareMutation(EDIT_MARKETED_CROP, ["MarketedCrop", "MarketedCropsSummary"]),
};

/** Changes the farm's marketing plans, and keeps every screen that shows them current. */
export const useMarketedCropMutations = () => marketedCropMutations;
