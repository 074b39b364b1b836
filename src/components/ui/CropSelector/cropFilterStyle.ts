/*
 * Styles the crop filter through the class names that CommodityFilter and CropPill put on their
 * elements, so a class renamed there must be renamed here too.
 */
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { Mixins, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

/**
 * Collapsing is done by CSS alone: inactive pills stay in the markup but are hidden, and the
 * active one gains its "change" hint, except in print. Expanded, every pill shows and no hint
 * does.
 */
export const { cropFilter } = kitStyleSheet.create({
  cropFilter: {
    ".small-caps-heading": {
      color: UIColors.quiet,
      fontSize: Typography.sizes.sm,
      letterSpacing: "0.05em",
      textTransform: "uppercase",
    },
    ".commodity-filter": { display: "grid", gap: Spacing.xxsmall },
    ".commodity-pill": {
      ...Mixins.uiControl,
      alignItems: "center",
      border: 0,
      borderRadius: "1.25rem",
      display: "flex",
      justifyContent: "space-between",
      minHeight: "2.5rem",
      padding: `0 ${Spacing.regular}`,
      textAlign: "left",
      width: "100%",
    },
    ".all-crops": { backgroundColor: GreyColors.smoke90, color: UIColors.regular },
    ".change-crop": { display: "none", fontSize: Typography.sizes.sm },
    ".collapsed .inactive": { display: "none" },
    ".collapsed .change-crop": { display: "inline", "@media print": { display: "none" } },
  },
});
