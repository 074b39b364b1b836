import { sortBy } from "lodash-es";
import type { ProfitAndLossFieldFragment } from "@/collection/graphql/generated";

const keys: Record<string, (crop: ProfitAndLossFieldFragment) => number | null> = {
  "crop area": ({ acreage }) => acreage,
  "total yield": ({ yieldPerAcre }) => yieldPerAcre,
  "grower yield": ({ growerYieldPerAcre }) => growerYieldPerAcre,
  cost: ({ costPerAcre }) => costPerAcre,
  revenue: ({ revenuePerAcre }) => revenuePerAcre,
  "profit / loss": ({ profitPerAcre }) => profitPerAcre,
  "p / l": ({ profitPerAcre }) => profitPerAcre,
};

/** Sorts by the figure below a header, or by the fields' names. What has no figure comes last. */
export const getSortedFieldCrops = (
  fieldCrops: readonly ProfitAndLossFieldFragment[],
  header: string,
) =>
  sortBy(fieldCrops, (crop) =>
    keys[header] ? (keys[header](crop) ?? undefined) : crop.field.name.toLowerCase(),
  );
