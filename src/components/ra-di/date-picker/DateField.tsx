import { UIColors } from "@/components/ro-ru/colors";
import { Spacing } from "@/components/ro-ru/constants";
import { BasicInput, type BasicInputProps } from "@/components/ro-ru/input/BasicInput";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const styles = kitStyleSheet.create({
  field: {
    minWidth: "9rem",
    paddingRight: Spacing.small,
    // Phones centre the day and give the empty field no height.
    "::-webkit-date-and-time-value": { textAlign: "left" },
  },
  // The browser's own hint tells how to write a day, not which day is meant.
  withPlaceholder: {
    position: "relative",
    ":not(:focus)::-webkit-datetime-edit": { opacity: 0 },
    ":not(:focus)::before": {
      color: UIColors.quiet,
      content: "attr(placeholder)",
      position: "absolute",
    },
  },
});

/** The browser's own date field. */
export const DateField = (props: BasicInputProps) => {
  const { placeholder, value } = props;
  const look = kitStyleSheet.css(styles.field, placeholder && !value && styles.withPlaceholder);
  return <BasicInput {...props} className={look} controlled type="date" />;
};
