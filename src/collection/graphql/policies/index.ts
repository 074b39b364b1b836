/** Each policy under the name of its record type; the cache installs them all. */

export { ActivityInputTypePolicy as ActivityInput } from "./ActivityInputTypePolicy";
export { ActivityTypePolicy as Activity } from "./ActivityTypePolicy";
export { BaseProductTypePolicy as BaseProduct } from "./BaseProductTypePolicy";
export { CashContractTypePolicy as CashContract } from "./CashContractTypePolicy";
export { CommodityPriceQuoteTypePolicy as CommodityPriceQuote } from "./CommodityPriceQuoteTypePolicy";
export { ConfigTypePolicy as Config } from "./ConfigTypePolicy";
export { FieldHeatHistoryTypePolicy as FieldHeatHistory } from "./FieldHeatHistoryTypePolicy";
export { FieldRainfallHistoryTypePolicy as FieldRainfallHistory } from "./FieldRainfallHistoryTypePolicy";
export { FuturesContractTypePolicy as FuturesContract } from "./FuturesContractTypePolicy";
export { HistoricalGDDAverageTypePolicy as HistoricalGDDAverage } from "./HistoricalGDDAverageTypePolicy";
export { HistoricalRainfallAverageTypePolicy as HistoricalRainfallAverage } from "./HistoricalRainfallAverageTypePolicy";
export { ImplementTypePolicy as Implement } from "./ImplementTypePolicy";
export { LegacyPersonTypePolicy as LegacyPerson } from "./LegacyPersonTypePolicy";
export { LegacyProductTypePolicy as LegacyProduct } from "./LegacyProductTypePolicy";
export { LocalPricesConfigTypePolicy as LocalPricesConfig } from "./LocalPricesConfigTypePolicy";
export { MarketedCropTypePolicy as MarketedCrop } from "./MarketedCropTypePolicy";
export { OptionsContractTypePolicy as OptionsContract } from "./OptionsContractTypePolicy";
export { ProductPurchaseSummaryTypePolicy as ProductPurchaseSummary } from "./ProductPurchaseSummaryTypePolicy";
export { ProductRecipeIngredientTypePolicy as ProductRecipeIngredient } from "./ProductRecipeIngredientTypePolicy";
export { ProfitAndLossExpenseCategoryTypePolicy as ProfitAndLossExpenseCategory } from "./ProfitAndLossExpenseCategoryTypePolicy";
export { ProfitAndLossRevenueCategoryTypePolicy as ProfitAndLossRevenueCategory } from "./ProfitAndLossRevenueCategoryTypePolicy";
export { QueryTypePolicy as Query } from "./QueryTypePolicy";
export { TopBidsConfigTypePolicy as TopBidsConfig } from "./TopBidsConfigTypePolicy";
export { TractorTypePolicy as Tractor } from "./TractorTypePolicy";
export { UnderlyingContractTypePolicy as UnderlyingContract } from "./UnderlyingContractTypePolicy";
export { UserConfigTypePolicy as UserConfig } from "./UserConfigTypePolicy";
