export { AddEditUserModal, type PersonValues } from "./AddEditUserModal";
