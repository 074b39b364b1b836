export { moveByArrows } from "./moveByArrows";
export { Popover, type PopoverProps } from "./Popover";
export { type Placement, placeBeside } from "./placeBeside";
export {
  ARROW_SIZE,
  BACKGROUND_COLOR,
  BORDER_COLOR,
  popoverStyles,
} from "./popoverStyles";
export { Tooltip, type TooltipProps } from "./Tooltip";
export { useClosingClick } from "./useClosingClick";
export { focusTrigger, useTriggerRole } from "./useTriggerRole";
