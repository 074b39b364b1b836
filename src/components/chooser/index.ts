export { CheckedOption, checkedOptionStyle } from "./CheckedOption";
export { chooserStyles } from "./chooserStyles";
export { getRetryProps } from "./getRetryProps";
export { MenuListFooter } from "./MenuListFooter";
