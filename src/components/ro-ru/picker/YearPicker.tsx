import { cx } from "@emotion/css";
import { Button } from "@/components/ro-ru/button";
import { Popover } from "@/components/ro-ru/popover";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useCurrentCropYear } from "@/hooks/cropYear";
import { YearList } from "./YearList";
import { yearPickerStyles } from "./yearPickerStyles";

interface YearPickerProps {
  /** The years offered, in the order shown. */
  years?: readonly number[];
  /** Years marked in the list, such as those without crops. */
  disabledYears?: ReadonlySet<number>;
  /** The year shown, if not the selected crop year. */
  year?: number;
  onChange?: (year: number) => void;
}

const thisYear = [new Date().getFullYear()];
const none = new Set<number>();

/** Steps through the years or picks one from a list, and makes it the page's crop year. */
export const YearPicker = ({
  years = thisYear,
  disabledYears = none,
  year,
  onChange,
}: YearPickerProps) => {
  const [cropYear, setCropYear] = useCurrentCropYear();
  const shown = year ?? cropYear;

  const pick = (next: number) => {
    setCropYear(next);
    onChange?.(next);
  };
  const step = (next: number) => {
    if (years.includes(next)) pick(next);
  };

  const { css } = kitStyleSheet;
  const button = css(yearPickerStyles.button);
  const list = <YearList {...{ disabledYears, years }} onPick={pick} selected={shown} />;
  return (
    <div className={cx("year-picker", css(yearPickerStyles.picker))}>
      <Button aria-label="Previous year" className={button} onClick={() => step(shown - 1)}>
        ‹
      </Button>
      <Popover className={css(yearPickerStyles.middle)} content={list} persist placement="bottom">
        <Button className={button}>{shown}</Button>
      </Popover>
      <Button aria-label="Next year" className={button} onClick={() => step(shown + 1)}>
        ›
      </Button>
    </div>
  );
};
