export { Chooser, components } from "./Chooser";
export { CreatableChooser } from "./CreatableChooser";
export { CropYearPicker } from "./CropYearPicker";
export { chooserStyles } from "./chooserStyles";
export { Search } from "./Search";
export { SegmentedControl } from "./SegmentedControl";
export { YearPicker } from "./YearPicker";
export { ZipCodeInput } from "./ZipCodeInput";
