export { getDialogElement } from "./getDialogElement";
export { keepFocusInside } from "./keepFocusInside";
