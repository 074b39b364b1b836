export { Toast, type ToastStatus } from "./Toast";
export { ToastHost } from "./ToastHost";
