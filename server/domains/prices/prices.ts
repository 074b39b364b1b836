import type { Domain } from "../../domain.ts";
import { counties } from "../../simulation/market/counties.ts";
import { bidResolvers, getBidsByBuyer, getBidsByCounty } from "./bids.ts";
import { getMarketingConfig, setMarketingConfig } from "./config.ts";
import { getCommodityQuotes, getContinuousFuturesContract, getFuturesContract } from "./quotes.ts";

/** What the exchanges and the elevators around the farm pay. */
export const prices: Domain = {
  // Whoever sees the prices chooses which: that change checks it itself.
  rights: { read: "market_prices", write: "everybody", delete: "everybody" },
  resolvers: {
    Query: {
      getBidsByBuyer,
      getBidsByCounty,
      getCommodityQuotes,
      getContinuousFuturesContract,
      getCountiesNearby: () => counties,
      getFuturesContract,
      getMarketingConfig,
    },
    Mutation: { setMarketingConfig },
    ...bidResolvers,
    // None were ever chosen, which is not the same as no county.
    LocalPricesConfig: { counties: ({ counties }) => counties ?? null },
  },
};
