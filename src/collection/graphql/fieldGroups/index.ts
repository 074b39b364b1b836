export { FieldGroup } from "./fragments/FieldGroup";
export { useFieldGroups } from "./hooks/useFieldGroups";
export { createFieldGroup } from "./mutations/createFieldGroup";
export { deleteFieldGroup } from "./mutations/deleteFieldGroup";
export { updateFieldGroup } from "./mutations/updateFieldGroup";
export { getFieldGroups } from "./queries/getFieldGroups";
