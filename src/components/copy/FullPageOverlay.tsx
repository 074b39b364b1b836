/*
 * Lays its children over the full screen and puts a Close button above them when a cancel handler
 * is given. The remaining props go to the element that wraps both.
 */
import type { ReactNode } from "react";
import { BaseElement, type BaseElementProps } from "@/components/ra-di";
import { Button } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { Fullscreen } from "@/components/ro-ru/fullscreen";
import { Col, Row } from "@/components/ro-ru/grid";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface FullPageOverlayProps extends BaseElementProps {
  children: ReactNode;
  /**
   * Without a handler no Close button is rendered, so the content has to offer its own way out.
   */
  onCancel?: () => void;
}

const styles = kitStyleSheet.create({
  cancelButton: { margin: `${Spacing.xsmall} 0 ${Spacing.regular}` },
});

/**
 * Needs its handler, which is why FullPageOverlay checks for one before it renders the row.
 */
const CloseRow = ({ onCancel }: { onCancel: () => void }) => (
  <Row reverse>
    <Col xs={true} style={{ flex: "none" }}>
      <Button
        color="primary"
        icon="close"
        link
        className={kitStyleSheet.css(styles.cancelButton)}
        onClick={onCancel}
      >
        Close
      </Button>
    </Col>
  </Row>
);

/** The frame of a page that lies over the whole window, such as an enrolment. */
export const FullPageOverlay = ({ children, onCancel, ...rest }: FullPageOverlayProps) => (
  <Fullscreen>
    <BaseElement {...rest}>
      {onCancel && <CloseRow onCancel={onCancel} />}
      {children}
    </BaseElement>
  </Fullscreen>
);
