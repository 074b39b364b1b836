export { Modal, type SafeClose } from "./Modal";
export { ModalWindow, type ModalWindowProps } from "./ModalWindow";
