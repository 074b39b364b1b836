/*
 * Closes an enrolment form with a line on what is still missing and the buttons to confirm or
 * cancel. The parent works out the obstacle, while the saving state and the save itself come from
 * the enrolment.
 */
import { Button, CancelButton } from "@/components/ro-ru/button";
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import type { CarbonEnrollment } from "./useCarbonEnrollment";

interface ConfirmButtonsProps {
  enrollment: CarbonEnrollment;
  /** What keeps the user from confirming, in one line. */
  obstacle: string;
  /**
   * This can be called during a save too, since only Confirm is disabled then.
   */
  onCancel: () => void;
}

const styles = kitStyleSheet.create({
  footer: {
    alignItems: "center",
    display: "flex",
    flexDirection: "column",
    gap: Spacing.regular,
    textAlign: "center",
  },
  obstacle: { color: UIColors.danger },
});

/** The end of an enrolment form. */
export const ConfirmButtons = ({ enrollment, obstacle, onCancel }: ConfirmButtonsProps) => {
  // `isSaving` disables Confirm as well as showing it as loading, so a second click can't start
  // another save while one runs.
  const { isSaving, onSave } = enrollment;
  return (
    <div className={kitStyleSheet.css(styles.footer)}>
      {obstacle && <div className={kitStyleSheet.css(styles.obstacle)}>{obstacle}</div>}
      <Button
        color="primary"
        disabled={isSaving || obstacle !== ""}
        loading={isSaving}
        onClick={onSave}
        size="lg"
      >
        Confirm
      </Button>
      <CancelButton onClick={onCancel} size="lg">
        Cancel
      </CancelButton>
    </div>
  );
};
