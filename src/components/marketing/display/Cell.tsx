/*
 * Lays out one flex child that grows into the free width of its row and passes a click handler
 * through `clickable`. When both alignment flags are set, `right` is listed after `center`, and
 * the caller's `className` goes to `cx` last.
 */
import { cx } from "@emotion/css";
import type { MouseEvent, ReactNode } from "react";
import { clickable } from "@/components/ro-ru/clickable";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface CellProps {
  children: ReactNode;
  className?: string;
  onClick?: (event: MouseEvent<HTMLDivElement>) => void;
  center?: boolean;
  right?: boolean;
}

const styles = kitStyleSheet.create({
  cell: { flexGrow: 1 },
  center: { textAlign: "center" },
  right: { textAlign: "right" },
});

/** A part of a `CellRow`, with its text at the left unless told otherwise. */
export const Cell = ({ center, children, className, onClick, right }: CellProps) => (
  <div
    {...clickable(onClick)}
    className={cx(
      kitStyleSheet.css(styles.cell, center && styles.center, right && styles.right),
      className,
    )}
  >
    {children}
  </div>
);
