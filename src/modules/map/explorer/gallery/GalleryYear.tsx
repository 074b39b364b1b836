/*
 * Shows the current year as a button and offers the others in a popover above it. The choice is
 * only reported through `onChange`; the parent holds the year and passes it back as `value`.
 */
import { Button } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { IconContainer } from "@/components/ro-ru/icon";
import { Popover } from "@/components/ro-ru/popover";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface GalleryYearProps {
  value: number;
  /** The oldest first. */
  years: readonly number[];
  onChange: (year: number) => void;
}

/**
 * `column-reverse` turns the order round on screen: 2021, 2022, 2023 is listed with 2023 on top.
 */
const styles = kitStyleSheet.create({
  place: { alignSelf: "flex-start" },
  face: { alignItems: "center", display: "flex", gap: Spacing.xxsmall },
  years: { display: "flex", flexDirection: "column-reverse", padding: Spacing.xsmall },
  year: { textDecoration: "underline" },
});

/** Chooses the year whose pictures the gallery shows. */
export const GalleryYear = ({ value, years, onChange }: GalleryYearProps) => {
  const { css } = kitStyleSheet;
  // Years serve as keys, so `years` must hold no duplicates. Nothing checks that `value` is among
  // them.
  const list = (
    <div className={css(styles.years)}>
      {years.map((year) => (
        <Button key={year} className={css(styles.year)} link onClick={() => onChange(year)}>
          {year}
        </Button>
      ))}
    </div>
  );
  return (
    <Popover className={css(styles.place)} content={list} placement="top">
      <Button color="white" link>
        <span className={css(styles.face)}>
          <IconContainer icon="calendar" size="small" />
          {value}
          <IconContainer icon="chevronDown" size="small" />
        </span>
      </Button>
    </Popover>
  );
};
