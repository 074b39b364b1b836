/*
 * Puts two controls under one label, side by side in equal columns, or one above the other with
 * large text. The controls get no visible label from it, so callers name them with an `aria-label`
 * where needed.
 */
import type { ReactNode } from "react";
import { Spacing } from "@/components/ro-ru/constants";
import { FormGroup } from "@/components/ro-ru/form";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { largeText } from "@/components/ro-ru/styles/mediaQueries";

/**
 * The zero in `minmax` lets a control become narrower than its content. The doubled `&&` makes the
 * rule more specific, so it beats the margin that a form group sets for itself.
 */
const styles = kitStyleSheet.create({
  row: { gridColumn: "span 2" },
  controls: {
    display: "grid",
    gap: Spacing.xsmall,
    gridTemplateColumns: "repeat(2, minmax(0, 1fr))",
    [largeText]: { gridTemplateColumns: "minmax(0, 1fr)" },
    "&& > *": { marginBottom: 0 },
  },
});

/** Two controls that say one thing, as an amount and its rate. */
export const Pair = ({ children, label }: { children: ReactNode; label: string }) => {
  const { css } = kitStyleSheet;
  return (
    <FormGroup className={css(styles.row)} label={label}>
      <div className={css(styles.controls)}>{children}</div>
    </FormGroup>
  );
};
