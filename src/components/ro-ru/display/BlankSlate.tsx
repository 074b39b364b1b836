/*
 * Draws a centred message from up to three parts, stacked in a fixed order: icon, title, then
 * whatever children the caller passes. A part that is left out leaves no element behind.
 */
import type { ReactNode } from "react";
import { GreyColors } from "@/components/ro-ru/colors";
import { Spacing } from "@/components/ro-ru/constants";
import { Col, Row } from "@/components/ro-ru/grid";
import { IconContainer, type IconName } from "@/components/ro-ru/icon";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface BlankSlateProps {
  icon?: IconName;
  /**
   * An empty string counts as no title, so no empty heading takes up room.
   */
  title?: string;
  children?: ReactNode;
}

/**
 * One title line takes 1.25em plus twice 0.875em of padding, 3em in all; a wrapped line adds
 * 1.25em.
 */
const styles = kitStyleSheet.create({
  slate: {
    paddingBottom: Spacing.xxxlarge,
    paddingTop: Spacing.xxxlarge,
    textAlign: "center",
  },
  icon: { color: GreyColors.smoke91 },
  // Three lines high, and without a gap when it wraps.
  title: { lineHeight: 1.25, margin: 0, padding: "0.875em 0" },
});

/** The message of an empty list or page. */
export const BlankSlate = ({ icon, title, children }: BlankSlateProps) => (
  <Row center middle>
    <Col md={8} className={kitStyleSheet.css(styles.slate)}>
      {icon && (
        <IconContainer icon={icon} size="xxxlarge" className={kitStyleSheet.css(styles.icon)} />
      )}
      {title && <h2 className={kitStyleSheet.css(styles.title)}>{title}</h2>}
      {children}
    </Col>
  </Row>
);
