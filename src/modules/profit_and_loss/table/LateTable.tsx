import type { ReactNode } from "react";
import { useHasBeenInView } from "@/hooks/useHasBeenInView";
import { usePrinting } from "@/hooks/usePrinting";

interface LateTableProps {
  /** How many rows the table has. */
  rows: number;
  children: ReactNode;
}

/** Shorter tables are drawn at once. */
const LONG = 100;
const ROW_HEIGHT = 45;

/** Draws a long table when it comes near the window: several at once would block the page. */
export const LateTable = ({ children, rows }: LateTableProps) => {
  const [watch, isSeen] = useHasBeenInView("600px", rows <= LONG);
  const isPrinting = usePrinting();
  return isSeen || isPrinting ? (
    children
  ) : (
    <div ref={watch} style={{ height: rows * ROW_HEIGHT }} />
  );
};
