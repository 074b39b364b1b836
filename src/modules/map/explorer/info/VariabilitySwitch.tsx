/*
 * Draws a two-way switch with a label on either side, the active one in bold. It keeps no state: a
 * click reports the opposite of `isOn`, and the thumb moves only once the parent passes the new
 * value.
 */
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { plainButton } from "../plainButton";

interface VariabilitySwitchProps {
  isOn: boolean;
  onChange: (isOn: boolean) => void;
}

/**
 * The sizes depend on each other. With the padding counted into the track's width, the thumb can
 * travel 36 - 2 - 2 - 16 = 16 pixels, the distance in `thumbOn`.
 */
const styles = kitStyleSheet.create({
  switch: {
    ...plainButton,
    alignItems: "center",
    display: "flex",
    gap: Spacing.xsmall,
    padding: `${Spacing.xxsmall} 0`,
  },
  track: { backgroundColor: UIColors.lighter, borderRadius: 10, height: 20, padding: 2, width: 36 },
  trackOn: { backgroundColor: UIColors.primary },
  thumb: {
    backgroundColor: UIColors.white,
    borderRadius: "50%",
    display: "block",
    height: 16,
    transition: "transform 150ms",
    width: 16,
  },
  thumbOn: { transform: "translateX(16px)" },
  chosen: { fontWeight: Typography.weights.bold },
});

/** Colours the plants by how they stand, or by how they differ within the field. */
export const VariabilitySwitch = ({ isOn, onChange }: VariabilitySwitchProps) => {
  const { css } = kitStyleSheet;
  // `aria-label` replaces the two visible texts for screen readers, so `aria-checked` answers
  // whether "Max Variability" is on.
  return (
    <button
      type="button"
      role="switch"
      aria-checked={isOn}
      aria-label="Max Variability"
      className={css(styles.switch)}
      onClick={() => onChange(!isOn)}
    >
      <span className={css(!isOn && styles.chosen)}>Vegetation</span>
      <span className={css(styles.track, isOn && styles.trackOn)}>
        <span className={css(styles.thumb, isOn && styles.thumbOn)} />
      </span>
      <span className={css(isOn && styles.chosen)}>Max Variability</span>
    </button>
  );
};
