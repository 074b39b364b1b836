export { elementsReachedByTab, type Focusable, focusedElement } from "./focusable";
export { getDialogElement } from "./getDialogElement";
export { keepClicksInside } from "./keepClicksInside";
export { keepFocusNear } from "./keepFocusNear";
export { keepInputInside } from "./keepInputInside";
export { keepPressesSteady } from "./keepPressesSteady";
