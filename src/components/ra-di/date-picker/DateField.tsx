import { UIColors } from "@/components/ro-ru/colors";
import { Spacing } from "@/components/ro-ru/constants";
import { BasicInput, type BasicInputProps } from "@/components/ro-ru/input/BasicInput";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { largeText } from "@/components/ro-ru/styles/mediaQueries";

const unitLetters: Partial<Record<string, string>> = { day: "dd", month: "mm", year: "yyyy" };

/** "mm/dd/yyyy", in the order in which the browser's own field takes a day. */
const dayPattern = new Intl.DateTimeFormat(undefined, {
  day: "2-digit",
  month: "2-digit",
  year: "numeric",
})
  .formatToParts()
  .map(({ type, value }) => unitLetters[type] ?? value)
  .join("");

const styles = kitStyleSheet.create({
  field: {
    minWidth: "9rem",
    paddingRight: Spacing.small,
    // Phones centre the day and give the empty field no height.
    "::-webkit-date-and-time-value": { textAlign: "left" },
    // Safari pales what is still to be typed by the field's own background.
    ":enabled": { backgroundColor: UIColors.white },
    [largeText]: { minWidth: 0, padding: `0 ${Spacing.xxsmall}` },
  },
  // Safari's own hint is the day of today, as if that were chosen. A day begun and left stays in sight.
  empty: {
    position: "relative",
    ":not(:focus, :invalid)::-webkit-datetime-edit": { opacity: 0 },
    ":not(:focus, :invalid)::before": {
      color: UIColors.quiet,
      content: "attr(placeholder)",
      position: "absolute",
    },
  },
});

/** The browser's own date field. */
export const DateField = (props: BasicInputProps) => {
  const look = kitStyleSheet.css(styles.field, !props.value && styles.empty);
  return <BasicInput placeholder={dayPattern} {...props} className={look} controlled type="date" />;
};
