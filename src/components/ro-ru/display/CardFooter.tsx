import { cx } from "@emotion/css";
import type { ReactNode } from "react";
import { Borders, Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { wide } from "@/components/ro-ru/styles/mediaQueries";

const styles = kitStyleSheet.create({
  footer: {
    backgroundColor: "transparent",
    borderTop: Borders.regular,
    // As wide as the card, whose text it stands in line with. Its border covers the line above.
    margin: `-1px -${Spacing.regular} -${Spacing.regular}`,
    padding: `${Spacing.xxlarge} ${Spacing.regular}`,
    [wide]: {
      margin: `-1px -${Spacing.large} -${Spacing.large}`,
      padding: `${Spacing.xxlarge} ${Spacing.large}`,
    },
  },
});

/** The last block of a card. */
export const CardFooter = ({
  className,
  children,
}: {
  className?: string;
  children?: ReactNode;
}) => (
  <div className={cx("card-bottom bottom", kitStyleSheet.css(styles.footer), className)}>
    {children}
  </div>
);
