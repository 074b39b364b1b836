export { ToastHost } from "./ToastHost";
