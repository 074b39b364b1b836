/*
 * Answers queries for elevator bids by county or by buyer, and fills in the fields of a bid or an
 * elevator that depend on the farm asking. Both queries choose elevators first and then gather
 * bids through listBids. History, futures month and distance are left to the resolvers at the end,
 * which work from the one bid or elevator at hand.
 */
import distance from "@turf/distance";
import type {
  QueryGetBidsByBuyerArgs,
  QueryGetBidsByCountyArgs,
} from "@/collection/graphql/generated";
import { roundDecimal } from "@/lib/decimal";
import type { Resolver } from "../../domain.ts";
import { type Bid, getHistory, listBids } from "../../simulation/market/bids.ts";
import { elevators } from "../../simulation/market/elevators.ts";
import { markets } from "../../simulation/market/markets.ts";
import type { Visit } from "../../visit.ts";
import { describeMonth, marketOf } from "./underlyings.ts";

export const getBidsByCounty = (
  _: unknown,
  { bidType, commodity, counties }: QueryGetBidsByCountyArgs,
  { records }: Visit,
) => {
  const market = marketOf(commodity, records);
  // A commodity that isn't traded has no bids, so it gives an empty list and no error.
  if (!market) return [];
  return elevators
    .filter(({ county }) => counties.includes(county))
    .flatMap((elevator) => listBids(elevator, market))
    .filter((bid) => !bidType || bid.bidType === bidType);
};

export const getBidsByBuyer = (_: unknown, { buyers }: QueryGetBidsByBuyerArgs) =>
  elevators
    .filter(({ id }) => buyers.includes(id))
    .flatMap((elevator) => Object.keys(markets).flatMap((market) => listBids(elevator, market)));

/** Where a farm says that it is. Before it does, its map shows the whole country. */
const placeOfFarm = ({ records }: Visit) => {
  const { latlng, postalCode } = records.demand("Enterprise", records.farm);
  // Latitude is stored first but turf wants longitude first, hence the swap: "41.5,-93.6" becomes
  // [-93.6, 41.5]. Without a stored pair, longitude isn't finite and the farm has no place.
  const [latitude, longitude] = String(latlng).split(",").map(Number);
  return postalCode && Number.isFinite(longitude) ? [longitude, latitude] : undefined;
};

export const bidResolvers: Record<string, Record<string, Resolver>> = {
  Bid: {
    history: (bid: Bid) => getHistory(bid),
    underlying: ({ month }: Bid, _, { records }) => describeMonth(month, records),
  },
  Elevator: {
    distance: ({ latitude, longitude }, _, visit) => {
      const farm = placeOfFarm(visit);
      if (!farm) return null;
      return roundDecimal(distance(farm, [longitude, latitude], { units: "miles" }), 1);
    },
  },
};
