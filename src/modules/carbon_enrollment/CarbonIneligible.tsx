/*
 * Tells the user that the farm can't enroll, offers contact links for questions, and leads out
 * through leaveProgramme. EnrollmentForm shows it in place of the form, both when the farm already
 * has the programme's feature and when the partner doesn't take its fields. It isn't told which,
 * so the text has to cover either case.
 */
import { leaveProgramme } from "@/components/enrollment";
import { Button } from "@/components/ro-ru/button";
import { UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Borders, Spacing } from "@/components/ro-ru/constants";
import { SalesPhoneLink, SupportEmailLink } from "@/components/ro-ru/contact";
import { IconContainer } from "@/components/ro-ru/icon";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const styles = kitStyleSheet.create({
  box: {
    border: Borders.regular,
    borderRadius: BorderRadius.medium,
    padding: Spacing.xxlarge,
    textAlign: "center",
  },
  icon: { color: UIColors.danger },
});

/** For farms that can't join, or have joined already. */
export const CarbonIneligible = () => {
  const { css } = kitStyleSheet;
  // Close calls the same function as cancelling the form does, so both ways out end alike.
  return (
    <div className={css(styles.box)}>
      <IconContainer className={css(styles.icon)} icon="warning" size="xxxlarge" />
      <h2>Your account doesn’t qualify for the carbon credit program at this time</h2>
      <p>
        Your fields are either out of the service area, already enrolled, or don’t qualify for other
        reasons. If you have questions, you can reach us at <SalesPhoneLink /> or{" "}
        <SupportEmailLink />.
      </p>
      <Button color="primary" hollow onClick={leaveProgramme} size="lg">
        Close
      </Button>
    </div>
  );
};
