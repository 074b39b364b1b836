/*
 * Lays out a heading, a body and a footer in a clickable card. It knows nothing of products:
 * callers pass finished content and decide what a click does.
 */
import type { ReactNode } from "react";
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { Card } from "@/components/ro-ru/display";
import { Stack } from "@/components/ro-ru/page";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface ProductCardProps {
  heading: ReactNode;
  body: ReactNode;
  /**
   * May hold several elements; as direct children of a flex box they are spread over the line.
   */
  footer: ReactNode;
  onCardClick: () => void;
}

/**
 * Long names without spaces may break anywhere in the body, so they do not widen the card. In the
 * footer a lone child stays at the start, while two go to opposite ends and wrap where there is no
 * room.
 */
const styles = kitStyleSheet.create({
  card: { boxShadow: `0 1px 3px ${UIColors.shadowTwo}` },
  heading: {
    color: UIColors.quiet,
    fontSize: Typography.sizes.sm,
    fontWeight: Typography.weights.medium,
    textTransform: "uppercase",
  },
  body: {
    fontSize: Typography.sizes.lg,
    fontWeight: Typography.weights.medium,
    overflowWrap: "anywhere",
  },
  footer: {
    alignItems: "baseline",
    display: "flex",
    flexWrap: "wrap",
    fontSize: Typography.sizes.rg,
    gap: Spacing.xxsmall,
    justifyContent: "space-between",
  },
});

const { css } = kitStyleSheet;

/** What on a phone stands for a row of a table. */
export const ProductCard = ({ body, footer, heading, onCardClick }: ProductCardProps) => (
  <Card className={css(styles.card)} onClick={onCardClick}>
    <Stack space={Spacing.xsmall}>
      <h3 className={css(styles.heading)}>{heading}</h3>
      <div className={css(styles.body)}>{body}</div>
      <div className={css(styles.footer)}>{footer}</div>
    </Stack>
  </Card>
);
