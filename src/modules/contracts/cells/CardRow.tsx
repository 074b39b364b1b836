import type { ReactNode } from "react";
import { Borders, Mixins, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface CardRowProps {
  children: ReactNode;
  title: ReactNode;
}

const styles = kitStyleSheet.create({
  row: {
    display: "flex",
    alignItems: "center",
    justifyContent: "space-between",
    gap: Spacing.xsmall,
    minHeight: "2.625rem",
    ":not(:last-child)": { borderBottom: Borders.regular },
  },
  title: { flexShrink: 0 },
  value: { ...Mixins.cutOff, minWidth: 0, fontWeight: Typography.weights.medium },
});

/** A figure of a contract and what it is. */
export const CardRow = ({ children, title }: CardRowProps) => {
  const { css } = kitStyleSheet;
  return (
    <div className={css(styles.row)}>
      <span className={css(styles.title)}>{title}</span>
      <span className={css(styles.value)}>{children}</span>
    </div>
  );
};
