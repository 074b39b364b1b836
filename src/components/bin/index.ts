export { BinEditor } from "./BinEditor";
