/*
 * Wraps the contents of a pane in one of two looks: indented beside a line, or flush with the page
 * and with space above.
 */
import type { ReactNode } from "react";
import { Borders, Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { phone } from "@/components/ro-ru/styles/mediaQueries";

/**
 * Used both as the phone and print rules of the indented look and as the base of the flush one.
 * Inside the component, the boolean property of the same name hides it.
 */
const noIndent = { borderLeft: "none", marginLeft: 0, paddingLeft: 0 };

const styles = kitStyleSheet.create({
  defaultContainer: {
    borderLeft: Borders.regular,
    marginLeft: Spacing.regular,
    paddingLeft: Spacing.regular,
    [phone]: noIndent,
    "@media print": noIndent,
  },
  unIndentedContainer: { ...noIndent, paddingTop: Spacing.regular },
});

type PaneContentsProps = { children?: ReactNode; noIndent?: boolean };

/** The contents of a pane, indented beside a rule. */
export const PaneContents = ({ children, noIndent = false }: PaneContentsProps) => (
  <div
    className={kitStyleSheet.css(noIndent ? styles.unIndentedContainer : styles.defaultContainer)}
  >
    {children}
  </div>
);
