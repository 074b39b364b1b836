import type { ReactNode } from "react";
import { Cell, CellRow } from "@/components/marketing";
import { HelpTip } from "@/components/ro-ru/help-tip";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { cardStyles } from "./cardStyles";

interface CardRowProps {
  children: ReactNode;
  help?: string;
  isLast?: boolean;
  label: ReactNode;
}

/** A label and its figure on a crop card. */
export const CardRow = ({ children, help, isLast, label }: CardRowProps) => {
  const { css } = kitStyleSheet;
  return (
    <CellRow className={css(cardStyles.row, isLast && cardStyles.lastRow)}>
      <Cell className={css(cardStyles.label)}>
        {label}
        {help && <HelpTip message={help} />}
      </Cell>
      <Cell right>{children}</Cell>
    </CellRow>
  );
};
