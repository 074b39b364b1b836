import type { ComponentType, ReactNode } from "react";
import {
  type CarbonEnrollment,
  ConfirmButtons,
  ConsentBox,
  EnrollmentPage,
  type EnrollmentRecords,
  enrollmentStyles,
  leaveProgramme,
  NextSteps,
  useCarbonEnrollment,
  useEnrollmentRecords,
} from "@/components/enrollment";
import { Spacing } from "@/components/ro-ru/constants";
import { SalesPhoneLink, SupportEmailLink } from "@/components/ro-ru/contact";
import { ReadingView } from "@/components/ro-ru/feedback";
import { Stack } from "@/components/ro-ru/page";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { CarbonIneligible } from "./CarbonIneligible";
import { GenericFieldset } from "./GenericFieldset";
import { PracticeChange, type PracticeChangeQuestion } from "./PracticeChange";

/** What one partner offers, and asks for. */
export interface Programme {
  /** The partner's id, as fields know it. */
  client: string;
  /** Who gets the farm's records. */
  clientName: string;
  /** The farms that have joined have this feature. */
  feature: string;
  headerTitle: string;
  headerCopy: ReactNode;
  logos: ReactNode;
  /** Without a question the partner lets the farm choose its fields on pages of its own. */
  question?: PracticeChangeQuestion;
  nextSteps: { intro: string; list: ReactNode };
  CustomFields?: ComponentType<{ enrollment: CarbonEnrollment }>;
  /** Whether the partner takes a farm with these fields. */
  isOpenTo?: (fields: CarbonEnrollment["fields"]) => boolean;
  /** What the user has still to do, in a few words each. */
  listMissing: (enrollment: CarbonEnrollment) => string[];
}

interface OpenFormProps {
  programme: Programme;
  records: EnrollmentRecords;
}

const OpenForm = ({ programme, records }: OpenFormProps) => {
  const { client, clientName, CustomFields, feature, nextSteps, question } = programme;
  const { isOpenTo = () => true } = programme;
  const enrollment = useCarbonEnrollment(client, records);
  const isOpen = !enrollment.hasJoined(feature) && isOpenTo(records.fields);
  if (!isOpen) return <CarbonIneligible />;

  const missing = programme.listMissing(enrollment);
  return (
    <>
      {question && <GenericFieldset enrollment={enrollment} />}
      {question && <PracticeChange {...question} enrollment={enrollment} />}
      <NextSteps intro={nextSteps.intro}>{nextSteps.list}</NextSteps>
      {CustomFields && <CustomFields enrollment={enrollment} />}
      <ConsentBox clientName={clientName} enrollment={enrollment} />
      <ConfirmButtons
        enrollment={enrollment}
        obstacle={missing.length ? `Still missing: ${missing.join(", ")}` : ""}
        onCancel={leaveProgramme}
      />
      <p>
        Have questions? You can reach us at <SalesPhoneLink /> or <SupportEmailLink />.
      </p>
    </>
  );
};

/** The page by which a farm joins a carbon programme. */
export const EnrollmentForm = ({ programme }: { programme: Programme }) => {
  const { css } = kitStyleSheet;
  const { client, headerCopy, headerTitle, logos } = programme;
  return (
    <EnrollmentPage onCancel={leaveProgramme}>
      {logos}
      <Stack as="section" space={Spacing.small}>
        <h1 className={css(enrollmentStyles.heading)}>{headerTitle}</h1>
        <p className={css(enrollmentStyles.copy)}>{headerCopy}</p>
      </Stack>
      <ReadingView of={useEnrollmentRecords(client)} subject="Your fields">
        {(records) => <OpenForm programme={programme} records={records} />}
      </ReadingView>
    </EnrollmentPage>
  );
};
