/*
 * Describes the Indigo programme as data and hands it to the shared EnrollmentForm. What sets it
 * apart is a minimum of land, applied twice: to decide whether the programme is open to a farm,
 * and to check the fields that the user has chosen.
 */
import { sumBy } from "lodash-es";
import { ProgrammeLogos } from "@/components/enrollment";
import { partnerSettings } from "@/lib/settings";
import { EnrollmentForm, type Programme } from "./EnrollmentForm";
import { LearnMore } from "./LearnMore";
import { listMissing } from "./listMissing";

/**
 * In acres. Both checks and the message to the user take the number from here.
 */
const MIN_ACREAGE = 300;

const indigo: Programme = {
  client: "indigo",
  clientName: "Indigo Ag",
  feature: "ruzuri_varire",
  headerTitle: "Sign up to generate carbon credits through our partnership with Indigo Carbon!",
  headerCopy: (
    <>
      The 2020 program is open for enrollment to growers who have added carbon farming practices
      between harvest 2018 and harvest 2020. If you haven’t yet tried but are considering one of
      these practices for after harvest 2020, you can enroll in the 2021 program, and we’ll be glad
      to help you <LearnMore href={partnerSettings.indigoUrl}>learn more</LearnMore> for the next
      season.
    </>
  ),
  logos: <ProgrammeLogos />,
  question: {
    confirmationCopy: [
      "For the fields you are choosing to send to Indigo Carbon, please indicate if you have already made a",
      "this past season (since harvest of 2018) or intend to make one in the coming season(s).",
    ],
    radios: [
      {
        label:
          "I have already made a practice change on one or more of the selected field(s) since harvest of 2018",
        value: "true",
      },
      {
        label: "I look forward to making a first practice change after harvest 2020",
        value: "false",
      },
    ],
  },
  nextSteps: {
    intro:
      "Once you complete this page, Graindel Zuvu will securely send your information to Indigo and here is what you can expect:",
    list: (
      <>
        <li>
          A member of the Indigo team will reach out to you with a link to set up your Indigo Carbon
          account - please do this promptly.
        </li>
        <li>
          Once you have created an account, Indigo will upload the boundaries for your selected
          field(s) on your behalf and then let you know.
        </li>
        <li>
          You will log back into Indigo Carbon to confirm which field(s) you are enrolling in the
          program and to sign a contract. The deadline to complete this final step is 7/31 for
          field(s) with practice changes already made.
        </li>
      </>
    ),
  },
  // Adds up the acreage of the fields it is given: 180 and 120 make 300 and pass, 299 does not.
  // Without fields the sum is 0, so the programme stays closed.
  isOpenTo: (fields) => sumBy(fields, "acreage") >= MIN_ACREAGE,
  // Wrapped to hand over the minimum, as listMissing would otherwise fall back to 0 and be content
  // with a field of any size. The message then reads "fields of at least 300 acres".
  listMissing: (enrollment) => listMissing(enrollment, MIN_ACREAGE),
};

export const IndigoEnrollment = () => <EnrollmentForm programme={indigo} />;
