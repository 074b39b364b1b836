import { CASH_CONTRACT } from "@/collection/graphql/contracts";
import type { MinimalCashContractFragment } from "@/collection/graphql/generated";
import { useReading } from "@/collection/graphql/useReading";
import { Button } from "@/components/ro-ru/button";
import { ReadingView } from "@/components/ro-ru/feedback";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { DataTable } from "@/components/ro-ru/table";
import { usePermissions } from "@/hooks";
import { addressOf } from "@/lib/addressOf";
import { formatDate } from "@/lib/format";
import { History } from "@/lib/history";
import { ContractQuantity } from "../cells/ContractQuantity";

interface ScaleTicketsProps {
  contract: MinimalCashContractFragment;
  /** Below its pages the tickets have theirs. */
  crop: NonNullable<MinimalCashContractFragment["marketedCrop"]>;
}

const { log } = kitStyleSheet.create({ log: { textAlign: "right" } });

/** What was weighed of a contract's grain, and the way to the tickets' pages. */
export const ScaleTickets = ({ contract, crop }: ScaleTicketsProps) => {
  const { canRead, canWrite } = usePermissions();
  const reading = useReading(CASH_CONTRACT, { variables: { id: contract.id } });
  if (!canRead("scale_tickets")) return null;
  const getAddress = (ticket: number | "new") =>
    addressOf.marketedCropContracts(crop.year, crop.id, `cash/${contract.id}/scale/${ticket}`);
  const openTicket = ({ id }: { id: number }) =>
    History.navigate(getAddress(id), { trigger: true });
  return (
    <section>
      <h3>Scale Tickets</h3>
      <ReadingView of={reading} subject="Its scale tickets">
        {({ contract: sale }) => (
          <DataTable
            columns={[
              { heading: "Ticket", draw: ({ id, ticketId }) => `#${ticketId || id}`, isMain: true },
              { heading: "Date", draw: ({ date }) => formatDate(date) },
              {
                heading: "Net amount",
                draw: ({ netAmount }) => (
                  <ContractQuantity contract={contract} quantity={netAmount} />
                ),
                type: "number",
              },
            ]}
            emptyText="No deliveries yet."
            getKey={({ id }) => id}
            isCompact
            onRowClick={canWrite("scale_tickets") ? openTicket : undefined}
            values={sale?.__typename === "CashContract" ? sale.scaleTickets : []}
          />
        )}
      </ReadingView>
      {canWrite("scale_tickets") && (
        <div className={kitStyleSheet.css(log)}>
          <Button color="primary" href={getAddress("new")} link>
            Log scale ticket
          </Button>
        </div>
      )}
    </section>
  );
};
