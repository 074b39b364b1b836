export { provideEnumerations } from "./enumerations";
export { isEmail } from "./isEmail";
export { isValidDate } from "./isValidDate";
export { nanTransform } from "./nanTransform";
export { isDollarAmount } from "./rules/currency";
export { utils } from "./utils";
export { validateSchema } from "./validateSchema";
