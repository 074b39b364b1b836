import { cx } from "@emotion/css";
import { type ComponentPropsWithoutRef, type ReactElement, useEffect } from "react";
import { UIColors } from "@/components/ro-ru/colors";
import { Borders, Spacing } from "@/components/ro-ru/constants";
import { Col, Row } from "@/components/ro-ru/grid";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useSlidingContent } from "./useSlidingContent";

interface BottomBarProps extends ComponentPropsWithoutRef<"div"> {
  /** Another key tells that the bar shows something else now, which slides in. */
  children: ReactElement;
}

const styles = kitStyleSheet.create({
  bar: {
    backgroundColor: UIColors.white,
    borderTop: Borders.regular,
    bottom: 0,
    left: 0,
    padding: Spacing.regular,
    position: "fixed",
    right: 0,
    transform: "translateY(100%)",
    transition: "transform 250ms ease-in-out, visibility 250ms",
    visibility: "hidden",
    zIndex: 4000,
  },
  shown: { transform: "none", visibility: "visible" },
  content: { margin: "0 auto", maxWidth: 1400, width: "100%" },
});

/** The page's layout makes room for the bar by these classes. */
const roomClasses = ["field-bottom-bar", "field-edit-mode"];

/** A bar at the bottom of the page, which slides out and in when its content becomes another. */
export const BottomBar = ({ children, className, ...props }: BottomBarProps) => {
  const { isShown, content } = useSlidingContent(children);

  useEffect(() => {
    const layout = document.getElementById("layout");
    if (!isShown || !layout) return;
    layout.classList.add(...roomClasses);
    return () => layout.classList.remove(...roomClasses);
  }, [isShown]);

  const { css } = kitStyleSheet;
  return (
    <div
      {...props}
      className={cx("bottom-bar", css(styles.bar, isShown && styles.shown), className)}
    >
      <div className={css(styles.content)}>
        <Row>
          <Col>{content}</Col>
        </Row>
      </div>
    </div>
  );
};
