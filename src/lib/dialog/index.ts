export { elementsReachedByTab, focusedElement } from "./focusable";
export { getDialogElement } from "./getDialogElement";
export { keepFocusInside } from "./keepFocusInside";
export { keepFocusNear } from "./keepFocusNear";
