import { cx } from "@emotion/css";
import type { MouseEvent, ReactNode } from "react";

export interface TabProps {
  children?: ReactNode;
  className?: string;
  active?: boolean;
  onClick?: (event: MouseEvent) => void;
  size?: string;
  disabled?: boolean;
  /** What the bar reports when this tab is clicked. */
  value?: string | number;
}

/** One tab of a bar. */
export const Tab = ({ children, className, active, onClick, size, disabled }: TabProps) => (
  <button
    type="button"
    role="tab"
    aria-selected={Boolean(active)}
    className={cx("tab", { active, disabled }, size, className)}
    disabled={disabled}
    onClick={onClick}
  >
    {children}
  </button>
);
