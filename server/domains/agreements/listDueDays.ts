import { listPaymentDays, type Period } from "@/lib/paymentDays";
import type { LeaseRecord, LoanRecord, Payment, RevenueRecord } from "./agreementRecords.ts";
import { findMaturity } from "./agreements.ts";

export type Agreement = LeaseRecord | LoanRecord | RevenueRecord;

export const isLease = (agreement: Agreement): agreement is LeaseRecord => "landlord" in agreement;
export const isLoan = (agreement: Agreement): agreement is LoanRecord => "lenderName" in agreement;

const termOf = (agreement: Agreement): Period =>
  isLease(agreement)
    ? { first: `${agreement.startYear}-01-01`, last: `${agreement.endYear}-12-31` }
    : { first: agreement.startDate, last: findMaturity(agreement) };

/**
 * The days of a period on which an agreement's payment is due. A year from March 1 on ends on March 1, but
 * has one payment a year: nobody pays back a loan on the day he gets it, nor rent for the time after.
 */
export const listDueDays = (agreement: Agreement, payment: Payment, period: Period) => {
  const term = termOf(agreement);
  const listIn = (days: Period) => listPaymentDays(payment, term, days);
  const isDueOn = (day: string) => listIn({ first: day, last: day }).length > 0;
  const due = listIn(period);
  if (isLease(agreement) || !isDueOn(term.first) || !isDueOn(term.last)) return due;
  const surplus = isLoan(agreement) ? term.first : term.last;
  return due.filter((day) => day !== surplus);
};
