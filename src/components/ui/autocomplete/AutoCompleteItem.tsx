import { cx } from "@emotion/css";
import type { ReactNode } from "react";

interface AutoCompleteItemProps {
  id: string;
  className?: string;
  isHighlighted: boolean;
  isSelected?: boolean;
  onChoose: () => void;
  children: ReactNode;
}

/** It takes the press, not the click: by then the input has lost the focus and closed the list. */
export const AutoCompleteItem = ({
  id,
  className,
  isHighlighted,
  isSelected = false,
  onChoose,
  children,
}: AutoCompleteItemProps) => (
  <div
    id={id}
    role="option"
    aria-selected={isSelected}
    tabIndex={-1}
    className={cx("result", className, { selected: isSelected, highlighted: isHighlighted })}
    onMouseDown={onChoose}
  >
    {children}
  </div>
);
