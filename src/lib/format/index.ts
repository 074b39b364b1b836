export { dollarFormat } from "./dollarFormat";
export { formatAmount } from "./formatAmount";
export { formatCurrency } from "./formatCurrency";
export { formatDay } from "./formatDay";
export { formatWhole } from "./formatWhole";
export { getNaturalKeys } from "./getNaturalKeys";
export { naturalSort } from "./naturalSort";
