export { useBasicField } from "./hooks/useBasicField";
export { useFieldAccess } from "./hooks/useFieldAccess";
export { useFieldAttachments } from "./hooks/useFieldAttachments";
export { useFieldData } from "./hooks/useFieldData";
export { useFieldOptions } from "./hooks/useFieldOptions";
export { useFieldStats } from "./hooks/useFieldStats";
export { useGroupedFields } from "./hooks/useGroupedFields";
export {
  deleteField,
  fieldDetailRequests,
  fieldRequests,
  useFieldMutations,
} from "./lib/fieldRequests";
export { getFormatedAttachments } from "./lib/getFormatedAttachments";
export { type AttachmentChange, getUpdatedAttachmentsData } from "./lib/getUpdatedAttachmentsData";
export { getBasicFieldsData } from "./queries/getBasicFieldsData";
export { GET_FIELD } from "./queries/getField";
export { getFieldCropChooserData } from "./queries/getFieldCropChooserData";
export { getFieldStats } from "./queries/getFieldStats";
