/*
 * Asks whether the farm has already made a qualifying practice change, in words that the programme
 * supplies. The answer goes into the enrollment data through onInputChange and comes back as the
 * value of the boxes, so this component holds no state.
 */
import {
  type CarbonEnrollment,
  type Choice,
  ChoiceBoxes,
  enrollmentStyles,
  Step,
} from "@/components/enrollment";
import { HelpTip } from "@/components/ro-ru/help-tip";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

export interface PracticeChangeQuestion {
  /** The question as it stands around the words "qualifying practice change". */
  confirmationCopy: readonly [before: string, after: string];
  /**
   * The values are words, not booleans, for a reason: listMissing looks for falsy data, so "false"
   * counts as an answer, while a real false would be listed as still missing.
   */
  radios: readonly Choice<"false" | "true">[];
}

interface PracticeChangeProps extends PracticeChangeQuestion {
  enrollment: CarbonEnrollment;
}

const TOOLTIP_MESSAGE =
  "Qualifying practice changes are those that increase your soil organic matter levels or decrease other greenhouse emissions, e.g. adding cover crops, reducing tillage, reducing fertilizer use, diversifying your rotation or integrating livestock.";

const styles = kitStyleSheet.create({
  help: { display: "inline-block", verticalAlign: "middle" },
});

/** Step 3: carbon is bought from who has changed how they farm. */
export const PracticeChange = ({ confirmationCopy, enrollment, radios }: PracticeChangeProps) => {
  const { css } = kitStyleSheet;
  // The highlighted words and the help tip stand between the two halves, so the first has to end
  // where "qualifying practice change" can follow, as in "already made a".
  const [before, after] = confirmationCopy;
  const { data, onInputChange } = enrollment;
  return (
    <Step number={3} title="Confirm your first carbon credit crop season">
      <div className={css(enrollmentStyles.copy)}>
        {before} <span className={css(enrollmentStyles.blueText)}>qualifying practice change</span>{" "}
        <span className={css(styles.help)}>
          <HelpTip message={TOOLTIP_MESSAGE} />
        </span>{" "}
        {after}
      </div>
      <ChoiceBoxes
        choices={radios}
        name="has_made_practice_change"
        onChange={(answer) => onInputChange({ has_made_practice_change: answer })}
        value={data.has_made_practice_change}
      />
    </Step>
  );
};
