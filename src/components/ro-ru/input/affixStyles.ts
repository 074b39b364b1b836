/*
 * Holds the styles that Prefix and Suffix share; each adds its own margins and lays disabled over
 * box.
 */
import { UIColors } from "@/components/ro-ru/colors";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

export const affixStyles = kitStyleSheet.create({
  box: {
    alignItems: "center",
    display: "flex",
    flexShrink: 0,
    justifyContent: "center",
    whiteSpace: "nowrap",
  },
  disabled: { color: UIColors.regular, opacity: 0.65 },
});
