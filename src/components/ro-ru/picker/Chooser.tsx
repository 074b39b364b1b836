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
import { useFormGroupContext } from "@/components/ro-ru/form";
import { ChooserIndicator } from "./ChooserIndicator";
import { ChooserInput } from "./ChooserInput";
import { chooserStyles, withErrorFrame } from "./chooserStyles";
import { GrowingMenuList } from "./GrowingMenuList";
import { MenuAboveKeyboard } from "./MenuAboveKeyboard";

declare module "react-select/base" {
  interface Props<Option, IsMulti extends boolean, Group extends GroupBase<Option>> {
    /** Draws the frame of a wrong value. Unless given, the row of the form says so. */
    hasError?: boolean;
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

/** The kit's look and parts, below those that the screen gives, and the error of the row around it. */
export const useKitProps = <Option, IsMulti extends boolean, Group extends GroupBase<Option>>({
  components: ownComponents,
  styles,
  ...props
}: Props<Option, IsMulti, Group>): Props<Option, IsMulti, Group> => {
  const row = useFormGroupContext();
  const hasError = props.hasError ?? row.hasError;
  return {
    "aria-errormessage": hasError ? row.errorId : undefined,
    "aria-invalid": hasError || undefined,
    // Who chooses by key goes on from here, on a touch screen too. The menu sees to the phone's keyboard.
    blurInputOnSelect: false,
    menuPlacement: "auto",
    theme: kitTheme,
    ...props,
    hasError,
    // What is chosen can't be named before its options are there, and must not seem to be missing.
    ...(props.isLoading && { placeholder: "Loading..." }),
    components: {
      DropdownIndicator: ChooserIndicator,
      Input: ChooserInput,
      Menu: MenuAboveKeyboard,
      MenuList: GrowingMenuList,
      // It would part the value from nothing.
      ...(props.hideIndicator && { IndicatorSeparator: null }),
      ...ownComponents,
    },
    styles: {
      ...chooserStyles,
      ...styles,
      control: withErrorFrame(styles?.control ?? chooserStyles.control),
    },
  };
};

/** A searchable select in the kit's look. All properties of the select facility work. */
export const Chooser = <
  Option,
  IsMulti extends boolean = false,
  Group extends GroupBase<Option> = GroupBase<Option>,
>(
  props: Props<Option, IsMulti, Group> & RefAttributes<SelectInstance<Option, IsMulti, Group>>,
) => <Select {...useKitProps(props)} />;

export { components };
