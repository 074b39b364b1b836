import { cx } from "@emotion/css";
import type { CSSProperties } from "react";
import { getCropStylesFromColor } from "@/components/ro-ru/colors";
import { BorderRadius, Spacing, type SpacingName, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface CropBadgeProps {
  /** A crop colour; without one nothing is drawn. */
  color?: string | null;
  abbr?: string | null;
  /** Height and least width in pixels. */
  size?: number;
  /** Counts pixels; the size unless given. */
  maxWidth?: number;
  fontSize?: keyof typeof Typography.sizes;
  marginLeft?: SpacingName;
  marginRight?: SpacingName;
  /** Draws a thin bar in place of the square. */
  stripe?: boolean;
  style?: CSSProperties;
  className?: string;
}

const styles = kitStyleSheet.create({
  badge: {
    alignItems: "center",
    borderRadius: BorderRadius.medium,
    display: "inline-flex",
    flexShrink: 0,
    fontWeight: Typography.weights.medium,
    justifyContent: "center",
    padding: 0,
    textAlign: "center",
    verticalAlign: "middle",
  },
});

const stripeStyle = { height: "2.5rem", marginRight: Spacing.regular, minWidth: Spacing.xsmall };

/** A square in a crop's colour with its abbreviation. */
export const CropBadge = ({
  color,
  abbr,
  size = 34,
  maxWidth = size,
  fontSize = "rg",
  marginLeft,
  marginRight,
  stripe = false,
  style,
  className,
}: CropBadgeProps) => {
  if (!color) return <span />;

  const look: CSSProperties = {
    fontSize: Typography.sizes[fontSize],
    height: size,
    marginLeft: marginLeft && Spacing[marginLeft],
    marginRight: marginRight && Spacing[marginRight],
    maxWidth,
    minWidth: size,
    ...getCropStylesFromColor(color),
    ...style,
    ...(stripe && stripeStyle),
  };
  return (
    <div className={cx(kitStyleSheet.css(styles.badge), className)} style={look}>
      {abbr}
    </div>
  );
};
