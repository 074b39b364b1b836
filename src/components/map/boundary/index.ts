export { AddMap } from "./AddMap";
export { ControlButton } from "./ControlButton";
export type { FieldDraft } from "./FieldDraft";
