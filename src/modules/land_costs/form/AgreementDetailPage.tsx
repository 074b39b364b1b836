import { useEffect } from "react";
import { getAgreement } from "@/collection/graphql/agreements";
import type { AgreementFragment } from "@/collection/graphql/generated";
import { useReading } from "@/collection/graphql/useReading";
import { ReadingView } from "@/components/ro-ru/feedback";
import { BreadCrumbHeader, Container } from "@/components/ro-ru/page";
import { History } from "@/lib/history";
import { isRecordId } from "@/lib/isRecordId";
import { LandCostsGate } from "../LandCostsGate";
import { LeaseAgreementForm, LoanAgreementForm, RevenueAgreementForm } from "./agreementForms";
import { CreateAgreementForm } from "./CreateAgreementForm";

/** Leads back from the address of an agreement that doesn't exist, as after it was deleted. */
const NoAgreement = () => {
  useEffect(() => {
    History.navigate("land_costs", { replace: true, trigger: true });
  }, []);
  return null;
};

const EditAgreementForm = ({ agreement }: { agreement: AgreementFragment }) => {
  switch (agreement.__typename) {
    case "LeaseAgreement":
      return <LeaseAgreementForm agreement={agreement} />;
    case "LoanAgreement":
      return <LoanAgreementForm agreement={agreement} />;
    case "RevenueAgreement":
      return <RevenueAgreementForm agreement={agreement} />;
    default:
      return null;
  }
};

const StoredAgreement = ({ id }: { id: number }) => (
  <ReadingView
    of={useReading(getAgreement, { fetchPolicy: "network-only", variables: { id } })}
    subject="The agreement"
  >
    {({ agreement }) => (agreement ? <EditAgreementForm agreement={agreement} /> : <NoAgreement />)}
  </ReadingView>
);

/** One agreement to read and change, or a new one. */
export const AgreementDetailPage = ({ agreementId }: { agreementId?: string }) => {
  const id = Number(agreementId);
  const links = agreementId
    ? [{ enabled: true, label: "Land Costs", link: "#land_costs" }, { label: `#${agreementId}` }]
    : [{ label: "Add agreement" }];

  const drawForm = () => {
    if (!agreementId) return <CreateAgreementForm />;
    return isRecordId(id) ? <StoredAgreement id={id} /> : <NoAgreement />;
  };
  return (
    <LandCostsGate>
      <Container>
        <BreadCrumbHeader links={links} />
        {drawForm()}
      </Container>
    </LandCostsGate>
  );
};
