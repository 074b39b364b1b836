import { cx } from "@emotion/css";
import type { ComponentPropsWithRef, ReactNode } from "react";
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const { css } = kitStyleSheet;
const styles = kitStyleSheet.create({
  list: {
    alignItems: "center",
    columnGap: Spacing.xxsmall,
    display: "grid",
    fontSize: Typography.sizes.mn,
    // No term is broken within a word.
    gridTemplateColumns: "minmax(min-content, 1fr) minmax(0, 1fr)",
    margin: 0,
    // On a wide page the values would stand far from their terms.
    maxWidth: "32rem",
    rowGap: Spacing.regular,
  },
  term: { color: UIColors.quiet, textTransform: "uppercase" },
  value: { fontWeight: 700, margin: 0, overflowWrap: "anywhere", textAlign: "right" },
});

/** Terms at the left and their values at the right. It holds `Definition` pairs. */
export const DefinitionList = ({ className, ...props }: ComponentPropsWithRef<"dl">) => (
  <dl {...props} className={cx(css(styles.list), className)} />
);

interface DefinitionProps {
  term: ReactNode;
  children?: ReactNode;
}

/** A term and its value, or nothing where the value is missing. */
export const Definition = ({ children, term }: DefinitionProps) =>
  children ? (
    <>
      <dt className={css(styles.term)}>{term}</dt>
      <dd className={css(styles.value)}>{children}</dd>
    </>
  ) : null;
