import type { KeyboardEvent } from "react";
import { elementsReachedByTab, focusedElement } from "@/lib/dialog";

const getNext = (key: string, current: number, count: number): number | undefined => {
  if (key === "Home") return 0;
  if (key === "End") return count - 1;
  if (key === "ArrowDown") return (current + 1) % count;
  if (key === "ArrowUp") return (Math.max(current, 0) - 1 + count) % count;
  return undefined;
};

/** Moves the focus through a menu's rows, where the keys would scroll the page. */
export const moveByArrows = (event: KeyboardEvent, menu: Element | null): void => {
  const focused = focusedElement();
  // There the keys have a meaning of their own.
  if (!menu || focused.matches("input, select, textarea, [contenteditable]")) return;
  const rows = elementsReachedByTab(menu);
  const next = rows[getNext(event.key, rows.indexOf(focused), rows.length) ?? -1];
  if (!next) return;
  event.preventDefault();
  next.focus();
};
