/*
 * Describes the Nori programme as data and hands it to the shared EnrollmentForm. It sets no
 * minimum of land, neither for the farm nor for the chosen fields, and asks about practice changes
 * within a span of years that ends with the current one.
 */
import { ProgrammeLogos } from "@/components/enrollment";
import { IconContainer } from "@/components/ro-ru/icon";
import { partnerSettings } from "@/lib/settings";
import { EnrollmentForm, type Programme } from "./EnrollmentForm";
import { LearnMore } from "./LearnMore";
import { listMissing } from "./listMissing";

/**
 * Used for the year in the first radio label: in 2024 it reads 2014. The "10 years" in the other
 * texts are written out, so a new span has to be changed there as well.
 */
const YEARS_BACK = 10;

/**
 * Built once, when the module is loaded, and the year in the radio label is worked out at that
 * moment. There is no isOpenTo here. As listMissing is passed as it is, its minimum stays 0 when
 * it is called with the enrollment alone: one chosen field of any size is enough, and without one
 * the user reads "a field".
 */
const nori: Programme = {
  client: "nori",
  clientName: "Nori",
  feature: "nori_carbon",
  headerTitle: "Sign up to generate carbon credits through our partnership with Nori!",
  headerCopy: (
    <>
      The Nori program is open for enrollment to growers who have added carbon farming practices in
      the last 10 years. If you haven’t but are considering a qualifying practice change, we’d be
      glad to help you <LearnMore href={partnerSettings.noriUrl}>learn more</LearnMore> for next
      season.
    </>
  ),
  logos: (
    <ProgrammeLogos>
      <IconContainer icon="noriLogo" size="xxlarge" />
    </ProgrammeLogos>
  ),
  question: {
    confirmationCopy: [
      "For the fields you are choosing to send to Nori, please indicate if you have already made a",
      "in the last 10 years or intend to make one in the coming season(s).",
    ],
    radios: [
      {
        label: `I have already made a qualifying practice change on one or more of the selected field(s) since ${new Date().getFullYear() - YEARS_BACK}`,
        value: "true",
      },
      {
        label: "I look forward to making a first practice change in the upcoming growing season",
        value: "false",
      },
    ],
  },
  nextSteps: {
    intro:
      "Once you complete this page, Graindel Zuvu will securely send your information to Nori. Here is what you can expect:",
    list: (
      <>
        <li>
          A member of the Nori team will create an account on your behalf with your Graindel Zuvu
          data. Expect to receive an email with a scheduling link to set up a call with a Nori
          Supply Account Manager within a week.
        </li>
        <li>
          Once your Graindel Zuvu records are in your account, the Nori team will reach out to you
          to discuss how your operation fits in the Nori carbon market, answer questions, and what
          to expect with the enrollment process. Nori will work with you to complete your records
          for the program, run carbon credit projections, and make a decision on verification.
        </li>
        <li>
          After your project is verified, Nori will provide a contract for you to review and sign.
          You will be issued credits on the fields where practice changes have been made in the last
          10 years.
        </li>
      </>
    ),
  },
  listMissing,
};

/**
 * The programme is a constant outside the component, so each render passes the same object.
 */
export const NoriEnrollment = () => <EnrollmentForm programme={nori} />;
