import type { ReactNode } from "react";
import { Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const styles = kitStyleSheet.create({
  row: {
    alignItems: "baseline",
    display: "flex",
    fontSize: Typography.sizes.rg,
    justifyContent: "space-between",
    // A button there must not make the row higher, whichever of their rules comes first.
    "&& > *": { lineHeight: 1.375 },
  },
  label: {
    color: Typography.colors.primary,
    fontWeight: Typography.weights.medium,
  },
});

interface LabelRowProps {
  /** What stands at the other end of the line. */
  children?: ReactNode;
  label: string;
}

/** A form row's label with something to do or to read beside it. */
export const LabelRow = ({ children, label }: LabelRowProps) => (
  <div className={kitStyleSheet.css(styles.row)}>
    {/* biome-ignore lint/a11y/noLabelWithoutControl: the form row binds it to its control */}
    <label className={kitStyleSheet.css(styles.label)}>{label}</label>
    {children}
  </div>
);
