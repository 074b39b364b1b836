import type { Domain } from "../domain.ts";
import { demandPresent, demandValid } from "../refusal.ts";
import type { Visit } from "../visit.ts";

const isPercentage = (value: unknown) => Number(value) >= 0 && Number(value) <= 100;

/**
 * Its contract counts as changed: whoever saves the contract at that moment sends back what was delivered
 * before, and would take the ticket out again.
 */
const markContract = (contractId: unknown, { records }: Visit) => {
  if (records.get("CashContract", contractId)) records.update("CashContract", contractId, {});
};

/**
 * Whoever hauls grain writes down its tickets, also where the contracts are none of his business. They
 * belong to their contract as well, and so to whoever keeps the contracts.
 */
const writers = ["contracts", "scale_tickets"] as const;

export const scaleTickets: Domain = {
  rights: { read: "scale_tickets", write: writers, delete: writers },
  records: {
    ScaleTicket: {
      removed: ({ contractId }, visit) => markContract(contractId, visit),
      save: (values, visit, before) => {
        const { contractId } = { ...before, ...values };
        demandPresent({ contractId: visit.records.get("CashContract", contractId) !== undefined });
        const { grossAmount, moisturePercentage, netAmount, netWeight } = values;
        demandValid({
          grossAmount: Number(grossAmount ?? 0) >= 0,
          moisturePercentage: isPercentage(moisturePercentage ?? 0),
          netAmount: Number(netAmount ?? 0) >= 0,
          netWeight: Number(netWeight ?? 0) >= 0,
        });
        markContract(contractId, visit);
        return { ...values, contractId };
      },
    },
  },
};
