/*
 * Sends new, changed, deleted and dismissed marketing plans to the server, and gives a form its
 * create, read and update calls. Each write lists the queries that it makes stale, so that they
 * are asked for again. Creating lists them as queries with a year, the other writes by operation
 * name.
 */
import { marketingClient } from "@/collection/graphql/clients";
import type { MarketedCropFragment, MarketedCropInput } from "@/collection/graphql/generated";
import type { Change, RecordRequests } from "@/lib/saving";
import { deleteRecords } from "../deleteRecords";
import { describeChange } from "../describeChange";
import { prepareMutation } from "../prepareMutation";
import { readCurrent } from "../readCurrent";
import { showInLists, withRecord } from "../showInLists";
import { CREATE_MARKETED_CROP } from "./mutations/createMarketedCrop";
import { DELETE_MARKETED_CROP } from "./mutations/deleteMarketedCrop";
import { DISMISS_PARTIAL_MARKETED_CROP } from "./mutations/dismissPartialMarketedCrop";
import { EDIT_MARKETED_CROP } from "./mutations/editMarketedCrop";
import { GET_DASHBOARD_MARKETED_CROPS } from "./queries/getDashboardMarketedCrops";
import { GET_MARKETED_CROP } from "./queries/getMarketedCrop";
import { GET_MARKETED_CROPS_SUMMARY } from "./queries/getMarketedCropsSummary";

/** The overview of the given year is asked for again, also while no screen shows it. */
export const createMarketedCrop = (
  input: MarketedCropInput,
  shownYear: number,
  change?: Change,
) => {
  // Both refetched queries take the same year, which need not be the year of the input.
  const variables = { year: shownYear };
  return marketingClient.mutate({
    context: describeChange(change),
    mutation: CREATE_MARKETED_CROP,
    refetchQueries: [
      { query: GET_DASHBOARD_MARKETED_CROPS, variables },
      { query: GET_MARKETED_CROPS_SUMMARY, variables },
    ],
    variables: { input },
  });
};

/**
 * A name reaches only queries that are being watched, so an edit sends no request for a plan that
 * no page shows.
 */
export const editMarketedCrop = prepareMutation(EDIT_MARKETED_CROP, [
  "MarketedCrop",
  "MarketedCropsSummary",
  "GetProfitAndLossForYear",
]);

/** With the plan go its contracts. What still grows can be planned again. */
export const deleteMarketedCrop = (id: number) =>
  deleteRecords({
    __typename: "MarketedCrop",
    ids: [id],
    mutation: DELETE_MARKETED_CROP,
    refetchQueries: ["getDashboardMarketedCrops", "MarketedCropsSummary"],
    // The mutation takes a single id, so the list is unpacked: [7] becomes { id: 7 }.
    toVariables: ([id]) => ({ id }),
  });

/** For the form of a marketing plan. */
export const marketedCropRequests: RecordRequests<MarketedCropInput, MarketedCropFragment> = {
  type: "MarketedCrop",
  create: async (input, change) => {
    // Without a year in the input the current one is refetched. The input itself is passed on
    // unchanged.
    const year = input.year ?? new Date().getFullYear();
    const { data } = await createMarketedCrop(input, year, change);
    // A dashboard without a list of plans keeps it empty, and its other fields, such as the crops
    // that wait for a plan, are carried over.
    return showInLists(
      data?.createMarketedCrop?.marketedCrop,
      GET_DASHBOARD_MARKETED_CROPS,
      ({ marketedCrops, ...others }, created) => ({
        ...others,
        marketedCrops: marketedCrops && withRecord(marketedCrops, created),
      }),
    );
  },
  read: async (id) => (await readCurrent(GET_MARKETED_CROP, { id })).marketedCrop,
  // Gives undefined when the answer holds no plan.
  update: async (id, input, change) => {
    const { data } = await editMarketedCrop({ id, input }, change);
    return data?.editMarketedCrop?.marketedCrop;
  },
};

/** Takes a crop that nobody has planned out of sight. */
export const dismissPartialMarketedCrop = prepareMutation(DISMISS_PARTIAL_MARKETED_CROP, [
  "getDashboardMarketedCrops",
]);
