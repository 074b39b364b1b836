export { FieldChooser } from "./FieldChooser";
