/*
 * Lists the scale tickets of a contract, and opens one form for new tickets and for existing ones.
 * ScaleTickets reads the contract again by its id to get its tickets, and turns their order round
 * for the table. LogTicket offers the next possible step: logging when the contract has a marketed
 * crop, otherwise assigning one. Permissions decide separately who sees the section, who may log
 * or edit, and who may assign a crop.
 */
import { useState } from "react";
import { CASH_CONTRACT } from "@/collection/graphql/contracts";
import type {
  MinimalCashContractFragment,
  ScaleTicketFragment,
} from "@/collection/graphql/generated";
import { useReading } from "@/collection/graphql/useReading";
import { Button } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { ReadingView } from "@/components/ro-ru/feedback";
import { loadModal } from "@/components/ro-ru/modal";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { DataTable } from "@/components/ro-ru/table";
import { useBoolean, usePermissions } from "@/hooks";
import { formatDate } from "@/lib/format";
import { CropAssignment } from "../actions/CropAssignment";
import { ContractQuantity } from "../cells/ContractQuantity";

/**
 * The form's code is imported on demand, so showing the list doesn't need it.
 */
const ScaleTicketModal = loadModal(
  async () => (await import("./ScaleTicketModal")).ScaleTicketModal,
);

const styles = kitStyleSheet.create({
  // At harvest one ticket follows the other: the button keeps its place while the list grows.
  head: {
    display: "flex",
    flexWrap: "wrap",
    alignItems: "baseline",
    justifyContent: "space-between",
    columnGap: Spacing.regular,
  },
  // The numbers are short, and a phone has no room for more.
  ticket: { minWidth: "5rem" },
});
const { css } = kitStyleSheet;

interface ScaleTicketsProps {
  contract: MinimalCashContractFragment;
}

/** Logs a ticket, or leads to the crop whose deliveries they are. */
const LogTicket = ({ contract }: ScaleTicketsProps) => {
  // Assigning a crop changes the contract, so it takes write permission for contracts. Somebody
  // who may only write scale tickets sees no button until the contract has a crop.
  const { canWrite } = usePermissions();
  // Each window has its own state. The crop window thus stays until it closes itself, even if the
  // contract gets its crop meanwhile and the button already offers logging.
  const [isLogging, ticketWindow] = useBoolean();
  const [isAssigning, cropWindow] = useBoolean();
  const hasCrop = Boolean(contract.marketedCrop);
  if (!hasCrop && !canWrite("contracts")) return null;
  return (
    <>
      <Button color="primary" link onClick={hasCrop ? ticketWindow.on : cropWindow.on}>
        {hasCrop ? "Log scale ticket" : "Assign a marketing crop to log deliveries"}
      </Button>
      {isLogging && <ScaleTicketModal contract={contract} onClose={ticketWindow.off} />}
      {isAssigning && <CropAssignment contract={contract} onClose={cropWindow.off} />}
    </>
  );
};

/** What was weighed of a contract's grain. */
export const ScaleTickets = ({ contract }: ScaleTicketsProps) => {
  const { canRead, canWrite } = usePermissions();
  // Governs both the log button and the click on a row; without it the rows are for reading only.
  const mayLog = canWrite("contracts") || canWrite("scale_tickets");
  // The table reverses a copy of the tickets, as reverse works in place and would change the array
  // that was read. An answer that is not a CashContract gives an empty list.
  const reading = useReading(CASH_CONTRACT, { variables: { id: contract.id } });
  // The clicked ticket itself is the state: while it is set its form is open, and undefined closes
  // it.
  const [opened, setOpened] = useState<ScaleTicketFragment>();
  if (!canRead("scale_tickets")) return null;
  return (
    <section>
      <div className={css(styles.head)}>
        <h3>Scale Tickets</h3>
        {mayLog && <LogTicket contract={contract} />}
      </div>
      <ReadingView of={reading} subject="Its scale tickets">
        {({ contract: sale }) => (
          <DataTable
            columns={[
              {
                heading: "Ticket",
                className: css(styles.ticket),
                // The ticket's own number comes first, and || also passes over an empty one. With
                // id 52, a ticketId of "A17" gives #A17, and none gives #52.
                draw: ({ id, ticketId }) => `#${ticketId || id}`,
                isMain: true,
              },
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
            onRowClick={mayLog ? setOpened : undefined}
            values={sale?.__typename === "CashContract" ? [...sale.scaleTickets].reverse() : []}
          />
        )}
      </ReadingView>
      {opened && (
        <ScaleTicketModal
          contract={contract}
          onClose={() => setOpened(undefined)}
          scaleTicket={opened}
        />
      )}
    </section>
  );
};
