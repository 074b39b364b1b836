/*
 * Draws a card with a ruled heading row, title at one end and subtitle at the other, above
 * whatever the caller passes as children. Title and subtitle are nodes, so callers can put an
 * icon, a share of production or a button there.
 */
import type { ReactNode } from "react";
import { Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { Card, CardHeader } from "@/components/ro-ru/display";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface DetailCardProps {
  children: ReactNode;
  /**
   * May be false, as when a permission check fails. The div around it is still drawn, but stays
   * empty.
   */
  subtitle: ReactNode;
  title: ReactNode;
}

const styles = kitStyleSheet.create({
  header: {
    display: "flex",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "space-between",
    gap: Spacing.xsmall,
    marginBottom: Spacing.xsmall,
    paddingBottom: Spacing.small,
    borderBottom: Borders.regular,
  },
  title: { margin: 0, fontSize: Typography.sizes.lg },
  subtitle: {
    display: "flex",
    alignItems: "center",
    gap: Spacing.xxsmall,
    fontSize: Typography.sizes.rg,
    fontWeight: Typography.weights.regular,
  },
});

/** A card of figures under a title. */
export const DetailCard = ({ children, subtitle, title }: DetailCardProps) => {
  const { css } = kitStyleSheet;
  return (
    <Card>
      <CardHeader className={css(styles.header)}>
        <h3 className={css(styles.title)}>{title}</h3>
        <div className={css(styles.subtitle)}>{subtitle}</div>
      </CardHeader>
      {children}
    </Card>
  );
};
