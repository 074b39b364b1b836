/*
 * Holds the looks of the year picker and of the list it opens. On paper the arrows vanish and the
 * year remains, which rests on the markup: the arrows are direct children of the picker, while the
 * middle button sits inside the popover's wrapper.
 */
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

/**
 * In print, `> button` under `picker` outweighs the `display: block` of `button`, being the more
 * specific selector. Moving the middle button out of its wrapper would hide the year as well.
 * `disabled` and `selected` are laid over `year`.
 */
export const yearPickerStyles = kitStyleSheet.create({
  picker: {
    border: `1px solid ${GreyColors.smoke80}`,
    borderRadius: 3,
    display: "inline-flex",
    // In a tight row its last arrow would be cut off.
    flexShrink: 0,
    height: "2.5rem",
    maxHeight: "2.5rem",
    overflow: "hidden",
    "@media print": { "> button": { display: "none" } },
  },
  middle: { display: "flex", "@media print": { visibility: "visible" } },
  button: {
    border: "none",
    borderRadius: 0,
    color: GreyColors.smoke40,
    fontSize: Typography.sizes.xl,
    fontWeight: Typography.weights.light,
    height: "100%",
    lineHeight: 1,
    minWidth: "2.25rem",
    padding: "0.5em",
    textAlign: "center",
    ":focus-visible": { outlineOffset: -3 },
    // Paper tells its year.
    "@media print": { display: "block" },
  },
  list: { maxHeight: "18rem", minWidth: "5rem", overflowY: "auto" },
  year: {
    background: "none",
    border: "none",
    borderRadius: BorderRadius.small,
    cursor: "pointer",
    display: "block",
    padding: `${Spacing.xsmall} ${Spacing.small}`,
    textAlign: "center",
    width: "100%",
    ":focus-visible": { outlineOffset: -2 },
    ":hover": { backgroundColor: GreyColors.smoke97 },
  },
  disabled: { color: UIColors.light },
  selected: { color: UIColors.primary, fontWeight: Typography.weights.medium },
});
