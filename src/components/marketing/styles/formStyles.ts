import { UIColors } from "@/components/ro-ru/colors";
import { Borders, Mixins, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

/** The looks of the forms for marketed crops and scale tickets. */
export const formStyles = kitStyleSheet.create({
  buttons: {
    display: "flex",
    justifyContent: "flex-end",
    gap: Spacing.small,
    paddingTop: Spacing.regular,
    borderTop: Borders.regular,
  },
  /** What the chosen fields come to. Empty it keeps its height, so that nothing below it moves. */
  fieldInfo: {
    display: "block",
    minHeight: Mixins.toRem(21),
    color: UIColors.quiet,
    fontSize: Typography.sizes.rg,
  },
  /** Stands behind a label. */
  helpIcon: { display: "inline-flex", verticalAlign: "middle", marginLeft: Spacing.xxsmall },
  required: { ...Typography.infoText, fontSize: Typography.sizes.rg },
});
