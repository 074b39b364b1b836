export { FieldChooser } from "./FieldChooser";
export { FieldRow } from "./FieldRow";
