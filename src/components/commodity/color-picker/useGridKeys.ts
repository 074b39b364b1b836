import { type KeyboardEvent, useRef } from "react";
import type { FocusDirection, GroupBase, SelectInstance } from "react-select";

/** The select moves by "pages", of which each is one row of the grid. */
const directions: Partial<Record<string, FocusDirection>> = {
  ArrowDown: "pagedown",
  ArrowLeft: "up",
  ArrowRight: "down",
  ArrowUp: "pageup",
};

/** Lets the arrow keys move over a select's open menu as it looks: in rows of so many options. */
export const useGridKeys = <Option>(columns: number) => {
  const select = useRef<SelectInstance<Option, false, GroupBase<Option>>>(null);
  const onKeyDown = (event: KeyboardEvent) => {
    const direction = directions[event.key];
    if (!direction || !select.current?.props.menuIsOpen) return;
    event.preventDefault();
    select.current.focusOption(direction);
  };
  return { onKeyDown, pageSize: columns, ref: select };
};
