export { AddEditUserModal } from "./AddEditUserModal";
export type { PersonValues } from "./PersonForm";
