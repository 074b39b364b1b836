/*
 * Provides one form component for each kind of agreement. Each ties together the schema, the
 * starting values and the requests of its kind through useRecordForm, then places its own
 * fieldsets inside the shared AgreementForm. The same component serves new and stored agreements:
 * without an agreement, the toValues function supplies defaults. After saving, all of them leave
 * the page.
 */
import {
  type LeaseAgreement,
  type LoanAgreement,
  leaseRequests,
  loanRequests,
  type RevenueAgreement,
  revenueRequests,
} from "@/collection/graphql/agreements";
import { useRecordForm } from "@/components/ro-ru/record-form";
import { AgreementForm } from "./AgreementForm";
import {
  describeLand,
  leaseSchema,
  loanSchema,
  revenueSchema,
  toLeaseValues,
  toLoanValues,
  toRevenueValues,
} from "./agreementSchemas";
import { FieldsFieldset } from "./fieldsets/FieldsFieldset";
import { LandlordInformationFieldset } from "./fieldsets/LandlordInformationFieldset";
import { LeaseDurationFieldset } from "./fieldsets/LeaseDurationFieldset";
import { LeaseTermsFieldset } from "./fieldsets/LeaseTermsFieldset";
import { LoanDetailsFieldset } from "./fieldsets/LoanDetailsFieldset";
import { RevenueSourceFieldset } from "./fieldsets/RevenueSourceFieldset";
import { StartDateAndTermFieldset } from "./fieldsets/StartDateAndTermFieldset";
import { leave } from "./leave";

/**
 * A lease runs over whole years, so it has a duration fieldset of its own and no start date with a
 * term.
 */
export const LeaseAgreementForm = ({ agreement }: { agreement?: LeaseAgreement }) => {
  // The context reaches the schema as $isLandDeleted, which lifts the need for a field when a
  // stored agreement has none left.
  const form = useRecordForm({
    context: describeLand(agreement),
    onSaved: leave,
    record: agreement,
    requests: leaseRequests,
    schema: leaseSchema,
    toValues: toLeaseValues,
  });
  return (
    <AgreementForm agreement={agreement} form={form}>
      <LeaseDurationFieldset />
      <FieldsFieldset />
      <LandlordInformationFieldset />
      <LeaseTermsFieldset />
    </AgreementForm>
  );
};

export const LoanAgreementForm = ({ agreement }: { agreement?: LoanAgreement }) => {
  // Schema, values and requests must be of the same kind, as the values are what the schema
  // checks.
  const form = useRecordForm({
    context: describeLand(agreement),
    onSaved: leave,
    record: agreement,
    requests: loanRequests,
    schema: loanSchema,
    toValues: toLoanValues,
  });
  // These fieldsets come first in the page, since AgreementForm puts payments, notes and
  // attachments after its children.
  return (
    <AgreementForm agreement={agreement} form={form}>
      <StartDateAndTermFieldset />
      <FieldsFieldset />
      <LoanDetailsFieldset />
    </AgreementForm>
  );
};

export const RevenueAgreementForm = ({ agreement }: { agreement?: RevenueAgreement }) => {
  // Differs from the loan in its schema, values and requests. The start date and term are the same
  // for both.
  const form = useRecordForm({
    context: describeLand(agreement),
    onSaved: leave,
    record: agreement,
    requests: revenueRequests,
    schema: revenueSchema,
    toValues: toRevenueValues,
  });
  return (
    <AgreementForm agreement={agreement} form={form}>
      <StartDateAndTermFieldset />
      <FieldsFieldset />
      <RevenueSourceFieldset />
    </AgreementForm>
  );
};
