import type { ReactNode } from "react";
import { IconContainer } from "@/components/ro-ru/icon";
import { Tooltip, type TooltipProps } from "@/components/ro-ru/popover";

interface HelpTipProps extends Pick<TooltipProps, "placement"> {
  message: ReactNode;
  className?: string;
}

/** A small question mark with its answer in a tooltip. */
export const HelpTip = ({ message, placement, className }: HelpTipProps) => (
  <Tooltip message={message} placement={placement}>
    <IconContainer
      aria-label="Help"
      className={className}
      icon="help"
      role="img"
      size="regular"
      tabIndex={0}
    />
  </Tooltip>
);
