export { askToDiscard } from "./askToDiscard";
export { FormButtons } from "./FormButtons";
export { FormModal } from "./FormModal";
export { RecordForm } from "./RecordForm";
export { DayRow, NotesRow, NumberRow, TextRow, TickRow } from "./rows";
export { useDraftGuard } from "./useDraftGuard";
export { useRecordForm } from "./useRecordForm";
export { type SchemaForm, useSchemaForm } from "./useSchemaForm";
