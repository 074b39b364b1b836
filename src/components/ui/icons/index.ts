export { FilterIcon } from "./FilterIcon";
