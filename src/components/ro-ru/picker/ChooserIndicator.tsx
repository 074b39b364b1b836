/*
 * Draws the library's own drop-down arrow, or nothing when the select was given `hideIndicator`.
 */
import { components, type DropdownIndicatorProps, type GroupBase } from "react-select";

export const ChooserIndicator = <Option, IsMulti extends boolean, Group extends GroupBase<Option>>(
  props: DropdownIndicatorProps<Option, IsMulti, Group>,
) => (props.selectProps.hideIndicator ? null : <components.DropdownIndicator {...props} />);
