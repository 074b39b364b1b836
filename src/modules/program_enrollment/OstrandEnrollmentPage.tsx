/*
 * Reads the farm's enrollment records and then shows either the form or, for a farm that has
 * joined, the summary. The frame, logo and support line are drawn around the reading, so they
 * don't wait for it.
 */
import { GET_OSTRAND_ADVISORS } from "@/collection/graphql/enrollment";
import { useReading } from "@/collection/graphql/useReading";
import {
  EnrollmentPage,
  type EnrollmentRecords,
  leaveProgramme,
  ProgrammeLogos,
  useCarbonEnrollment,
  useEnrollmentRecords,
} from "@/components/enrollment";
import { SupportEmailLink, SupportPhoneLink } from "@/components/ro-ru/contact";
import { ReadingView } from "@/components/ro-ru/feedback";
import { IconContainer } from "@/components/ro-ru/icon";
import { confirm } from "@/ui/dialogs";
import { EnrolledSummary } from "./EnrolledSummary";
import { OstrandForm } from "./OstrandForm";

/** Names the partner, and the feature of the farms that have joined. */
const OSTRAND = "ostrand";

/**
 * Leaves once the dialog is confirmed. The empty second handler takes a rejected promise, so that
 * the form stays open and no unhandled rejection is reported.
 */
const askToLeave = () =>
  confirm({
    title: "Discard Changes?",
    message: "Changes you made to this form will not be saved.",
    confirm: "Yes, Discard Changes",
    cancel: "Keep Editing",
  }).then(leaveProgramme, () => {});

const OstrandProgramme = ({ records }: { records: EnrollmentRecords }) => {
  const enrollment = useCarbonEnrollment(OSTRAND, records);
  const advisors = useReading(GET_OSTRAND_ADVISORS);
  // Stands below both hooks because React needs the same hooks in the same order at each render;
  // both branches use the advisors anyway.
  if (enrollment.hasJoined(OSTRAND)) return <EnrolledSummary advisors={advisors} />;
  return <OstrandForm advisors={advisors} enrollment={enrollment} onCancel={askToLeave} />;
};

/** The page by which a farm shares fields with the advisors for whom it grows. */
export const OstrandEnrollmentPage = () => {
  const records = useEnrollmentRecords(OSTRAND);
  // Falsy while there are no records, so leaving asks nothing then: only a drawn form can hold
  // changes to lose.
  const isForm = records.data && !records.data.enterprise.features.includes(OSTRAND);
  return (
    <EnrollmentPage onCancel={isForm ? askToLeave : leaveProgramme}>
      <ProgrammeLogos>
        <IconContainer icon="ostrandLogo" size="xxxlarge" />
      </ProgrammeLogos>
      <ReadingView of={records} subject="Your fields">
        {(read) => <OstrandProgramme records={read} />}
      </ReadingView>
      <p>
        Have questions? You can reach Graindel Zuvu Support at <SupportPhoneLink /> or{" "}
        <SupportEmailLink />.
      </p>
    </EnrollmentPage>
  );
};
