/*
 * Draws a button for each year, in the order given, and hands the pressed one to `onPick`. It
 * keeps no state: whoever shows it says which year is selected and which are marked.
 */
import { cx } from "@emotion/css";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { yearPickerStyles } from "./yearPickerStyles";

interface YearListProps {
  disabledYears: ReadonlySet<number>;
  onPick: (year: number) => void;
  selected: number;
  years: readonly number[];
}

/** The years that a picker offers. Those marked as disabled can be picked all the same. */
export const YearList = ({ disabledYears, onPick, selected, years }: YearListProps) => {
  const { css } = kitStyleSheet;
  return (
    <div className={cx("year-picker-dropdown", css(yearPickerStyles.list))}>
      {years.map((year) => {
        const isDisabled = disabledYears.has(year);
        // The selected look goes last because it and the disabled one both set `color`: a marked
        // year that is selected should show as selected.
        const look = css(
          yearPickerStyles.year,
          isDisabled && yearPickerStyles.disabled,
          year === selected && yearPickerStyles.selected,
        );
        return (
          <button
            key={year}
            aria-pressed={year === selected}
            className={cx("year", isDisabled && "disabled", look)}
            onClick={() => onPick(year)}
            type="button"
          >
            {year}
          </button>
        );
      })}
    </div>
  );
};
