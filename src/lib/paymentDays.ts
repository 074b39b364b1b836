import dayjs, { type Dayjs } from "dayjs";

/** The first and the last day of something. */
export interface Period {
  first: string;
  last: string;
}

/** A payment that comes back, so many months or years apart. */
interface RecurringPayment {
  /** Without days of its own it lasts as long as its agreement. */
  startDate?: string | null;
  endDate?: string | null;
  paymentDay?: number | null;
  paymentInterval: number;
  /** From 1 on, for payments by the year. */
  paymentMonth?: number | null;
  paymentPeriod: "MONTH" | "YEAR";
}

/** The day of a month, or its last one where the month is shorter. */
const dayIn = (month: Dayjs, day: number) => month.date(Math.min(day, month.daysInMonth()));

/** The month of the first payment that isn't before the schedule begins. */
const findFirstMonth = (
  { paymentMonth, paymentPeriod }: RecurringPayment,
  start: Dayjs,
  day: number,
) => {
  const isYearly = paymentPeriod === "YEAR";
  const month = isYearly ? start.date(1).month((paymentMonth ?? 1) - 1) : start.date(1);
  const isTooEarly = dayIn(month, day).isBefore(start, "day");
  return isTooEarly ? month.add(1, isYearly ? "year" : "month") : month;
};

/** The days of a period on which payments are due, by an agreement of the given term. */
export const listPaymentDays = (
  payment: RecurringPayment,
  term: Period,
  period: Period,
): string[] => {
  const day = payment.paymentDay ?? 1;
  const end = [payment.endDate ?? term.last, period.last].sort()[0];
  const firstMonth = findFirstMonth(payment, dayjs(payment.startDate ?? term.first), day);
  // Years of five digits are written before all others, so the days below would never come to an end.
  if (firstMonth.isAfter(end)) return [];
  const step = payment.paymentInterval * (payment.paymentPeriod === "YEAR" ? 12 : 1);
  // Straight to the period: a schedule may have begun a century ago.
  const passed = dayjs(period.first).diff(firstMonth, "month");
  const days: string[] = [];
  for (let turn = Math.max(0, Math.floor(passed / step) - 1); ; turn++) {
    const due = dayIn(firstMonth.add(turn * step, "month"), day).format("YYYY-MM-DD");
    if (due > end) return days;
    if (due >= period.first) days.push(due);
  }
};
