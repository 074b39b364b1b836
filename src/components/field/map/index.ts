export { BasicFieldMap } from "./BasicFieldMap";
