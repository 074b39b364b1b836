/*
 * Joins the commodities and the saved configuration into one set of filters, and saves changes to
 * it. A crop that is picked is put in local state and shows at once, whether or not saving works.
 * The area has no such state: what is shown comes from the configuration, and a failed save is
 * reported to the caller. Both kinds of change go through the same queue.
 */
import { useState } from "react";
import { marketingClient } from "@/collection/graphql/clients";
import { GET_COMMODITIES } from "@/collection/graphql/commodities";
import { describeChange } from "@/collection/graphql/describeChange";
import type {
  BidType,
  CommodityFragment,
  CountyFragment,
  LocalPricesConfigInput,
} from "@/collection/graphql/generated";
import { GET_MARKETING_CONFIG, SET_MARKETING_CONFIG } from "@/collection/graphql/marketing";
import { joinReadings, type Reading, useReading } from "@/collection/graphql/useReading";
import { useCurrentEnterprise } from "@/hooks";
import { CORN } from "@/lib/constants";
import { type Change, inOrder } from "@/lib/saving";
import { SPOT_BIDS } from "../bidTypes";

/** Which bids are shown. All people of the farm share the choice. */
export interface LocalPricesFilters {
  bidType: BidType;
  /** What is traded on an exchange. */
  commodities: readonly CommodityFragment[];
  /**
   * Missing when no crop was chosen or saved and none is traded on an exchange.
   */
  commodity?: CommodityFragment;
  counties: readonly CountyFragment[];
}

/** Changes what is given. The last choice stays, also when an earlier one was long on its way. */
const save = (localPrices: LocalPricesConfigInput, change?: Change) =>
  inOrder("LocalPricesConfig", () =>
    marketingClient.mutate({
      context: describeChange(change),
      mutation: SET_MARKETING_CONFIG,
      variables: { config: { localPrices } },
    }),
  );

export type AreaFilters = Pick<LocalPricesFilters, "bidType" | "counties">;

/**
 * The filters hold whole counties, but the configuration takes their fips codes. The crop isn't
 * sent, so a change of the area leaves it alone.
 */
const saveArea = ({ bidType, counties }: AreaFilters, change: Change) =>
  save({ bidType, counties: counties.map(({ fips }) => fips) }, change);

export const useLocalPricesFilters = () => {
  const { currentEnterprise } = useCurrentEnterprise();
  const [chosen, setChosen] = useState<CommodityFragment>();
  const reading = joinReadings({
    commodities: useReading(GET_COMMODITIES),
    config: useReading(GET_MARKETING_CONFIG),
  });

  // The first crop found wins: the one picked on this page, the saved one, corn, then the first
  // that is traded. With nothing picked or saved, a list of oats and corn gives corn. Counties
  // fall back to the farm's own when none were saved, but a saved empty list stays empty.
  const getFilters = ({ commodities, config }: NonNullable<typeof reading.data>) => {
    const { localPrices } = config.marketingConfig;
    const traded = commodities.commodities.filter(({ isExchangeTraded }) => isExchangeTraded);
    const county = currentEnterprise?.county;
    return {
      bidType: localPrices.bidType ?? SPOT_BIDS,
      commodities: traded,
      commodity:
        chosen ?? localPrices.commodity ?? traded.find(({ id }) => id === CORN) ?? traded[0],
      counties: localPrices.counties ?? (county ? [county] : []),
    };
  };

  const updateCommodity = (commodity: CommodityFragment) => {
    setChosen(commodity);
    // It stays chosen on this page when it can't be saved.
    save({ commodityId: commodity.id }).catch(() => {});
  };

  // Loading and failure are passed on from the joined reading; just the data is replaced, and it
  // stays undefined until both parts are there.
  const filters: Reading<LocalPricesFilters> = {
    ...reading,
    data: reading.data && getFilters(reading.data),
  };
  return { filters, saveArea, updateCommodity };
};
