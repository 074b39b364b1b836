/*
 * Draws the chosen option as a small square of its colour followed by its label, inside the
 * select's own single value, which still gets all its props.
 */
import type { SingleValueProps } from "react-select";
import { GreyColors } from "@/components/ro-ru/colors";
import { Spacing } from "@/components/ro-ru/constants";
import { components } from "@/components/ro-ru/picker";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import type { CommodityColorOption } from "./useColorOptions";

/**
 * With `border-box` the border counts within the 15 pixels, so the square doesn't grow by it.
 */
const styles = kitStyleSheet.create({
  row: { alignItems: "center", display: "flex", gap: Spacing.xxsmall },
  swatch: {
    border: `1px solid ${GreyColors.smoke60}`,
    borderRadius: 2,
    boxSizing: "border-box",
    height: 15,
    width: 15,
  },
});

/** The chosen colour and its name in the closed control. */
export const CommodityColorPickerSingleValue = (
  props: SingleValueProps<CommodityColorOption, false>,
) => (
  <components.SingleValue {...props}>
    <span className={kitStyleSheet.css(styles.row)}>
      <span
        className={kitStyleSheet.css(styles.swatch)}
        style={{ backgroundColor: props.data.color }}
      />{" "}
      {props.data.label}
    </span>
  </components.SingleValue>
);
