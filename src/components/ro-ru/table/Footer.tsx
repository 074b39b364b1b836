import { cx } from "@emotion/css";
import type { ReactNode } from "react";
import { kitStyleSheet, type StyleRule } from "@/components/ro-ru/styles/kitStyleSheet";

interface FooterProps {
  children?: ReactNode;
  className?: string;
  style?: StyleRule;
}

// Or the totals would stand below the rows of each sheet, as if they were theirs.
const { footer } = kitStyleSheet.create({
  footer: { "@media print": { display: "table-row-group" } },
});

export const Footer = ({ children, className, style }: FooterProps) => (
  <tfoot className={cx(kitStyleSheet.css(footer, style), className)}>{children}</tfoot>
);
