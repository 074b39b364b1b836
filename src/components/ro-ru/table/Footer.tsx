import { cx } from "@emotion/css";
import type { ReactNode } from "react";
import { kitStyleSheet, type StyleRule } from "@/components/ro-ru/styles/kitStyleSheet";

interface FooterProps {
  children?: ReactNode;
  className?: string;
  style?: StyleRule;
}

export const Footer = ({ children, className, style }: FooterProps) => (
  <tfoot className={cx(kitStyleSheet.css(style), className)}>{children}</tfoot>
);
