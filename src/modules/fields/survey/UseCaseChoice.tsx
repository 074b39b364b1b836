/*
 * Draws a checkbox for each entry of useCases, in the order in which they are written there, and
 * reports ticks to its parent, which holds them. The ids serve as keys of the choices, and an id
 * without an entry shows as unticked.
 */
import { Checkbox } from "@/components/ro-ru/choice";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { type UseCaseChoices, useCases } from "./useCases";

interface UseCaseChoiceProps {
  choices: UseCaseChoices;
  disabled: boolean;
  /**
   * Receives the whole record, not the change alone: with see_profit ticked, ticking assign_work
   * passes both as true.
   */
  onChange: (choices: UseCaseChoices) => void;
}

const styles = kitStyleSheet.create({
  list: { display: "grid", gap: Spacing.xsmall, marginBottom: Spacing.medium },
  heading: { fontWeight: Typography.weights.medium, marginBottom: Spacing.xsmall, padding: 0 },
});

export const UseCaseChoice = ({ choices, disabled, onChange }: UseCaseChoiceProps) => (
  <fieldset className={kitStyleSheet.css(styles.list)} disabled={disabled}>
    <legend className={kitStyleSheet.css(styles.heading)}>
      The main use cases I’m interested in are:
    </legend>
    {Object.entries(useCases).map(([id, label]) => (
      <Checkbox
        key={id}
        id={id}
        name={id}
        label={label}
        checked={choices[id] ?? false}
        onChange={(_event, change) => onChange({ ...choices, ...change })}
      />
    ))}
  </fieldset>
);
