export { dollarFormat } from "./dollarFormat";
export { getNaturalKeys } from "./getNaturalKeys";
export { naturalSort } from "./naturalSort";
