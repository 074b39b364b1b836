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
  leaseSchema,
  loanSchema,
  revenueSchema,
  toLeaseValues,
  toLoanValues,
  toRevenueValues,
} from "./agreementSchemas";
import { leave } from "./leave";
import { FieldsRow } from "./rows/FieldsRow";
import { LandlordInformation } from "./rows/LandlordInformation";
import { LeaseDuration } from "./rows/LeaseDuration";
import { LeaseTerms } from "./rows/LeaseTerms";
import { LoanDetails } from "./rows/LoanDetails";
import { RevenueSource } from "./rows/RevenueSource";
import { StartAndTerm } from "./rows/StartAndTerm";

export const LeaseAgreementForm = ({ agreement }: { agreement?: LeaseAgreement }) => {
  const form = useRecordForm({
    onSaved: leave,
    record: agreement,
    requests: leaseRequests,
    schema: leaseSchema,
    toValues: toLeaseValues,
  });
  return (
    <AgreementForm agreement={agreement} form={form}>
      <LeaseDuration />
      <FieldsRow />
      <LandlordInformation />
      <LeaseTerms />
    </AgreementForm>
  );
};

export const LoanAgreementForm = ({ agreement }: { agreement?: LoanAgreement }) => {
  const form = useRecordForm({
    onSaved: leave,
    record: agreement,
    requests: loanRequests,
    schema: loanSchema,
    toValues: toLoanValues,
  });
  return (
    <AgreementForm agreement={agreement} form={form}>
      <StartAndTerm />
      <FieldsRow />
      <LoanDetails />
    </AgreementForm>
  );
};

export const RevenueAgreementForm = ({ agreement }: { agreement?: RevenueAgreement }) => {
  const form = useRecordForm({
    onSaved: leave,
    record: agreement,
    requests: revenueRequests,
    schema: revenueSchema,
    toValues: toRevenueValues,
  });
  return (
    <AgreementForm agreement={agreement} form={form}>
      <StartAndTerm />
      <FieldsRow />
      <RevenueSource />
    </AgreementForm>
  );
};
