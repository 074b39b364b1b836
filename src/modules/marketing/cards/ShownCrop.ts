import type { MarketedCropFragment } from "@/collection/graphql/generated";
import type { ListedCrop } from "../overview/listCrops";

/** What a card tells of: a plan as the farm holds it, or a crop that has none. */
export type ShownCrop = Exclude<ListedCrop, { __typename?: "MarketedCrop" }> | MarketedCropFragment;

export const isPlan = (crop: ShownCrop): crop is MarketedCropFragment => crop.id !== undefined;
