/*
 * Shows the program's logo and, if there are children, an "add" icon and the children beside it.
 */
import type { ReactNode } from "react";
import { Spacing } from "@/components/ro-ru/constants";
import { IconContainer, Logo } from "@/components/ro-ru/icon";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

/**
 * Used for the outer and the inner row. The icon and the partner's logo thus move to the next line
 * together when space is short.
 */
const styles = kitStyleSheet.create({
  row: { alignItems: "center", display: "flex", flexWrap: "wrap", gap: Spacing.small },
});

/** The program's own logo, and that of the partner. */
export const ProgrammeLogos = ({ children }: { children?: ReactNode }) => (
  <div className={kitStyleSheet.css(styles.row)}>
    <Logo size="sm" />
    {children && (
      <div className={kitStyleSheet.css(styles.row)}>
        <IconContainer icon="add" />
        {children}
      </div>
    )}
  </div>
);
