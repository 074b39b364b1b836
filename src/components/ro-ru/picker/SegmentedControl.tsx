/*
 * Draws a row of toggle buttons from a list of options and reports the value of the one that is
 * pressed. It holds no choice of its own: the parent passes `value`, hears of a click through
 * `onChange`, and has to pass the new value back before the look changes. The chosen segment wears
 * the plain look with the active one laid over it.
 */
import { cx } from "@emotion/css";
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { largeText } from "@/components/ro-ru/styles/mediaQueries";

interface SegmentedControlProps<Value extends string | number> {
  className?: string;
  onChange: (value: Value) => void;
  /**
   * Each `optionValue` also serves as React key and as part of the button's id, so it has to be
   * unique within the list.
   */
  options: readonly { label: string; optionValue: Value }[];
  /**
   * Without it, or with a value that no option has, no segment is pressed.
   */
  value?: Value;
}

// On paper, too, where browsers leave out most backgrounds.
const active = {
  backgroundColor: UIColors.primary,
  color: UIColors.white,
  printColorAdjust: "exact",
} as const;

/**
 * The active look repeats its colors under `:hover`, since the hover rule of a plain segment
 * outweighs a color set without it: white text would else stand on pale grey.
 */
const styles = kitStyleSheet.create({
  control: {
    border: `1px solid ${UIColors.primary}`,
    borderRadius: BorderRadius.medium,
    display: "inline-flex",
    maxWidth: "100%",
    overflow: "hidden",
    [largeText]: { flexWrap: "wrap" },
  },
  segment: {
    backgroundColor: UIColors.white,
    border: "none",
    color: UIColors.primary,
    cursor: "pointer",
    fontSize: Typography.sizes.sm,
    fontWeight: Typography.weights.medium,
    letterSpacing: "0.92px",
    lineHeight: 1,
    padding: `${Spacing.xsmall} ${Spacing.regular}`,
    ":focus-visible": { outlineOffset: -3 },
    ":hover": { backgroundColor: GreyColors.smoke95 },
    "@media (pointer: coarse)": { minHeight: "2.5rem" },
  },
  active: { ...active, ":hover": active, ":focus-visible": { outlineColor: UIColors.white } },
});

/** A row of segments of which one is chosen. */
export const SegmentedControl = <Value extends string | number>({
  className,
  onChange,
  options,
  value,
}: SegmentedControlProps<Value>) => {
  const { css } = kitStyleSheet;
  return (
    <div className={cx(css(styles.control), className)}>
      {options.map(({ label, optionValue }) => {
        // A strict comparison: the number 1 doesn't match an option whose value is "1".
        const isActive = optionValue === value;
        return (
          <button
            key={optionValue}
            aria-pressed={isActive}
            className={css(styles.segment, isActive && styles.active)}
            id={`segmented-control-${optionValue}`}
            onClick={() => onChange(optionValue)}
            type="button"
          >
            {label}
          </button>
        );
      })}
    </div>
  );
};
