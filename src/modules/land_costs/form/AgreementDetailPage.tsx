/*
 * Opens the page for one agreement behind the access gate: with an id it reads the stored
 * agreement and picks the form for its kind, without one it offers the form for a new agreement.
 * The reading happens in a component of its own below the gate, so nothing is requested before
 * access is settled.
 */
import { getAgreement } from "@/collection/graphql/agreements";
import type { AgreementFragment } from "@/collection/graphql/generated";
import { useReading } from "@/collection/graphql/useReading";
import { RecordView } from "@/components/ro-ru/feedback";
import { BreadCrumbHeader, Container } from "@/components/ro-ru/page";
import { LandCostsGate } from "../LandCostsGate";
import { LeaseAgreementForm, LoanAgreementForm, RevenueAgreementForm } from "./agreementForms";
import { CreateAgreementForm } from "./CreateAgreementForm";

/**
 * The switch on __typename also narrows the type, so each form receives just the kind of agreement
 * that its schema and requests are made for.
 */
const EditAgreementForm = ({ agreement }: { agreement: AgreementFragment }) => {
  switch (agreement.__typename) {
    case "LeaseAgreement":
      return <LeaseAgreementForm agreement={agreement} />;
    case "LoanAgreement":
      return <LoanAgreementForm agreement={agreement} />;
    case "RevenueAgreement":
      return <RevenueAgreementForm agreement={agreement} />;
    // A kind without a form renders nothing below the header.
    default:
      return null;
  }
};

/**
 * "network-only" skips cached data for the reading, so that the form doesn't start from an
 * outdated copy and save old values over newer ones.
 */
const StoredAgreement = ({ id }: { id: number }) => (
  <RecordView
    list="land_costs"
    of={useReading(getAgreement, { fetchPolicy: "network-only", variables: { id } })}
    subject="The agreement"
  >
    {({ agreement }) => <EditAgreementForm agreement={agreement} />}
  </RecordView>
);

/** One agreement to read and change, or a new one. */
export const AgreementDetailPage = ({ agreementId }: { agreementId?: string }) => {
  // For the id "12" this gives a link back to the list followed by "#12".
  const links = agreementId
    ? [{ enabled: true, label: "Land Costs", link: "#land_costs" }, { label: `#${agreementId}` }]
    : [{ label: "Add agreement" }];

  return (
    <LandCostsGate>
      <Container>
        <BreadCrumbHeader links={links} />
        {agreementId ? <StoredAgreement id={Number(agreementId)} /> : <CreateAgreementForm />}
      </Container>
    </LandCostsGate>
  );
};
