/*
 * Shows how many filters are in force on a pill button. With none, or with no count given, the
 * pill is hollow and reads "Filters"; with 3 it is solid and reads "(3)" and "Filters".
 */
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { nameMany } from "@/lib/format";
import type { ButtonProps } from "./Button";
import { PillButton } from "./PillButton";

interface FilterButtonProps extends Pick<ButtonProps, "onClick"> {
  /** How many filters are in force. */
  filterCount?: number;
}

/**
 * The gap after the count is a margin, as the markup has no space between the count and the word.
 */
const styles = kitStyleSheet.create({ count: { marginRight: Spacing.xxsmall } });

/** Opens the filters of a list. */
export const FilterButton = ({ filterCount = 0, onClick }: FilterButtonProps) => (
  <PillButton hollow={filterCount === 0} icon="tune" onClick={onClick}>
    {filterCount > 0 && <span className={kitStyleSheet.css(styles.count)}>({filterCount})</span>}
    {nameMany(filterCount, "Filter")}
  </PillButton>
);
