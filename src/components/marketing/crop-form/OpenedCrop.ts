import type {
  CommodityFragment,
  GetDashboardMarketedCropsQuery,
  MarketedCropFragment,
} from "@/collection/graphql/generated";

type PartialCrop = NonNullable<GetDashboardMarketedCropsQuery["partialMarketedCrops"]>[number];

/** What a new plan begins with: a crop that grows or is recommended, a contract's crop, or a year alone. */
export type CropSeed = Partial<Omit<PartialCrop, "__typename" | "commodity">> & {
  __typename?: string;
  id?: undefined;
  commodity?: CommodityFragment | null;
};

/** One of the crops that a plan is checked against. */
export interface KnownCrop {
  id?: number;
  commodity?: { id: number } | null;
}

/** A stored marketing plan, or the beginning of a new one. */
export type OpenedCrop = CropSeed | MarketedCropFragment;

export const isStoredCrop = (crop: OpenedCrop): crop is MarketedCropFragment =>
  crop.id !== undefined;
