import { cx } from "@emotion/css";
import type { ReactNode } from "react";
import { Borders, Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const styles = kitStyleSheet.create({
  footer: {
    backgroundColor: "transparent",
    borderTop: Borders.regular,
    // Covers the line above.
    marginTop: "-1px",
    padding: Spacing.xxlarge,
  },
});

/** The last block of a card. */
export const CardFooter = ({
  className,
  children,
}: {
  className?: string;
  children?: ReactNode;
}) => (
  <div className={cx("card-bottom bottom", kitStyleSheet.css(styles.footer), className)}>
    {children}
  </div>
);
