import type { Domain } from "../domain.ts";
import { demandValid } from "../refusal.ts";

const isPercentage = (value: unknown) => Number(value) >= 0 && Number(value) <= 100;

/** Whoever hauls grain writes down its tickets, also where the contracts are none of his business. */
export const scaleTickets: Domain = {
  rights: { read: "scale_tickets", write: "scale_tickets", delete: "scale_tickets" },
  records: {
    ScaleTicket: {
      save: (values, { records }, before) => {
        const { contractId } = { ...before, ...values };
        records.demand("CashContract", contractId);
        const { grossAmount, moisturePercentage, netAmount, netWeight } = values;
        demandValid({
          grossAmount: Number(grossAmount ?? 0) >= 0,
          moisturePercentage: isPercentage(moisturePercentage ?? 0),
          netAmount: Number(netAmount ?? 0) >= 0,
          netWeight: Number(netWeight ?? 0) >= 0,
        });
        return { ...values, contractId };
      },
    },
  },
};
