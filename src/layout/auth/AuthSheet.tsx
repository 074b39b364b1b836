import type { ReactNode } from "react";
import { Fullscreen } from "@/components/ro-ru/fullscreen";
import { Col, Row } from "@/components/ro-ru/grid";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { styles } from "./authStyles";

interface AuthSheetProps {
  /** What stands in the form's column. */
  children: ReactNode;
  /** Further columns. */
  side?: ReactNode;
}

/** Covers the window, and the app's menus with it. */
export const AuthSheet = ({ children, side }: AuthSheetProps) => {
  const { css } = kitStyleSheet;
  return (
    // The row scrolls by itself.
    <Fullscreen style={{ overflow: "hidden" }}>
      <Row className={css(styles.fullscreen)}>
        <Col md={4} className={css(styles.authContainer)}>
          {children}
        </Col>
        {side}
      </Row>
    </Fullscreen>
  );
};
