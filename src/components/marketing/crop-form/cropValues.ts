import type {
  CommodityFragment,
  MarketedCropFragment,
  MarketedCropInput,
} from "@/collection/graphql/generated";
import { type CheckedCrop, isPricedByExchange, NO_CATEGORY } from "./cropFormSchema";
import type { CropSeed } from "./OpenedCrop";

/** One of the costs of growing a crop, as it is typed. */
export interface CostItem {
  category: string;
  cost?: number | string | null;
  unit: string;
}

export const emptyCost: CostItem = { category: NO_CATEGORY, cost: 0, unit: "PER_ACRE" };

/** The values of the form. Amounts are kept as they are typed. */
export interface CropFormValues {
  acresPlanted: number | string | null;
  averageYield: number | string | null;
  commodity: CommodityFragment | null;
  /** Whether chosen fields without the crop get it. */
  createFieldCrops: boolean;
  disableExchangePricing: boolean;
  fields: number[];
  harvestBasis: number | string | null;
  harvestPrice: number | string | null;
  itemizedProductionCosts: CostItem[];
  name: string;
  productionCost: number | string | null;
  productionCostUnit: string;
  useItemizedProductionCosts: boolean;
  year: number | null;
}

export type ChangeCrop = <Name extends keyof CropFormValues>(
  name: Name,
  value: CropFormValues[Name],
) => void;

/** What the form shows at first of a plan, or of a crop that has none yet. */
export const buildDefaultMarketedCrop = (crop: CropSeed | MarketedCropFragment): CropFormValues => {
  const plan: Partial<MarketedCropFragment> = crop.id === undefined ? {} : crop;
  return {
    acresPlanted: crop.acresPlanted ?? null,
    averageYield: crop.averageYield ?? null,
    commodity: crop.commodity ?? null,
    createFieldCrops: false,
    disableExchangePricing: plan.disableExchangePricing ?? false,
    fields: crop.fields?.map(({ id }) => id) ?? [],
    harvestBasis: plan.harvestBasis ?? 0,
    harvestPrice: plan.harvestPrice ?? null,
    itemizedProductionCosts: (plan.itemizedProductionCosts ?? []).map(
      ({ category, cost, unit }) => ({ category: category ?? NO_CATEGORY, cost, unit }),
    ),
    name: crop.name ?? "",
    productionCost: plan.productionCost ?? null,
    productionCostUnit: plan.productionCostUnit ?? "PER_ACRE",
    useItemizedProductionCosts: plan.useItemizedProductionCosts ?? false,
    year: crop.year ?? null,
  };
};

/**
 * What is sent of a plan: only costs that are filled in, and no budget price where the exchange prices the
 * crop. The basis stays with either price, as grain that is sold already is valued by it.
 */
export const sanitizeMarketedCrop = ({
  commodity,
  createFieldCrops,
  harvestBasis,
  harvestPrice,
  itemizedProductionCosts,
  ...crop
}: CheckedCrop): MarketedCropInput => ({
  ...crop,
  commodityId: commodity.id,
  harvestBasis: commodity.marketSymbol ? (harvestBasis ?? null) : 0,
  harvestPrice: isPricedByExchange({ commodity, ...crop }) ? null : harvestPrice,
  itemizedProductionCosts: itemizedProductionCosts.flatMap(({ category, cost, unit }) =>
    category === NO_CATEGORY || cost === null || cost === undefined ? [] : { category, cost, unit },
  ),
});
