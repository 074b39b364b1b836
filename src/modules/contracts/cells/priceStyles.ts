import { CropsColorPalette } from "@/components/ro-ru/colors";
import { BorderRadius, Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

/** Whether the market can still change a price. */
export const PRICELINE_STATUSES = { estimated: "Estimated", final: "Final" } as const;

export const priceStyles = kitStyleSheet.create({
  box: { display: "inline-block", padding: Spacing.xxsmall, borderRadius: BorderRadius.medium },
  // Not by its colour alone: the dashes say that the price isn't settled.
  estimated: {
    outline: `1px dashed ${CropsColorPalette.brown}`,
    outlineOffset: -1,
    backgroundColor: CropsColorPalette["light-yellow"],
    color: CropsColorPalette.brown,
  },
  final: {
    backgroundColor: CropsColorPalette["seafoam-green"],
    color: CropsColorPalette["dark-green"],
  },
});

export const getPriceStyle = (status?: string | null) =>
  status === PRICELINE_STATUSES.final ? priceStyles.final : priceStyles.estimated;
