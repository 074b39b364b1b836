/*
 * Describes the Brantwick Soilvane programme as data and hands it to the shared EnrollmentForm.
 * Unlike its siblings it puts no question about practice changes, and it brings an input of its
 * own for an email address. Its own listMissing asks for that address and the user's permission
 * alone, so neither fields nor contact details hold up the enrollment.
 */
import { string } from "yup";
import { type CarbonEnrollment, ProgrammeLogos } from "@/components/enrollment";
import { Typography } from "@/components/ro-ru/constants";
import { FormGroup } from "@/components/ro-ru/form";
import { Input } from "@/components/ro-ru/input";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { partnerSettings } from "@/lib/settings";
import { EnrollmentForm, type Programme } from "./EnrollmentForm";
import { LearnMore } from "./LearnMore";

const emailSchema = string().email().required();

const styles = kitStyleSheet.create({
  programme: { fontSize: Typography.sizes.xl, fontWeight: Typography.weights.medium },
});

/**
 * Handed to the form as CustomFields. The text lives in enrollment.data.contactEmail, where
 * listMissing below checks it again after a change. The input is locked during a save, so that the
 * address can't change while it is being sent.
 */
const ContactEmail = ({ enrollment }: { enrollment: CarbonEnrollment }) => (
  <FormGroup
    horizontal
    label="Please enter the email address you used to register on the Brantwick Soilvane sign up page:"
  >
    <Input
      controlled
      disabled={enrollment.isSaving}
      name="contactEmail"
      onChange={({ target }) => enrollment.onInputChange({ contactEmail: target.value })}
      placeholder="Enter your email address"
      style={{ width: "24rem" }}
      type="email"
      value={enrollment.data.contactEmail}
    />
  </FormGroup>
);

/**
 * There is no question and no isOpenTo in this programme. An enrollment made through it is stored
 * with no fields and with has_made_practice_change as false, as the tests show.
 */
const regrow: Programme = {
  client: "regrow",
  clientName: "Brantwick, Incorporated",
  feature: "regrow_carbon",
  headerTitle:
    "Get paid for environmental outcomes through our partnership with Brantwick Soilvane™!",
  headerCopy: (
    <>
      Enrollment is open through September 16 for farmers interested in adopting new practices
      including cover crops, reduced tillage, and no-till for the 2022-23 crop season. You can{" "}
      <LearnMore href={partnerSettings.soilvaneUrl}>learn more here</LearnMore>.
    </>
  ),
  logos: (
    <ProgrammeLogos>
      <span className={kitStyleSheet.css(styles.programme)}>Brantwick Soilvane™</span>
    </ProgrammeLogos>
  ),
  nextSteps: {
    intro:
      "Once you authorize, Graindel Zuvu will securely send your information to Brantwick Soilvane. Here is what you can expect:",
    list: (
      <>
        <li>
          Your field boundaries will be available to select in the Brantwick Soilvane online
          platform.
        </li>
        <li>
          You will receive a confirmation email and be redirected back into the Brantwick Soilvane
          platform to complete program enrollment.
        </li>
        <li>
          Select fields to bring into the program to quantify carbon outcomes and estimate the
          impact of practices you choose. The following data points (as stored in Graindel Zuvu)
          will be available on Brantwick Soilvane for the field boundaries you select: field name,
          number of acres, field created and updated time stamps, commodity by year, yield per acre
          by year, activity history including inputs and equipment.
        </li>
        <li>
          Track activities through Graindel Zuvu to reduce the need to enter that information into
          the Brantwick Soilvane online platform.
        </li>
        <li>
          Reach out to{" "}
          <LearnMore href={`mailto:${partnerSettings.soilvaneEmail}`}>
            {partnerSettings.soilvaneEmail}
          </LearnMore>{" "}
          if you have any questions regarding program eligibility or the enrollment process.
        </li>
      </>
    ),
  },
  CustomFields: ContactEmail,
  // Takes the place of the shared listMissing, which would insist on a field and on the contact
  // details. Each check adds one label or nothing: with "ruth@" and the permission given, the
  // result is just "your email address". isValidSync answers with a boolean instead of throwing,
  // so half-typed input is no error here.
  listMissing: ({ data }) => [
    ...(emailSchema.isValidSync(data.contactEmail) ? [] : ["your email address"]),
    ...(data.checked ? [] : ["your permission"]),
  ],
};

export const RegrowEnrollment = () => <EnrollmentForm programme={regrow} />;
