import { BlankSlate } from "@/components/ro-ru/display";
import { CreateAgreementButton } from "./CreateAgreementButton";

/** Stands in place of an empty list. */
export const NoAgreements = ({ totalAgreements }: { totalAgreements: number }) =>
  totalAgreements ? (
    <BlankSlate icon="landCosts" title="No matching agreements">
      <p>Refine your filters to see agreements.</p>
    </BlankSlate>
  ) : (
    <BlankSlate icon="landCosts" title="Add an agreement to get started">
      <p>
        Agreements are used to track land agreement terms, recurring costs, and non-crop revenue
        streams.
      </p>
      <CreateAgreementButton />
    </BlankSlate>
  );
