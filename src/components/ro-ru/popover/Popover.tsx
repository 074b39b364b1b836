/*
 * Wraps a trigger in a span and, while it is open, draws a panel with the content next to it. The
 * open state comes from `usePopoverState`, and the span's extra attributes from `useTriggerRole`.
 * The panel receives the span's ref and id, which tie the two together.
 */
import { cx } from "@emotion/css";
import {
  type ComponentPropsWithoutRef,
  type MouseEvent,
  type ReactNode,
  useId,
  useRef,
} from "react";
import { keepEvent } from "@/components/ro-ru/clickable";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { PopoverPanel } from "./PopoverPanel";
import type { Placement } from "./placeBeside";
import { usePopoverState } from "./usePopoverState";
import { useTriggerRole } from "./useTriggerRole";

/**
 * The span's own `content` attribute is a string, so it makes way for a node. `onClick` is left
 * out because the click belongs to opening the panel.
 */
export interface PopoverProps
  extends Omit<ComponentPropsWithoutRef<"span">, "content" | "onClick" | "children"> {
  /** The trigger. */
  children?: ReactNode;
  content: ReactNode;
  placement?: Placement;
  /** Clicks inside the panel leave it open. */
  persist?: boolean;
  onClose?: () => void;
  /** The trigger, when there are no children. */
  target?: ReactNode;
}

const styles = kitStyleSheet.create({ trigger: { cursor: "pointer", display: "inline-block" } });

/** A trigger whose click opens a floating panel beside it. */
export const Popover = ({
  children,
  content,
  placement = "bottom-end",
  persist,
  onClose,
  target,
  className,
  id: ownId,
  ...rest
}: PopoverProps) => {
  const generatedId = useId();
  // The span and the panel's `labelId` must share one id, whether the caller gave it or not.
  const id = ownId ?? generatedId;
  const { isShown, open, close } = usePopoverState({ persist, onClose });
  const trigger = useRef<HTMLSpanElement>(null);
  const role = useTriggerRole(trigger);

  const handleClick = (event: MouseEvent<HTMLElement>) => {
    // Comes before the check, so it applies to a click on a disabled control too.
    keepEvent(event);
    // A disabled control lets the pointer through to the wrapper.
    if (!event.currentTarget.querySelector(":disabled")) open(event);
  };

  // Spread before `rest`, so a caller's attributes win over those of the role. The ref, the id and
  // the joined class come after it and can't be replaced.
  const behaviour = { ...role, onClick: handleClick };
  return (
    <>
      <span
        {...behaviour}
        {...rest}
        ref={trigger}
        id={id}
        className={cx(kitStyleSheet.css(styles.trigger), className)}
      >
        {children ?? target}
      </span>
      {isShown && (
        <PopoverPanel trigger={trigger} labelId={id} placement={placement} onEscape={close}>
          {content}
        </PopoverPanel>
      )}
    </>
  );
};
