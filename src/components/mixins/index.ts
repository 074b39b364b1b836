export { Responsive, type ViewportSize } from "./Responsive";
export { useEvents } from "./useEvents";
