export { EventChannel } from "./EventChannel";
export { useEventChannel } from "./useEventChannel";
