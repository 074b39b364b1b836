import type { FieldLayerDetails } from "../details";

/** How much clouds covered, in percent; null when that isn't known or not worth telling. */
export const getCloudCoverage = (
  details?: Pick<FieldLayerDetails, "clouds" | "usable_data_coverage"> | null,
): number | null => {
  if (details?.clouds !== undefined) return details.clouds;
  const covered = Math.round(100 - Number(details?.usable_data_coverage ?? Number.NaN));
  return covered >= 10 ? covered : null;
};
