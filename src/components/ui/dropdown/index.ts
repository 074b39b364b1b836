export { FlatDropdown } from "./FlatDropdown";
export { TypeOption } from "./TypeOption";
