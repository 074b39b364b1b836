/*
 * Styles the options by whether the commodity is in use, on top of the select's own styles.
 */
import type { CSSObjectWithLabel } from "react-select";

interface OptionState {
  data: { id: number | string; isUsed?: boolean };
  isDisabled: boolean;
  isFocused: boolean;
  isSelected: boolean;
}

/** Greys the commodities that the farm doesn't use. */
export const optionStyles = {
  option: (base: CSSObjectWithLabel, option: OptionState): CSSObjectWithLabel => {
    // Only an explicit false greys, so entries without the flag, like the add entry, keep the
    // normal look.
    if (option.data.isUsed !== false || option.isSelected) {
      return { ...base, borderTop: "2px solid #eef0f2" };
    }
    return {
      ...base,
      backgroundColor: option.isFocused ? "#ddd" : "#f0f0f0",
      borderTop: "2px solid #ddd",
      color: option.isDisabled ? base.color : "inherit",
    };
  },
};
