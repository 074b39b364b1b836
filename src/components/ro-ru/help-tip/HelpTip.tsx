import type { ReactNode } from "react";
import { IconContainer } from "@/components/ro-ru/icon";
import { Tooltip, type TooltipProps } from "@/components/ro-ru/popover";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface HelpTipProps extends Pick<TooltipProps, "placement"> {
  message: ReactNode;
}

const styles = kitStyleSheet.create({
  icon: {
    display: "block",
    // A thumb needs more room than the mark has, but the control below keeps its own.
    "@media (pointer: coarse)": {
      position: "relative",
      ":after": { content: '""', inset: "-0.875rem -0.875rem -0.5rem", position: "absolute" },
    },
  },
});

/** A small question mark with its answer in a tooltip. */
export const HelpTip = ({ message, placement }: HelpTipProps) => (
  <Tooltip message={message} placement={placement}>
    <IconContainer
      aria-label={typeof message === "string" ? `Help: ${message}` : "Help"}
      className={kitStyleSheet.css(styles.icon)}
      icon="help"
      role="img"
      size="regular"
      tabIndex={0}
    />
  </Tooltip>
);
