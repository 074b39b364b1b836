/*
 * Checks `listPaymentDays` for the year 2024: each row changes a monthly payment and names the
 * days expected, joined into one text. An empty text means that nothing is due.
 */
import { expect, test } from "vitest";
import { listPaymentDays } from "./paymentDays";

type Payment = Parameters<typeof listPaymentDays>[0];

/**
 * Beginning on the 20th matters: March 15 is too early, so half-yearly payments run from April
 * 2020 and reach April and October 2024. Day 31 still fits March, and 50 months later comes May
 * 2024.
 */
const term = { first: "2020-03-20", last: "2030-12-31" };

test.each<[Partial<Payment>, string]>([
  [{ paymentInterval: 6, paymentDay: 15 }, "2024-04-15, 2024-10-15"],
  [{ paymentInterval: 5, paymentDay: 31 }, "2024-05-31, 2024-10-31"],
  [{ paymentPeriod: "YEAR", paymentMonth: 3, paymentDay: 1 }, "2024-03-01"],
  [{ paymentPeriod: "YEAR", paymentMonth: 2, paymentDay: 29 }, "2024-02-29"],
  // From March 2021 on, every other year.
  [{ paymentPeriod: "YEAR", paymentMonth: 3, paymentDay: 1, paymentInterval: 2 }, ""],
  [
    { paymentInterval: 3, paymentDay: 1, endDate: "2024-07-01" },
    "2024-01-01, 2024-04-01, 2024-07-01",
  ],
  [{ startDate: "2024-11-05", paymentDay: 5 }, "2024-11-05, 2024-12-05"],
  [{ startDate: "2025-01-01" }, ""],
])("payments by %o are due on %s", (payment, days) => {
  const schedule: Payment = {
    ...{ paymentInterval: 1, paymentPeriod: "MONTH" },
    ...payment,
  };
  const year = { first: "2024-01-01", last: "2024-12-31" };
  expect(listPaymentDays(schedule, term, year).join(", ")).toBe(days);
});

// Day 1 lies before December 31, so the first payment moves to January of the year 10000, which
// must be turned away before the search begins.
test("payments from the end of the calendar on take no time to find", () => {
  const schedule: Payment = {
    paymentInterval: 1,
    paymentPeriod: "MONTH",
    startDate: "9999-12-31",
  };
  const year = { first: "2024-01-01", last: "2024-12-31" };
  const days = Array.from({ length: 100 }, () => listPaymentDays(schedule, term, year));
  expect(days.flat()).toEqual([]);
});
