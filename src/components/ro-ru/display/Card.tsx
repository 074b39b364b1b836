import { cx } from "@emotion/css";
import type { ComponentPropsWithRef, CSSProperties } from "react";
import { UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Borders, Mixins, Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { wide } from "@/components/ro-ru/styles/mediaQueries";

interface CardProps extends Omit<ComponentPropsWithRef<"div">, "style"> {
  styles?: CSSProperties;
  /** Pulls the card up, under the status drawn above it. */
  status?: string;
}

const rules = kitStyleSheet.create({
  card: {
    backgroundColor: UIColors.white,
    border: Borders.regular,
    borderRadius: BorderRadius.large,
    padding: Spacing.regular,
    position: "relative",
    [wide]: { padding: Spacing.large },
  },
  withStatus: { marginTop: `-${Spacing.minor}` },
  body: {
    ...Mixins.clearfix,
    backgroundColor: "transparent",
    height: "inherit",
    position: "relative",
  },
});

/** A white bordered box. */
export const Card = ({ className, styles, status, children, ...rest }: CardProps) => (
  <div
    {...rest}
    className={cx(kitStyleSheet.css(rules.card, status && rules.withStatus), className)}
    style={styles}
  >
    <div className={kitStyleSheet.css(rules.body)}>{children}</div>
  </div>
);
