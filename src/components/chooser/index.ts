export { chooserStyles } from "./chooserStyles";
export { MenuListFooter } from "./MenuListFooter";
