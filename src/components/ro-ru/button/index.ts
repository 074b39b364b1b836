export { BulkActions } from "./BulkActions";
export { Button, type ButtonProps } from "./Button";
export { CancelButton } from "./CancelButton";
export { ClearAllButton } from "./ClearAllButton";
export { DropdownButton } from "./DropdownButton";
export { FilterButton } from "./FilterButton";
export { GroupedButtons } from "./GroupedButtons";
export { LeftButton } from "./LeftButton";
export {
  type OptionShape,
  PopoverButton,
  popoverButtonStyles,
} from "./PopoverButton";
export { SortButton } from "./SortButton";
