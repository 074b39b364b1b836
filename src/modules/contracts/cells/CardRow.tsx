/*
 * Lays out a title and its value as one row, adding spacing, a dividing line and the cut-off to
 * what `FigureRow` renders.
 */
import type { ReactNode } from "react";
import { Borders, Mixins, Spacing, Typography } from "@/components/ro-ru/constants";
import { FigureRow } from "@/components/ro-ru/display";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { largeText } from "@/components/ro-ru/styles/mediaQueries";

interface CardRowProps {
  children: ReactNode;
  /** Explains the title. */
  help?: string;
  title: ReactNode;
}

/**
 * The first child keeps its width, while the last one gives way and is cut off. With large text
 * the row may wrap instead. The last row of a container has no line below it.
 */
const { row } = kitStyleSheet.create({
  row: {
    gap: Spacing.xsmall,
    minHeight: "2.625rem",
    padding: `${Spacing.xxsmall} 0`,
    [largeText]: { flexWrap: "wrap" },
    ":not(:last-child)": { borderBottom: Borders.regular },
    "> :first-child": { flexShrink: 0, maxWidth: "100%" },
    "> :last-child": { ...Mixins.cutOff, fontWeight: Typography.weights.medium, minWidth: 0 },
  },
});

/** A figure of a contract and what it is. */
export const CardRow = ({ children, help, title }: CardRowProps) => (
  <FigureRow className={kitStyleSheet.css(row)} help={help} label={title}>
    {children}
  </FigureRow>
);
