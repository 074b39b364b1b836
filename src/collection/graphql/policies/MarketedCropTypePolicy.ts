import type { FieldFunctionOptions, Reference, TypePolicy } from "@apollo/client";
import { readCommodity } from "./readCommodity";
import { replacedList } from "./replacedList";

/** Futures and options may be booked ahead of a harvest price where the crop trades on an exchange. */
const allowsSpeculativeContracts = (options: FieldFunctionOptions): boolean => {
  const commodity = readCommodity(options, options.readField<Reference>("commodity"));
  const harvestPrice = Number(options.readField("harvestPrice"));
  return Boolean(commodity?.isExchangeTraded) && !(harvestPrice > 0);
};

export const MarketedCropTypePolicy: TypePolicy = {
  fields: {
    allowsSpeculativeContracts: (_, options) => allowsSpeculativeContracts(options),
    fields: replacedList,
    itemizedProductionCosts: replacedList,
    underlyings: replacedList,
  },
};
