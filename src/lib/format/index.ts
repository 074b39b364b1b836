export { dollarFormat } from "./dollarFormat";
export { naturalSort } from "./naturalSort";
