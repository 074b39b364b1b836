/*
 * Answers queries about marketing plans and hooks their saving and removal into the server. Little
 * is stored: the resolvers of a plan work out costs, position, goals and prices from the record
 * and its contracts whenever they are asked. Two markets play a part, the commodity's own from
 * marketOf and the one that prices the plan from pricingMarketOf, and the latter can be missing
 * where the farm sets its own price. A field's crop finds its plan by commodity, year and field,
 * as it holds no link to it.
 */
import mapValues from "lodash-es/mapValues.js";
import type {
  MutationDismissPartialMarketedCropArgs,
  QueryGetMarketedCropsPositionsSummaryArgs,
  QueryGetUnderlyingForCropYearArgs,
} from "@/collection/graphql/generated";
import { roundDecimal } from "@/lib/decimal";
import type { Domain, Resolver } from "../../domain.ts";
import { may } from "../../session/rights.ts";
import { getFuturesPrice } from "../../simulation/market/prices.ts";
import type { Visit } from "../../visit.ts";
import { isCropYear } from "../cropYear.ts";
import type { CropRecord } from "../fields/cropRules.ts";
import { describeMonth, getUsualMonth, listUnderlyings, marketOf } from "../prices/underlyings.ts";
import { getProductionCosts } from "./costs.ts";
import type { MarketedCropRecord, MarketedCropValues } from "./cropRecords.ts";
import { type Dismissal, isIrrigated, listPartialCrops } from "./partialCrops.ts";
import {
  getBrokerageGainLoss,
  getGoals,
  getPosition,
  getProductionStats,
  pricingMarketOf,
} from "./position.ts";
import { saveMarketedCrop } from "./saveMarketedCrop.ts";

const getMarketedCropsPositionsSummary: Resolver = (
  _,
  { year }: QueryGetMarketedCropsPositionsSummaryArgs,
  { records },
) => {
  const summary = { profit: 0, protected: 0, unprotected: 0 };
  for (const crop of records.list<MarketedCropValues>("MarketedCrop", { year })) {
    const { sold, unprotected } = getPosition(crop, records);
    // Sales alone count as protected here; what is hedged has no part in this summary.
    summary.protected += sold.value;
    summary.unprotected += unprotected.value;
    // All costs of the plan are set against what is sold so far, so the profit stays negative
    // until sales have covered them. A plan without costs counts as costing nothing.
    summary.profit += sold.value - (getProductionCosts(crop).total ?? 0);
  }
  // Rounding waits until all plans are added up, so that no cents get lost on the way.
  return mapValues(summary, (value) => roundDecimal(value, 2));
};

const getUnderlyingForCropYear: Resolver = (
  _,
  { commodityId, cropYear }: QueryGetUnderlyingForCropYearArgs,
  { records },
) => {
  // A year out of range and a commodity without a market both end in null.
  const market = isCropYear(cropYear) && marketOf(commodityId, records);
  return market ? describeMonth(getUsualMonth(market, cropYear), records) : null;
};

const dismissPartialMarketedCrop: Resolver = (
  _,
  { commodityId, year }: MutationDismissPartialMarketedCropArgs,
  { records },
) => {
  records.demand("Commodity", commodityId);
  const dismissal: Dismissal = { commodity: commodityId, year };
  // One object serves as both filter and new record, so dismissing the same crop twice leaves a
  // single dismissal.
  if (!records.list("DismissedCrop", dismissal).length) records.create("DismissedCrop", dismissal);
  return { ok: true };
};

/**
 * Runs when a plan is removed; without it the contracts would go on pointing at a plan that is
 * gone.
 */
const removeContracts = ({ id }: MarketedCropRecord, visit: Visit) => {
  for (const type of ["CashContract", "FuturesContract", "OptionsContract"]) {
    for (const one of visit.records.related(type, "marketedCrop", id)) visit.remove(type, one.id);
  }
};

/** The futures month that prices the crop, or null where the farm goes by a price of its own. */
const pricingMonth: Resolver = (crop: MarketedCropRecord, _, { records }) => {
  const market = pricingMarketOf(crop, records);
  return market ? describeMonth(getUsualMonth(market, crop.year), records) : null;
};

const cropResolvers: Record<string, Resolver> = {
  activeUnderlying: pricingMonth,
  brokerageGainLoss: (crop, _, { records }) => getBrokerageGainLoss(crop, records),
  currentMarketPrice: (crop: MarketedCropRecord, _, { records }) => {
    const market = pricingMarketOf(crop, records);
    return market ? getFuturesPrice(getUsualMonth(market, crop.year)) : null;
  },
  // These three answers are the same for all plans and are not kept in the record.
  deliveryLocationType: () => "AREA",
  deliveryRadius: () => 50,
  deliveryTargets: () => [],
  goals: (crop, _, { records }) => getGoals(crop, records),
  harvestMonth: pricingMonth,
  irrigated: ({ fields }, _, { records }) => isIrrigated(fields, records),
  // Costs that add up to zero count as missing too, since getProductionCosts gives null for them.
  isMissingFinancialData: (crop) => getProductionCosts(crop).total === null,
  productionCostPerAcre: (crop) => getProductionCosts(crop).perAcre,
  productionCostPerUnit: (crop) => getProductionCosts(crop).perUnit,
  productionStats: (crop, _, { records }) => getProductionStats(crop, records),
  progress: (crop, _, { records }) => getPosition(crop, records),
  totalProductionCost: (crop) => getProductionCosts(crop).total,
  underlyings: (crop: MarketedCropRecord, _, { records }) => {
    // Goes by the commodity's market and not by pricingMarketOf, so months are listed even for a
    // plan with a price of its own.
    const market = marketOf(crop.commodity, records);
    if (!market) return [];
    return listUnderlyings(market, crop.year).map((month) => describeMonth(month, records));
  },
};

/** The farm's plans to sell its crops, and how far they have come. */
export const marketing: Domain = {
  rights: { read: "marketing", write: "marketing", delete: "marketing" },
  records: { MarketedCrop: { save: saveMarketedCrop, removed: removeContracts } },
  resolvers: {
    Query: {
      getMarketedCropsPositionsSummary,
      getPartialMarketedCrops: (_, { year }, { records }) => listPartialCrops(year, records),
      getUnderlyingForCropYear,
    },
    Mutation: { dismissPartialMarketedCrop },
    MarketedCrop: cropResolvers,
    Crop: {
      marketedCrop: ({ commodity, cropYear, field }: CropRecord, _, { person, records }) => {
        // Field crops can be read without the right to marketing, so the right is checked here.
        // Null hides the plan and leaves the rest of the crop readable.
        if (!may(person, "marketing", "read")) return null;
        // Where several plans include the field, the first in the list is taken.
        return records
          .list<MarketedCropValues>("MarketedCrop", { commodity, year: cropYear })
          .find(({ fields }) => field !== undefined && fields.includes(field));
      },
    },
  },
};
