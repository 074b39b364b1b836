export { useFieldGroups } from "./hooks/useFieldGroups";
export { getFieldGroups } from "./queries/getFieldGroups";
