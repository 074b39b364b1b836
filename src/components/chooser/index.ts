export { CheckedOption, checkedOptionStyle } from "./CheckedOption";
export { chooserStyles } from "./chooserStyles";
export { MenuListFooter } from "./MenuListFooter";
