/*
 * Keeps one div mounted and fills it only while the handle is active. The div must be there
 * beforehand, because `enter` asks for fullscreen on the element behind this ref; the
 * `fullscreenchange` event then sets `active`, and the contents appear. Leaving by the button or
 * by the browser's own key ends in the same event, which unmounts the children, so state they hold
 * themselves is lost.
 */
import type { ReactNode } from "react";
import { Button } from "@/components/ro-ru/button";
import { UIColors } from "@/components/ro-ru/colors";
import { Mixins, Spacing } from "@/components/ro-ru/constants";
import { Col, Row } from "@/components/ro-ru/grid";
import { Logo } from "@/components/ro-ru/logo";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import type { FullscreenHandle } from "./useFullscreenHandle";

/**
 * The fragment adds no element, so `> div` meets both rows directly.
 */
const styles = kitStyleSheet.create({
  screen: {
    backgroundColor: UIColors.white,
    ":fullscreen": { overflow: "hidden auto" },
    "> div": { marginTop: Mixins.toRem(20) },
  },
  header: {
    display: "flex",
    alignItems: "center",
    justifyContent: "space-between",
    padding: `0 ${Spacing.regular}`,
  },
});

type FullscreenContainerProps = {
  /**
   * `element` is also what the handle compares with `document.fullscreenElement`, so two
   * containers must not share a handle.
   */
  handle: Pick<FullscreenHandle, "active" | "exit" | "element">;
  children: ReactNode;
};

/** Content that is drawn only while it fills the device's whole screen. */
export const FullscreenContainer = ({ handle, children }: FullscreenContainerProps) => (
  <div ref={handle.element} className={kitStyleSheet.css(styles.screen)}>
    {handle.active && (
      <>
        <Row>
          <Col>
            <div className={kitStyleSheet.css(styles.header)}>
              <Logo size="sm" />
              <Button color="primary" link icon="close" onClick={() => handle.exit()}>
                Close
              </Button>
            </div>
          </Col>
        </Row>
        <Row>
          <Col>{children}</Col>
        </Row>
      </>
    )}
  </div>
);
