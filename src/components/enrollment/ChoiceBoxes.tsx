/*
 * Shows a list of choices as boxed radio buttons and marks the one that equals `value`. The parent
 * holds the answer: it comes in as `value`, and a click goes out through `onChange`.
 */
import { Radio, RadioGroup } from "@/components/ro-ru/choice";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { enrollmentStyles } from "./enrollmentStyles";

export interface Choice<Value extends string = string> {
  label: string;
  value: Value;
}

interface ChoiceBoxesProps<Value extends string> {
  choices: readonly Choice<Value>[];
  name: string;
  onChange: (value: Value) => void;
  /**
   * `false` and undefined equal no choice, so no box is marked before there is an answer.
   */
  value?: string | false;
}

const styles = kitStyleSheet.create({ group: { margin: 0 } });

/** One answer of several, each in a box of its own. */
export const ChoiceBoxes = <Value extends string>({
  choices,
  name,
  onChange,
  value,
}: ChoiceBoxesProps<Value>) => (
  <RadioGroup
    className={kitStyleSheet.css(styles.group)}
    name={name}
    onChange={(choice) => {
      // Finding the choice gives back a value of the type `Value`. One that is not among the
      // choices is dropped without a call.
      const chosen = choices.find((one) => one.value === choice.value);
      if (chosen) onChange(chosen.value);
    }}
  >
    {choices.map((choice) => (
      <Radio
        key={choice.value}
        checked={choice.value === value}
        className={kitStyleSheet.css(
          enrollmentStyles.choice,
          choice.value === value && enrollmentStyles.chosen,
        )}
        label={choice.label}
        value={choice.value}
      />
    ))}
  </RadioGroup>
);
