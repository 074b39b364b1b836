/*
 * Draws a table's head section, joining the kit's class for the given style rule with the caller's
 * own class name.
 */
import { cx } from "@emotion/css";
import type { ReactNode } from "react";
import { kitStyleSheet, type StyleRule } from "@/components/ro-ru/styles/kitStyleSheet";

interface HeaderProps {
  children?: ReactNode;
  className?: string;
  style?: StyleRule;
}

export const Header = ({ children, className, style }: HeaderProps) => (
  <thead className={cx(kitStyleSheet.css(style), className)}>{children}</thead>
);
