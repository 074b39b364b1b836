import type { FieldLayerDetails } from "@/collection/graphql/fieldLayers";
import type {
  FieldLayerFragment,
  GetFieldCropsWithYieldQuery,
} from "@/collection/graphql/generated";

export type YieldCrop = GetFieldCropsWithYieldQuery["fieldCrops"][number];

export interface YieldSummary {
  /** What the yield is based on. */
  source: string;
  /** Per acre; missing when nothing is known. */
  yieldAmount?: number | null;
  /** Is a percentage. */
  avgMoisture?: number | null;
  /** When the yield map came. */
  uploadDate?: string | null;
}

export const declaredYield = "declared yield";

/** A crop without acres has no yield per acre. */
const dropNonsense = (summary: YieldSummary): YieldSummary => ({
  ...summary,
  yieldAmount: Number.isFinite(summary.yieldAmount) ? summary.yieldAmount : undefined,
});

/** What the user has declared counts most, then the harvest's loads, and last the yield map. */
export const getAverageYieldData = (
  crop: Pick<YieldCrop, "yieldPerAcre" | "yieldStoredAmount">,
  layer?: Pick<FieldLayerFragment, "created" | "details">,
  loadsData?: YieldSummary,
): YieldSummary => {
  if (crop.yieldStoredAmount) {
    return dropNonsense({ source: declaredYield, yieldAmount: crop.yieldPerAcre });
  }
  if (loadsData) return dropNonsense(loadsData);
  const details: FieldLayerDetails = layer?.details ?? {};
  return dropNonsense({
    source: "yield data",
    avgMoisture: details.avg_moisture,
    uploadDate: layer?.created,
    yieldAmount: details.avg_yield ?? details.avg_interpolated_yield,
  });
};
