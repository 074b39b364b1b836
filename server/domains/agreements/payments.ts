import dayjs, { type Dayjs } from "dayjs";
import type { Payment } from "./agreementRecords.ts";

/** The day of a month, or its last one where the month is shorter. */
const dayIn = (month: Dayjs, day: number) => month.date(Math.min(day, month.daysInMonth()));

const firstMonth = ({ paymentMonth, paymentPeriod }: Payment, start: Dayjs) =>
  paymentPeriod === "YEAR" ? start.month((paymentMonth ?? 1) - 1) : start;

/** How many payments of a schedule fall into a calendar year. */
export const countPayments = (payment: Payment, year: number, first: string, last: string) => {
  const start = dayjs(payment.startDate ?? first);
  const end = dayjs(payment.endDate ?? last);
  const day = payment.paymentDay ?? 1;
  const months = payment.paymentPeriod === "YEAR" ? 12 : 1;
  const earliest = firstMonth(payment, start.date(1));
  const isTooEarly = dayIn(earliest, day).isBefore(start, "day");
  const begin = isTooEarly ? earliest.add(months, "month") : earliest;

  const step = months * payment.paymentInterval;
  const before = Math.max(0, Math.floor(((year - begin.year() - 1) * 12) / step));
  let count = 0;
  for (let turn = before; ; turn++) {
    const date = dayIn(begin.add(turn * step, "month"), day);
    if (date.year() > year || date.isAfter(end, "day")) return count;
    if (date.year() === year) count++;
  }
};
