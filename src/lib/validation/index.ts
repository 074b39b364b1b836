export { provideEnumerations } from "./enumerations";
export { isValidDate } from "./isValidDate";
export { nanTransform } from "./nanTransform";
export { isDollarAmount } from "./rules/currency";
export { utils } from "./utils";
