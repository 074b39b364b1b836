import { UIColors } from "@/components/ro-ru/colors";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { phone } from "@/components/ro-ru/styles/mediaQueries";

/** The looks of the marketing overview, and of other pages with the same header. */
export const dashboardStyles = kitStyleSheet.create({
  headerControls: {
    display: "flex",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "flex-end",
    gap: "1em",
    [phone]: { justifyContent: "space-between", width: "100%" },
  },
  /** Asks where the farm is. */
  zipCodePrompt: {
    display: "flex",
    flexDirection: "column",
    alignItems: "center",
    gap: Spacing.regular,
    padding: `${Spacing.xxxlarge} 0`,
    textAlign: "center",
    [phone]: { padding: 0 },
  },
  zipCodeHeading: { margin: 0, fontSize: Typography.sizes.xxl },
  zipCodeText: { maxWidth: 600, margin: 0, fontSize: Typography.sizes.lg, lineHeight: 1.5 },
  zipCodeLink: { color: UIColors.blue, textDecoration: "none" },
});
