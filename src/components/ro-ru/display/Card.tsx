/*
 * Draws a box as two nested divs: the outer one has the border, padding, caller's props and press
 * behaviour, the inner one holds the children. Remaining div props are spread after those of
 * `clickable`, so a prop of the same name from the caller wins.
 */
import { cx } from "@emotion/css";
import type { ComponentPropsWithRef, CSSProperties } from "react";
import { clickable } from "@/components/ro-ru/clickable";
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Borders, Mixins, Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { wide } from "@/components/ro-ru/styles/mediaQueries";

interface CardProps extends Omit<ComponentPropsWithRef<"div">, "style"> {
  /**
   * Ends up as the inline `style` of the outer div; the usual `style` prop is omitted from the
   * type.
   */
  styles?: CSSProperties;
  /** Pulls the card up, under the status drawn above it. */
  status?: string;
}

/**
 * `CardFooter` undoes this padding with negative margins of the same two spacings, so change both
 * together.
 */
const rules = kitStyleSheet.create({
  card: {
    backgroundColor: UIColors.white,
    border: Borders.regular,
    borderRadius: BorderRadius.large,
    padding: Spacing.regular,
    position: "relative",
    [wide]: { padding: Spacing.large },
  },
  clickable: { cursor: "pointer", ":hover": { backgroundColor: GreyColors.smoke99 } },
  withStatus: { marginTop: `-${Spacing.minor}` },
  body: {
    ...Mixins.clearfix,
    backgroundColor: "transparent",
    height: "inherit",
    position: "relative",
  },
});

/** A white bordered box. With `onClick` the whole card can be pressed, beside the controls on it. */
export const Card = ({ className, onClick, styles, status, children, ...rest }: CardProps) => (
  <div
    {...clickable(onClick)}
    {...rest}
    className={cx(
      kitStyleSheet.css(rules.card, status && rules.withStatus, onClick && rules.clickable),
      className,
    )}
    style={styles}
  >
    <div className={kitStyleSheet.css(rules.body)}>{children}</div>
  </div>
);
