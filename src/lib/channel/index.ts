export { EventChannel } from "./EventChannel";
export { notify } from "./notify";
export { useEventChannel } from "./useEventChannel";
