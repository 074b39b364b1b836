export { BigStats } from "./BigStats";
export { BinEditor } from "./BinEditor";
export { BinIcon } from "./BinIcon";
