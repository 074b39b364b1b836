import type { ReactNode } from "react";
import { Spacing } from "@/components/ro-ru/constants";
import { Col } from "@/components/ro-ru/grid";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const { main } = kitStyleSheet.create({
  main: {
    "@media (max-width: 57.142em)": {
      border: "none",
      // Below a side column.
      ":not(:first-child)": { paddingTop: Spacing.large },
    },
    "@media print": { flexBasis: "100%", width: "100%", maxWidth: "100%" },
  },
});

type ContentMainProps = { children?: ReactNode; fullWidth?: boolean };

/** The main column of a page, beside a `ContentSidebar` unless it takes the full width. */
export const ContentMain = ({ children, fullWidth = false }: ContentMainProps) => (
  <Col xs={12} md={fullWidth ? 12 : 9} className={kitStyleSheet.css(main)}>
    {children}
  </Col>
);
