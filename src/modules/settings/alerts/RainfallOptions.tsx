/*
 * Lets the user choose between rain alerts all year and alerts in season only. The stored option
 * is reduced to one boolean, which decides which of the two radio buttons is checked, and a click
 * reports the new value to the parent.
 */
import { useId } from "react";
import { Radio } from "@/components/ro-ru/choice";
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const styles = kitStyleSheet.create({
  row: { display: "flex", flexWrap: "wrap", gap: `${Spacing.xxsmall} ${Spacing.large}` },
  label: { flexBasis: "100%" },
});

interface RainfallOptionsProps {
  /** `winter` is true, or the text "true", for those who want alerts all year. */
  options: { winter?: unknown } | null;
  /**
   * Reports a real boolean, also where the stored value was text.
   */
  onChange: (options: { winter: boolean }) => void;
}

/** Whether rain matters in winter too. */
export const RainfallOptions = ({ onChange, options }: RainfallOptionsProps) => {
  const id = useId();
  const { css } = kitStyleSheet;
  // Comparing as text accepts both true and "true". Null options give "undefined", which is not
  // "true", so "In-season only" is the default.
  const isYearRound = String(options?.winter) === "true";
  const drawChoice = (label: string, winter: boolean) => (
    <Radio
      checked={winter === isYearRound}
      id={`${id}${winter}`}
      inline
      label={label}
      name="rainfallSeason"
      onChange={() => onChange({ winter })}
    />
  );
  return (
    <div aria-labelledby={id} className={css(styles.row)} role="radiogroup">
      <span id={id} className={css(styles.label)}>
        Send rainfall alerts:
      </span>
      {drawChoice("Year-round", true)}
      {drawChoice("In-season only", false)}
    </div>
  );
};
