/*
 * Gives react-select its style functions: the menu and the multiple values take the kit's as they
 * are, while group headings and options extend the base they receive.
 */
import type { CSSObjectWithLabel } from "react-select";
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing } from "@/components/ro-ru/constants";
import { chooserStyles as kitStyles } from "@/components/ro-ru/picker";

type Base = CSSObjectWithLabel;

/** The look that the choosers of activities, machines and reports share, over the kit's own. */
export const chooserStyles = {
  groupHeading: (base: Base): Base => ({
    ...base,
    backgroundColor: UIColors.secondary,
    padding: Spacing.small,
  }),
  menu: kitStyles.menu,
  menuList: kitStyles.menuList,
  multiValue: kitStyles.multiValue,
  multiValueLabel: kitStyles.multiValueLabel,
  multiValueRemove: kitStyles.multiValueRemove,
  // Only the selected option departs from the base; a merely focused one looks as the base has it.
  option: (base: Base, { isSelected }: { isSelected: boolean }): Base => ({
    ...base,
    ...(isSelected && {
      backgroundColor: "#edf6ff",
      borderTop: "2px solid #eef0f2",
      color: "inherit",
    }),
  }),
};
