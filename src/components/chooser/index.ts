export { CheckedOption, checkedOptionStyle } from "./CheckedOption";
export { chooserStyles } from "./chooserStyles";
export { type FilterOption, FilterSelect } from "./FilterSelect";
export { getRetryProps } from "./getRetryProps";
export { MenuListFooter } from "./MenuListFooter";
export { getValueProps, ValueChooser, type ValueFieldProps } from "./ValueChooser";
