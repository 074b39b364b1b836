import type { ReactNode } from "react";
import { Cell, CellRow } from "@/components/marketing";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { HelpTip } from "@/components/ro-ru/help-tip";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface DetailedCellRowProps {
  children: ReactNode;
  help?: string;
  label: ReactNode;
}

const styles = kitStyleSheet.create({
  row: { gap: Spacing.small, margin: `${Spacing.xxsmall} 0`, fontSize: Typography.sizes.rg },
  label: { display: "flex", alignItems: "center", gap: Spacing.xxsmall, lineHeight: 1.4 },
});

/** A label and its figure. */
export const DetailedCellRow = ({ children, help, label }: DetailedCellRowProps) => (
  <CellRow className={kitStyleSheet.css(styles.row)}>
    <Cell className={kitStyleSheet.css(styles.label)}>
      {label}
      {help && <HelpTip message={help} />}
    </Cell>
    <Cell right>{children}</Cell>
  </CellRow>
);
