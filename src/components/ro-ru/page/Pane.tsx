/*
 * Draws a heading bar above its contents and keeps in state whether they are collapsed. The
 * chevron and the title share one toggle; the new state redraws the pane and is then reported to
 * the owner from an effect. Collapsed contents are unmounted, so any state held inside them is
 * lost.
 */
import {
  type ComponentProps,
  type ReactNode,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from "react";
import { PopoverButton } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { Col, Row } from "@/components/ro-ru/grid";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { PaneContents } from "./PaneContents";
import { PaneHeading } from "./PaneHeading";
import { PaneToggle } from "./PaneToggle";

const styles = kitStyleSheet.create({
  bar: {
    display: "flex",
    alignItems: "center",
    justifyContent: "space-between",
    minHeight: "2.5rem",
    margin: `${Spacing.regular} 0`,
    "@media print": { marginTop: 0, marginBottom: 0 },
  },
  menu: { float: "right", marginLeft: "1rem" },
});

type PaneProps = {
  children: ReactNode;
  /**
   * A function is called again on each render of the pane.
   */
  title?: ReactNode | (() => ReactNode);
  subtitle?: ReactNode;
  /** Shows the chevron. A click on the title toggles every pane. */
  collapsible?: boolean;
  /** The chevron's tooltip, "Expand" or "Collapse" when missing. */
  tooltip?: string;
  menuOptions?: ComponentProps<typeof PopoverButton>["options"] | null;
  noIndent?: boolean;
  onToggle?: (collapsed: boolean) => void;
};

/** A titled section of a page that can be collapsed. */
export const Pane = ({
  children,
  title,
  subtitle,
  collapsible = false,
  tooltip,
  menuOptions,
  noIndent,
  onToggle,
}: PaneProps) => {
  const [collapsed, setCollapsed] = useState(false);
  // The state the owner last knew of. It starts equal to `collapsed`, so mounting reports nothing.
  const reported = useRef(collapsed);
  const toggle = () => setCollapsed(!collapsed);

  // Sees the latest `onToggle` without being a dependency of the effect, so a new function from
  // the parent doesn't run the effect again.
  const reportToggle = useEffectEvent(() => onToggle?.(collapsed));
  useEffect(() => {
    // Also stops a repeated run of the effect with the same value, as in React's strict mode, from
    // reporting twice.
    if (reported.current === collapsed) return;
    reported.current = collapsed;
    reportToggle();
  }, [collapsed]);

  return (
    <>
      <Row>
        <Col>
          <div className={kitStyleSheet.css(styles.bar)}>
            {collapsible && <PaneToggle collapsed={collapsed} onClick={toggle} tooltip={tooltip} />}
            <PaneHeading
              title={typeof title === "function" ? title() : title}
              subtitle={subtitle}
              onToggle={toggle}
            />
            {menuOptions && (
              <div className={kitStyleSheet.css(styles.menu)}>
                <PopoverButton options={menuOptions} />
              </div>
            )}
          </div>
        </Col>
      </Row>
      {!collapsed && <PaneContents noIndent={noIndent}>{children}</PaneContents>}
    </>
  );
};
