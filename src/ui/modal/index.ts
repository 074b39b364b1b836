export { Modal, type SafeClose } from "./Modal";
export type { ModalWindowProps } from "./ModalWindow";
