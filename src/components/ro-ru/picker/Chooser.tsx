import type { RefAttributes } from "react";
import Select, {
  components,
  type GroupBase,
  type Props,
  type SelectInstance,
  type Theme,
} from "react-select";
import type {} from "react-select/base";
import { UIColors } from "@/components/ro-ru/colors";
import { ChooserIndicator } from "./ChooserIndicator";
import { chooserStyles } from "./chooserStyles";
import { GrowingMenuList } from "./GrowingMenuList";
import { MenuAboveKeyboard } from "./MenuAboveKeyboard";

declare module "react-select/base" {
  interface Props<Option, IsMulti extends boolean, Group extends GroupBase<Option>> {
    /** Hides the drop-down arrow. */
    hideIndicator?: boolean;
  }
}

const kitTheme = (theme: Theme): Theme => ({
  ...theme,
  colors: { ...theme.colors, primary: UIColors.primary },
  // As high as the kit's other controls.
  spacing: { ...theme.spacing, controlHeight: 40 },
});

/** The kit's look and parts, below those that the screen gives. */
export const getKitProps = <Option, IsMulti extends boolean, Group extends GroupBase<Option>>({
  components: ownComponents,
  styles,
  ...props
}: Props<Option, IsMulti, Group>): Props<Option, IsMulti, Group> => ({
  menuPlacement: "auto",
  theme: kitTheme,
  ...props,
  // What is chosen can't be named before its options are there, and must not seem to be missing.
  ...(props.isLoading && { placeholder: "Loading..." }),
  components: {
    DropdownIndicator: ChooserIndicator,
    Menu: MenuAboveKeyboard,
    MenuList: GrowingMenuList,
    // It would part the value from nothing.
    ...(props.hideIndicator && { IndicatorSeparator: null }),
    ...ownComponents,
  },
  styles: { ...chooserStyles, ...styles },
});

/** A searchable select in the kit's look. All properties of the select facility work. */
export const Chooser = <
  Option,
  IsMulti extends boolean = false,
  Group extends GroupBase<Option> = GroupBase<Option>,
>(
  props: Props<Option, IsMulti, Group> & RefAttributes<SelectInstance<Option, IsMulti, Group>>,
) => <Select {...getKitProps(props)} />;

export { components };
