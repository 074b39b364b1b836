/*
 * Draws the steps in which a farm confirms its contact details, picks its fields and names its
 * advisor, followed by the consent and the buttons. The values live in the `enrollment` object and
 * not here: the rows, the field choice and the consent box get that same object, and the advisor
 * boxes write to it through `onInputChange`. At each render the values are checked against the
 * schema anew, and whatever is still wrong goes to `ConfirmButtons` as one line of text.
 */
import type { GetAllOstrandAdvisorsQuery } from "@/collection/graphql/generated";
import type { Reading } from "@/collection/graphql/useReading";
import {
  type CarbonEnrollment,
  ChoiceBoxes,
  ConfirmButtons,
  ConsentBox,
  ContactRow,
  enrollmentStyles,
  FieldChoice,
  NextSteps,
  Step,
} from "@/components/enrollment";
import { Spacing } from "@/components/ro-ru/constants";
import { ReadingView } from "@/components/ro-ru/feedback";
import { Form } from "@/components/ro-ru/form";
import { Stack } from "@/components/ro-ru/page";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useSchemaValidation } from "@/hooks";
import { contactSettings, partnerSettings } from "@/lib/settings";
import { OstrandEnrollmentFormSchema } from "./OstrandEnrollmentFormSchema";

/**
 * `advisors` is a whole reading because just the third step depends on it: the rest of the form is
 * drawn whatever its state. What becomes of the changes on leaving is up to `onCancel`.
 */
interface OstrandFormProps {
  advisors: Reading<GetAllOstrandAdvisorsQuery>;
  enrollment: CarbonEnrollment;
  onCancel: () => void;
}

const { ostrandContact, ostrandEmail } = partnerSettings;
/**
 * Makes the tip for the email and phone rows. Both are drawn disabled, so the tip says where such
 * a change has to be asked for.
 */
const tellSupport = (subject: string) =>
  `Please contact ${contactSettings.supportEmail} to update your ${subject}`;

/** The first message of each row, and what can't be told from the rows. */
const useObstacle = ({ data, selectedFields }: CarbonEnrollment) => {
  // The schema knows the contact rows, the consent and the advisor, but not the chosen fields,
  // which are kept outside `data` and get their own check below.
  const { errorsAtPath } = useSchemaValidation(OstrandEnrollmentFormSchema, { ...data });
  // The schema's keys set the order of the messages. A key without errors gives an empty list,
  // which `flatMap` drops, and a key with several gives just its first: an emptied zip code breaks
  // both of its rules, yet only the one about 5 characters is told. Moving a key in the schema
  // therefore changes what the user reads first.
  const messages = Object.keys(OstrandEnrollmentFormSchema.fields).flatMap(
    (name) => errorsAtPath(name)?.[0] ?? [],
  );
  // Added after the schema's messages, so it ends the line: with neither advisor nor field chosen,
  // the text closes with "Confirm your Ostrand advisor, Please Select at least one field".
  if (!selectedFields.length) messages.push("Please Select at least one field");
  return messages.join(", ");
};

export const OstrandForm = ({ advisors, enrollment, onCancel }: OstrandFormProps) => {
  const { css } = kitStyleSheet;
  const { data, onInputChange } = enrollment;
  // Spread into each contact row, so that they share one enrollment. The names of the rows that
  // can be edited are also keys of the schema, and must stay the same in both for a message to fit
  // its row.
  const row = { enrollment, stretch: true };
  const obstacle = useObstacle(enrollment);

  return (
    <>
      <Stack as="section" space={Spacing.small}>
        <h1 className={css(enrollmentStyles.heading)}>
          Share your contracted acres with Ostrand to digitally enable communication between you and
          Ostrand staff.
        </h1>
        <p className={css(enrollmentStyles.copy)}>
          Selected field boundaries will be shared automatically with Ostrand and associated field
          activities and yield information with be included in end of season reports. The records
          shared with Ostrand are limited and will never include any financial information you
          choose to track in your Graindel Zuvu account.
        </p>
      </Stack>
      <div className={css(enrollmentStyles.columns)}>
        <Step number={1} title="Update or confirm your Graindel Zuvu account information.">
          <div className={css(enrollmentStyles.box, enrollmentStyles.form)}>
            <Form>
              <ContactRow {...row} autoFocus label="Zuvu name" name="name" />
              <ContactRow {...row} label="First name" name="firstName" />
              <ContactRow {...row} label="Last name" name="lastName" />
              <ContactRow
                {...row}
                disabled
                label="Email"
                name="email"
                tip={tellSupport("Email address")}
              />
              <ContactRow
                {...row}
                disabled
                label="Phone"
                name="phone"
                tip={tellSupport("Phone #")}
              />
              <ContactRow {...row} label="Zuvu zip code" name="postalCode" />
            </Form>
          </div>
        </Step>
        <Step number={2} title="Select the fields where you will be growing Ostrand product.">
          <FieldChoice enrollment={enrollment} />
        </Step>
      </div>
      <Step number={3} title="Confirm your Ostrand advisor.">
        <p className={css(enrollmentStyles.copy)}>
          By doing so, the field boundaries you select will be available in their admin account to
          streamline communication and make field checks more efficient. If you are unsure of who
          your advisor is, reach out to {ostrandContact} at{" "}
          <a className={css(enrollmentStyles.blueText)} href={`mailto:${ostrandEmail}`}>
            {ostrandEmail}
          </a>
          .
        </p>
        <ReadingView of={advisors} subject="The advisors">
          {({ getAllOstrandAdvisors }) => (
            <ChoiceBoxes
              choices={getAllOstrandAdvisors.map(({ email, name }) => ({
                label: name,
                value: email,
              }))}
              name="advisor_email"
              onChange={(advisor) => onInputChange({ advisor_email: advisor })}
              value={data.advisor_email}
            />
          )}
        </ReadingView>
      </Step>
      <NextSteps intro="Once you complete this page, Graindel Zuvu will securely send your information to Ostrand. Here is what you can expect:">
        <li>
          You will receive a confirmation that your field boundaries have been shared with your
          Ostrand advisor.
        </li>
        <li>
          Continue logging field activities in Graindel Zuvu throughout the year, you can expect to
          receive reminders as the season progresses.
        </li>
        <li>
          At the end of the season, all field work associated with the selected fields will be
          reported to Ostrand.
        </li>
      </NextSteps>
      <ConsentBox clientName="Ostrand" enrollment={enrollment} />
      <ConfirmButtons enrollment={enrollment} obstacle={obstacle} onCancel={onCancel} />
    </>
  );
};
