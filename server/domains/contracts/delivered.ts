import maxBy from "lodash-es/maxBy.js";
import partition from "lodash-es/partition.js";
import { roundDecimal, sumDecimals } from "@/lib/decimal";
import type { Records, Stored } from "../../records.ts";
import type { CashRecord, CashValues, TicketValues } from "./contractRecords.ts";

type Ticket = Stored<TicketValues>;

const listTickets = ({ id }: CashRecord, records: Records) =>
  records.related<TicketValues>("ScaleTicket", "contractId", id);

const weigh = (tickets: Ticket[]) => sumDecimals(tickets.map(({ netAmount }) => netAmount ?? 0));

/** What has left the farm for a contract, by its scale tickets and by what was entered. */
export const getDelivered = (contract: CashRecord, records: Records): number => {
  const { deliveredBesideTickets: beside = 0, ticketsAtMost } = contract;
  const [corrected, others] = partition(
    listTickets(contract, records),
    ({ id }) => id <= (ticketsAtMost?.lastTicket ?? 0),
  );
  const counted = Math.min(weigh(corrected), ticketsAtMost?.quantity ?? 0);
  return Math.max(0, roundDecimal(counted + weigh(others) + beside, 2));
};

/**
 * Takes what the farm enters for all that was delivered by now. Tickets that are logged later come on
 * top, and one that is deleted takes along no more than it has brought.
 */
export const enterDelivered = (
  delivered: number | null,
  records: Records,
  contract?: CashRecord,
): Partial<CashValues> => {
  // Forms send back what they were told.
  if (contract && delivered === getDelivered(contract, records)) return {};
  const tickets = contract ? listTickets(contract, records) : [];
  const weighed = weigh(tickets);
  const last = maxBy(tickets, "id");
  if (last && delivered !== null && delivered < weighed) {
    const ticketsAtMost = { lastTicket: last.id, quantity: delivered };
    return { deliveredBesideTickets: 0, ticketsAtMost };
  }
  const beside = delivered === null ? 0 : roundDecimal(delivered - weighed, 2);
  return { deliveredBesideTickets: beside, ticketsAtMost: null };
};
