export { AddMap } from "./AddMap";
export type { FieldDraft } from "./FieldDraft";
