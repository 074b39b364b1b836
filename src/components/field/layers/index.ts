export { FieldMapLayers } from "./FieldMapLayers";
