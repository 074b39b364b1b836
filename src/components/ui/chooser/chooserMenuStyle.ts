/*
 * Styles the whole menu from one class on its outermost element. The nested selectors rely on
 * plain class names that ChooserMenu, ChooserResults, ChooserOption and ChooserGroup give their
 * elements, so a name changed there loses its rule here without an error.
 */
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

/**
 * The list must stay positioned: ChooserOption scrolls its offsetParent, which is the nearest
 * positioned element around it. Rows with images are positioned too, so that each icon is placed
 * within its own row, and their text starts at 3rem to clear the icon's 1.5rem. The input's zero
 * minimum width lets it shrink beside the search icon and the clear button.
 */
export const { chooserMenu } = kitStyleSheet.create({
  chooserMenu: {
    backgroundColor: UIColors.white,
    border: Borders.regular,
    borderRadius: BorderRadius.medium,
    boxShadow: `0 4px 10px ${UIColors.shadowTwo}`,
    color: UIColors.regular,
    left: 0,
    maxWidth: "calc(100vw - 1rem)",
    position: "absolute",
    top: 0,
    width: "20rem",
    zIndex: 9000,
    ".filter": {
      alignItems: "center",
      borderBottom: Borders.regular,
      display: "flex",
      gap: Spacing.xsmall,
      padding: `0 ${Spacing.small}`,
    },
    ".filter img": { width: "1rem" },
    ".filter input": { border: 0, flex: 1, minWidth: 0, outline: "none", padding: "0.625rem 0" },
    ".filter button": {
      background: "none",
      border: 0,
      color: UIColors.quiet,
      cursor: "pointer",
      fontSize: Typography.sizes.lg,
    },
    ".result-list": { maxHeight: "18rem", overflowY: "auto", position: "relative" },
    ".result": { cursor: "pointer", padding: `${Spacing.xsmall} ${Spacing.small}` },
    ".result:hover, .result.focused": { backgroundColor: GreyColors.smoke96 },
    ".result.selected": { color: UIColors.primary, fontWeight: Typography.weights.medium },
    ".result.secondary, .sub": { color: UIColors.quiet },
    ".sub": { fontSize: Typography.sizes.sm, fontWeight: Typography.weights.regular },
    ".with-images .result": { minHeight: "2.5rem", paddingLeft: "3rem", position: "relative" },
    ".icon": {
      height: "1.5rem",
      left: Spacing.small,
      objectFit: "contain",
      position: "absolute",
      width: "1.5rem",
    },
    ".result-header": {
      color: UIColors.quiet,
      fontSize: Typography.sizes.sm,
      fontWeight: Typography.weights.medium,
      padding: `${Spacing.small} ${Spacing.small} ${Spacing.xxsmall}`,
      textTransform: "uppercase",
    },
    ".empty": { color: UIColors.quiet, padding: Spacing.small },
    ".js-add": { borderTop: Borders.regular, margin: 0 },
  },
});
