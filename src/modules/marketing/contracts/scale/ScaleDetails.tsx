/*
 * Reads a cash contract and, if an id is given, one of its scale tickets, then hands both to the
 * form. Whatever can't be found redirects, a failed reading offers a retry, and the form appears
 * once everything it needs has arrived.
 */
import { CASH_CONTRACT, getScaleTicket } from "@/collection/graphql/contracts";
import { useReading } from "@/collection/graphql/useReading";
import { LoadingFailure, LoadingWrapper, Redirect } from "@/components/ro-ru/feedback";
import { addressOf } from "@/lib/addressOf";
import { ScaleTicketForm } from "./ScaleTicketForm";

interface ScaleDetailsProps {
  contractId: number;
  cropId: number;
  /** Without one the page logs a new ticket. */
  scaleTicketId?: number;
  year: number;
}

/** One weighing of grain that was delivered for a cash contract. */
export const ScaleDetails = ({ contractId, cropId, scaleTicketId, year }: ScaleDetailsProps) => {
  const isNew = scaleTicketId === undefined;
  const contracts = useReading(CASH_CONTRACT, { variables: { id: contractId } });
  // The 0 only fills the variable: without a ticket id the reading is skipped.
  const tickets = useReading(getScaleTicket, {
    skip: isNew,
    variables: { id: scaleTicketId ?? 0 },
  });

  const contract = contracts.data?.contract;
  // A contract of another kind leaves this undefined, so it ends in the same redirect as a cash
  // contract without a marketed crop.
  const sale = contract?.__typename === "CashContract" ? contract : undefined;
  if (contracts.isUnknown || (contracts.data && !sale?.marketedCrop)) {
    return (
      <Redirect
        notice="Unable to load contract data"
        to={addressOf.marketedCropContracts(year, cropId)}
      />
    );
  }
  const ticket = tickets.data?.scaleTicket;
  if (tickets.isUnknown || (tickets.data && !ticket)) {
    const notice = "The requested scale ticket does not exist on your account";
    return <Redirect notice={notice} to={addressOf.marketedCrop(year, cropId)} />;
  }
  // If both readings failed, the contract's is retried first.
  const failed = [contracts, tickets].find(({ hasFailed }) => hasFailed);
  if (failed) {
    return <LoadingFailure onRetry={failed.readAgain} title="This ticket could not be loaded" />;
  }
  // Narrows the types for the form, too: past this line the sale has its crop, and an undefined
  // ticket means a new one.
  if (!sale?.marketedCrop || (!isNew && !ticket)) return <LoadingWrapper />;
  return (
    <ScaleTicketForm
      contract={sale}
      crop={sale.marketedCrop}
      scaleTicket={ticket ?? undefined}
      year={year}
    />
  );
};
