import type { Domain } from "../domain.ts";

/** Whoever hauls grain writes down its tickets, also where the contracts are none of his business. */
export const scaleTickets: Domain = {
  rights: { read: "scale_tickets", write: "scale_tickets", delete: "scale_tickets" },
  records: {
    ScaleTicket: {
      save: (values, { records }, before) => {
        const { contractId } = { ...before, ...values };
        records.demand("CashContract", contractId);
        return { ...values, contractId };
      },
    },
  },
};
