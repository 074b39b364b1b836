export { BASIC_FIELD } from "./fragments/BasicField";
export { FieldDetailFragment } from "./fragments/FieldDetail";
export { FIELD_WITH_ATTACHMENTS } from "./fragments/FieldWithAttachments";
export { useBasicField } from "./hooks/useBasicField";
export { useFieldAccess } from "./hooks/useFieldAccess";
export { useFieldAttachments } from "./hooks/useFieldAttachments";
export { useFieldData } from "./hooks/useFieldData";
export { useFieldMutations } from "./hooks/useFieldMutations";
export { useFieldStats } from "./hooks/useFieldStats";
export { UNGROUPED, useGroupedFields } from "./hooks/useGroupedFields";
export {
  type FieldOptionGroup,
  withGroupedFieldsOptions,
} from "./hooks/withGroupedFieldsOptions";
export { getFormatedAttachments } from "./lib/getFormatedAttachments";
export { type AttachmentChange, getUpdatedAttachmentsData } from "./lib/getUpdatedAttachmentsData";
export { CREATE_FIELD } from "./mutations/createField";
export { DELETE_FIELDS } from "./mutations/deleteFields";
export { UPDATE_FIELD } from "./mutations/updateField";
export { UPDATE_FIELD_ATTACHMENTS } from "./mutations/updateFieldWithAttachment";
export { getBasicField } from "./queries/getBasicField";
export { getBasicFieldsData } from "./queries/getBasicFieldsData";
export { GET_FIELD } from "./queries/getField";
export { getFieldAttachments } from "./queries/getFieldAttachments";
