export { Chooser, components } from "./Chooser";
export { chooserStyles } from "./chooserStyles";
export { Search } from "./Search";
export { SegmentedControl } from "./SegmentedControl";
export { YearPicker } from "./YearPicker";
export { ZipCodeInput } from "./ZipCodeInput";
