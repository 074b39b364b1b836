export { convert } from "./convert";
export { getUnitTypes } from "./unitTable";
