/*
 * Supplies the small building blocks that activity pages are laid out with: headings, labelled
 * values, a grid, table cells and icons. They take their looks from one style sheet, and a
 * condition such as borderless or inline adds a second look after the basic one. Those that accept
 * a className pass it to cx last, so a caller's emotion styles win over the looks given here.
 */
import { cx } from "@emotion/css";
import type { ComponentPropsWithRef, ReactNode } from "react";
import { UIColors } from "@/components/ro-ru/colors";
import { Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { IconContainer, type IconName } from "@/components/ro-ru/icon";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { largeText } from "@/components/ro-ru/styles/mediaQueries";

/**
 * The grid's column minimum takes a whole gap off each half, so two columns and the gap between
 * them fit. In a section 20rem wide, half is 10rem at most, so the 15rem floor applies and one
 * column is left. A definition's min(100%, 15rem) keeps it from demanding more than its container
 * has.
 */
const looks = kitStyleSheet.create({
  header: {
    alignItems: "center",
    borderBottom: Borders.regular,
    display: "flex",
    justifyContent: "space-between",
  },
  borderless: { borderBottom: "none" },
  heading: { fontSize: Typography.sizes.sm, marginTop: 0, textTransform: "uppercase" },
  label: { fontWeight: Typography.weights.medium },
  term: { flexShrink: 0 },
  definition: {
    borderBottom: Borders.regular,
    display: "flex",
    flexDirection: "column",
    gap: Spacing.xxsmall,
    minWidth: "min(100%, 15rem)",
    overflowWrap: "anywhere",
    padding: `${Spacing.medium} 0`,
  },
  inline: {
    flexDirection: "row",
    gap: Spacing.regular,
    justifyContent: "space-between",
    textAlign: "right",
    [largeText]: { flexWrap: "wrap" },
  },
  grid: {
    columnGap: Spacing.xxlarge,
    display: "grid",
    // Two, or one where half the room is less than a definition needs.
    gridTemplateColumns: `repeat(auto-fit, minmax(max(15rem, 50% - ${Spacing.xxlarge}), 1fr))`,
    "@media (max-width: 640px)": { gridTemplateColumns: "minmax(0, 1fr)" },
  },
  icon: { color: UIColors.green, marginRight: Spacing.xxsmall },
  selectedIcon: { color: UIColors.white, marginRight: Spacing.xxsmall },
  cell: {
    borderBottom: Borders.regular,
    padding: `${Spacing.regular} 0`,
    ":last-child": { textAlign: "right" },
  },
});

const { css } = kitStyleSheet;

/**
 * Leaves children out of the accepted props, because the heading made from the label is the
 * header's whole content.
 */
interface SectionHeaderProps extends Omit<ComponentPropsWithRef<"header">, "children"> {
  /**
   * Drops the line below the heading. Its look must follow the basic one, whose border it
   * replaces.
   */
  borderless?: boolean;
  label: ReactNode;
}

/** The heading of a part of a page. */
export const SectionHeader = ({ borderless, className, label, ...props }: SectionHeaderProps) => (
  <header {...props} className={cx(css(looks.header, borderless && looks.borderless), className)}>
    <h3 className={css(looks.heading)}>{label}</h3>
  </header>
);

/**
 * Definition passes its own class through here to keep a term from shrinking beside a long value.
 */
export const Label = ({ className, ...props }: ComponentPropsWithRef<"span">) => (
  <span {...props} className={cx(css(looks.label), className)} />
);

interface DefinitionProps {
  children?: ReactNode;
  /** Term and value stand at the two ends of one line. */
  inline?: boolean;
  term: ReactNode;
}

/** What a thing is called, and what it is. */
export const Definition = ({ children, inline = false, term }: DefinitionProps) => (
  <div className={css(looks.definition, inline && looks.inline)}>
    <Label className={css(looks.term)}>{term}</Label>
    {children}
  </div>
);

/** Two columns, or one on a phone. */
export const StyledGrid = ({ className, ...props }: ComponentPropsWithRef<"section">) => (
  <section {...props} className={cx(css(looks.grid), className)} />
);

/**
 * A cell that is the last in its row aligns its text to the right, with no prop needed.
 */
export const StyledTableColumn = ({ className, ...props }: ComponentPropsWithRef<"td">) => (
  <td {...props} className={cx(css(looks.cell), className)} />
);

/** An icon before a choice, which turns its colours when it is chosen. */
export const PrefixIcon = ({ icon, isSelected }: { icon: IconName; isSelected?: boolean }) => (
  <IconContainer
    className={css(isSelected ? looks.selectedIcon : looks.icon)}
    icon={icon}
    size="regular"
  />
);
