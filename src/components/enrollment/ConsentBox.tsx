/*
 * Shows the consent checkbox of an enrolment, with the partner's name in its label. The tick is
 * kept in the form's data, and a change merges that one key back through `onInputChange`.
 */
import { Checkbox } from "@/components/ro-ru/choice";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { enrollmentStyles } from "./enrollmentStyles";
import type { CarbonEnrollment } from "./useCarbonEnrollment";

interface ConsentBoxProps {
  clientName: string;
  enrollment: CarbonEnrollment;
}

/** Nothing is shared without it. */
export const ConsentBox = ({ clientName, enrollment }: ConsentBoxProps) => {
  // Ticking replaces `data`, so the leave guard is on from then, even if the box is cleared again.
  const { checked } = enrollment.data;
  return (
    <div className={kitStyleSheet.css(enrollmentStyles.choice, checked && enrollmentStyles.chosen)}>
      <Checkbox
        checked={checked}
        id="agree"
        label={`By clicking Confirm below, I agree to give Graindel Zuvu permission to share my information, boundaries, and field records with ${clientName}.`}
        name="agree"
        onChange={({ target }) => enrollment.onInputChange({ checked: target.checked })}
      />
    </div>
  );
};
