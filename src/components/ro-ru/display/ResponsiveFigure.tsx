import type { ReactNode } from "react";
import { UIColors } from "@/components/ro-ru/colors";
import { Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { largeText, narrow, phone, wide } from "@/components/ro-ru/styles/mediaQueries";

interface ResponsiveFigureProps {
  value: ReactNode;
  /** All there are, where the value counts those that are shown. */
  of?: ReactNode;
  label: ReactNode;
  /** Set apart from the others on a phone. */
  isPrimary?: boolean;
}

const styles = kitStyleSheet.create({
  figure: {
    display: "flex",
    flexDirection: "column",
    maxWidth: "33%",
    padding: `${Spacing.xxsmall} ${Spacing.xsmall}`,
    [phone]: { ":first-child": { paddingLeft: 0 } },
    [largeText]: { maxWidth: "100%" },
    [wide]: {
      borderRight: Borders.regular,
      padding: `0 ${Spacing.regular}`,
      ":last-child": { borderRight: "none" },
    },
    // Five figures share what the menu and a side column leave.
    "@media (min-width: 62.51em) and (max-width: 75em)": { padding: `0 ${Spacing.xxsmall}` },
  },
  primary: { [phone]: { ":first-child": { borderRight: Borders.regular } } },
  value: {
    fontSize: Typography.sizes.lg,
    fontWeight: Typography.weights.medium,
    marginBottom: Spacing.xxsmall,
    [narrow]: { fontSize: Typography.sizes.rg },
    [phone]: { fontSize: Typography.sizes.sm },
  },
  label: {
    color: UIColors.light,
    fontSize: Typography.sizes.rg,
    fontWeight: Typography.weights.regular,
    [phone]: { fontSize: Typography.sizes.sm },
  },
});

/** A figure of a page summary above its label. */
export const ResponsiveFigure = ({
  value,
  of: total,
  label,
  isPrimary = false,
}: ResponsiveFigureProps) => (
  <div className={kitStyleSheet.css(styles.figure, isPrimary && styles.primary)}>
    <div className={kitStyleSheet.css(styles.value)}>
      {value}
      {total !== undefined && (
        <>
          {" "}
          <small>of</small> {total}
        </>
      )}
    </div>
    <div className={kitStyleSheet.css(styles.label)}>{label}</div>
  </div>
);
