export { EventChannel } from "./EventChannel";
export { followWarnings } from "./followWarnings";
export { notify } from "./notify";
export { useEventChannel } from "./useEventChannel";
