/*
 * Gives a cash contract a buyer name fit for comparing, and reads the status PENDING as OPEN.
 */
import type { TypePolicy } from "@apollo/client";
import { replacedList } from "./replacedList";
import { sameFuturesMonth } from "./sameFuturesMonth";

export const CashContractTypePolicy: TypePolicy = {
  fields: {
    // A buyer of nothing but spaces is "unassigned" too, hence `||`.
    buyerName: (_, { readField }) =>
      readField<string>("buyer")?.toLowerCase().trim() || "unassigned",
    contractStatus: (status?: string) => (status === "PENDING" ? "OPEN" : status),
    contractSubtype: (_, { readField }) => readField("contractType"),
    scaleTickets: replacedList,
    underlying: sameFuturesMonth,
  },
};
