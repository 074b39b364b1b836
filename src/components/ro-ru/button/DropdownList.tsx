/*
 * Renders the options' container and positions it against the trigger. The parent component owns
 * both refs and mounts the list only while it is open, so mounting is what starts the placement.
 * The effect runs after the elements exist but before the browser paints, which keeps the list
 * from showing at its starting corner first.
 */
import { type ReactNode, type RefObject, useLayoutEffect } from "react";
import { Borders, Spacing } from "@/components/ro-ru/constants";
import { type Placement, placeBeside, popoverStyles } from "@/components/ro-ru/popover";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface DropdownListProps {
  /** The list stands beside this element and is at least as wide as its parent. */
  anchor: RefObject<HTMLElement | null>;
  placement: Placement;
  children: ReactNode;
  /**
   * Filled here but owned by the parent, which also needs the element for arrow keys and outside
   * clicks.
   */
  ref: RefObject<HTMLDivElement | null>;
}

export const dropdownRow = kitStyleSheet.create({
  row: {
    background: "none",
    border: "none",
    borderTop: Borders.regular,
    cursor: "pointer",
    display: "block",
    padding: `${Spacing.xsmall} 0`,
    textAlign: "left",
    width: "100%",
    ":first-child": { borderTop: "none", paddingTop: 0 },
    ":last-child": { paddingBottom: 0 },
    // A finger may press anywhere between the list's edges.
    "@media (pointer: coarse)": {
      position: "relative",
      ":after": { content: '""', inset: `0 -${Spacing.regular}`, position: "absolute" },
      ":first-child:after": { top: `-${Spacing.regular}` },
      ":last-child:after": { bottom: `-${Spacing.regular}` },
    },
  },
});

/**
 * The corner is just a starting point for placeBeside. The fixed position has to match the
 * strategy passed there.
 */
const styles = kitStyleSheet.create({
  list: { left: 0, position: "fixed", top: 0, width: "max-content" },
});

/** The open list of a split button. */
export const DropdownList = ({ anchor, placement, children, ref: list }: DropdownListProps) => {
  useLayoutEffect(() => {
    if (!anchor.current || !list.current) return;
    // The anchor's parent spans both halves of the button: at 180 pixels wide it gives a minimum
    // of 180px, and longer options can still widen the list. It is set before placing, as the
    // width affects where the list fits.
    list.current.style.minWidth = `${anchor.current.parentElement?.offsetWidth ?? 0}px`;
    return placeBeside(anchor.current, list.current, {
      placement,
      strategy: "fixed",
      gap: 2,
      scroller: list.current,
    });
  }, [anchor, list, placement]);

  return (
    <div ref={list} className={kitStyleSheet.css(popoverStyles.popover, styles.list)}>
      {children}
    </div>
  );
};
