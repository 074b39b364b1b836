import type { ReactNode } from "react";
import { GreyColors } from "@/components/ro-ru/colors";
import { Spacing } from "@/components/ro-ru/constants";
import { Col, Row } from "@/components/ro-ru/grid";
import { IconContainer, type IconName } from "@/components/ro-ru/icon";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface BlankSlateProps {
  icon?: IconName;
  title?: string;
  children?: ReactNode;
}

const styles = kitStyleSheet.create({
  slate: { padding: `${Spacing.xxxlarge} 0`, textAlign: "center" },
  icon: { color: GreyColors.smoke91 },
  title: { lineHeight: "3em", margin: 0 },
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
