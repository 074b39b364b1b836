export { moveByArrows } from "./moveByArrows";
export { Popover } from "./Popover";
export { type Placement, placeBeside } from "./placeBeside";
export { popoverStyles } from "./popoverStyles";
export { Tooltip, type TooltipProps } from "./Tooltip";
export { useClosingClick } from "./useClosingClick";
export { focusTrigger, useTriggerRole } from "./useTriggerRole";
