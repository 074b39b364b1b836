/*
 * Draws a popover's content through a portal, inside the element that getDialogElement names, so
 * the surroundings of the trigger neither clip nor place it. The outer div is what placeBeside
 * moves, and its `data-side` decides both the margin here and the look of the arrow. React writes
 * that attribute from the asked placement; placeBeside overwrites it with the side in use, which
 * later renders leave alone until the asked side changes.
 */
import { type KeyboardEvent, type ReactNode, type RefObject, useEffect, useRef } from "react";
import { createPortal } from "react-dom";
import { withOwnClicks } from "@/components/ro-ru/clickable";
import { Mixins } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { getDialogElement, keepInputInside } from "@/lib/dialog";
import { moveByArrows } from "./moveByArrows";
import { PopoverArrow } from "./PopoverArrow";
import { type Placement, placeBeside, sideOf } from "./placeBeside";
import { ARROW_SIZE, popoverStyles } from "./popoverStyles";

interface PopoverPanelProps {
  trigger: RefObject<Element | null>;
  /** The id of the element that names the panel. */
  labelId: string;
  placement: Placement;
  onEscape: () => void;
  children: ReactNode;
}

/**
 * The margin faces the trigger: a panel on "top" gets it below. It lies within the outer div's
 * box, so placeBeside leaves room for the arrow without a `gap`.
 */
const arrowSpace = Mixins.toRem(ARROW_SIZE);

const styles = kitStyleSheet.create({
  place: { left: 0, position: "absolute", top: 0, width: "max-content", zIndex: 5000 },
  panel: {
    '[data-side="top"] > &': { marginBottom: arrowSpace },
    '[data-side="bottom"] > &': { marginTop: arrowSpace },
    '[data-side="left"] > &': { marginRight: arrowSpace },
    '[data-side="right"] > &': { marginLeft: arrowSpace },
  },
});

/** The floating part of a popover, above the page and beside its trigger. */
export const PopoverPanel = ({
  trigger,
  labelId,
  placement,
  onEscape,
  children,
}: PopoverPanelProps) => {
  const place = useRef<HTMLDivElement>(null);
  const panel = useRef<HTMLDivElement>(null);
  const arrow = useRef<HTMLDivElement>(null);
  // Wraps the children but not the arrow, which would be clipped once placeBeside makes this box
  // scroll.
  const scroller = useRef<HTMLDivElement>(null);

  // Refs are filled before effects run. The function returned by placeBeside ends its updates on
  // unmount, or before another placement starts new ones.
  useEffect(() => {
    if (!trigger.current || !place.current) return;
    return placeBeside(trigger.current, place.current, {
      placement,
      arrowElement: arrow.current,
      scroller: scroller.current,
    });
  }, [trigger, placement]);

  useEffect(() => (panel.current ? keepInputInside(panel.current) : undefined), []);

  const closeOnEscape = (event: KeyboardEvent) => {
    if (event.key !== "Escape") return;
    // A dialog below stays open.
    event.stopPropagation();
    // Nothing is hidden here: the panel stays until its parent stops rendering it.
    onEscape();
  };

  return createPortal(
    <div ref={place} className={kitStyleSheet.css(styles.place)} data-side={sideOf(placement)}>
      <div
        ref={panel}
        className={kitStyleSheet.css(popoverStyles.popover, styles.panel)}
        {...withOwnClicks}
        onKeyDown={(event) => moveByArrows(event, panel.current)}
        onKeyUp={closeOnEscape}
        role="dialog"
        aria-labelledby={labelId}
        tabIndex={-1}
      >
        <div ref={scroller} id="popover-content">
          {children}
        </div>
        <PopoverArrow ref={arrow} />
      </div>
    </div>,
    getDialogElement(),
  );
};
