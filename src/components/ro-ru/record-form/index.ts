export { askToDiscard } from "./askToDiscard";
export { FormModal } from "./FormModal";
export { RecordForm } from "./RecordForm";
export { useRecordForm } from "./useRecordForm";
export { type SchemaForm, useSchemaForm } from "./useSchemaForm";
