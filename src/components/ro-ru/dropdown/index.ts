export { DropDown } from "./DropDown";
export { DropdownMenu } from "./DropdownMenu";
