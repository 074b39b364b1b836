import { createScaleTicketRequests } from "@/collection/graphql/contracts";
import type { ScaleTicketFragment } from "@/collection/graphql/generated";
import { useRecordForm } from "@/components/ro-ru/record-form";
import { scaleTicketSchema } from "./scaleTicketSchema";

interface ScaleTicketFormOptions {
  contractId: number;
  onSaved: () => void;
  /** Without one the form logs a new ticket. */
  scaleTicket?: ScaleTicketFragment;
}

const toValues = (ticket?: ScaleTicketFragment) => ({
  date: ticket?.date ?? null,
  dockAmount: ticket?.dockAmount ?? null,
  grossAmount: ticket?.grossAmount ?? null,
  moisturePercentage: ticket?.moisturePercentage ?? null,
  netAmount: ticket?.netAmount ?? null,
  netWeight: ticket?.netWeight ?? null,
  ticketId: ticket?.ticketId ?? "",
});

/** The form of what was weighed of a contract's grain, wherever it stands. `ScaleTicketRows` are its rows. */
export const useScaleTicketForm = ({ contractId, onSaved, scaleTicket }: ScaleTicketFormOptions) =>
  useRecordForm({
    onSaved,
    record: scaleTicket,
    requests: createScaleTicketRequests(contractId),
    schema: scaleTicketSchema,
    toValues,
  });
