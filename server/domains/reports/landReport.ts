/*
 * Lists the payments that fall due from today on, for leases, loans and revenue agreements alike.
 * Each agreement is turned into one function for each of its payment schedules, and the report
 * calls these one by one, so that it can stop once there are too many rows. What is left is sorted
 * by day, since the schedules come one after the other.
 */
import dayjs from "dayjs";
import sumBy from "lodash-es/sumBy.js";
import type { Period } from "@/lib/paymentDays";
import type { Records } from "../../records.ts";
import { invalid } from "../../refusal.ts";
import { listLand } from "../agreements/agreementLand.ts";
import { agreementTypes, nameLandlord } from "../agreements/agreementRecords.ts";
import { type Agreement, isLease, isLoan, listDueDays } from "../agreements/listDueDays.ts";
import { tell } from "./tell.ts";
import { createTabularReport } from "./toTable.ts";

/** Who pays or is paid, and for what. */
const describe = (agreement: Agreement) => {
  // The order narrows the type: what is neither a lease nor a loan has a revenue source.
  if (isLease(agreement)) return { kind: "Lease", partner: nameLandlord(agreement.landlord) };
  if (isLoan(agreement)) return { kind: "Loan", partner: agreement.lenderName };
  return { kind: "Revenue", partner: tell("AgreementRevenueSource", agreement.revenueSource) };
};

/** One function for each schedule, which lists its payments. */
const openSchedules = (agreement: Agreement, period: Period, records: Records) => {
  // The land is looked up once for an agreement, and its schedules share the acres and the names.
  // A piece of land without a field adds no name, but its acres still count.
  const land = listLand(agreement, records);
  const acres = sumBy(land, "acres");
  const facts = {
    // It is a name, not a number to reckon with.
    agreement: String(agreement.id),
    ...describe(agreement),
    fields: land.flatMap(({ field }) => field?.name ?? []).join(", "),
  };
  return agreement.paymentSchedules.map((payment) => () => {
    // At 50 for each acre, 200 acres make 10,000. An amount with another rate is taken as it
    // stands.
    const amount = payment.amount * (payment.amountRate === "PER_ACRE" ? acres : 1);
    const days = listDueDays(agreement, payment, period);
    return days.map((date) => ({ ...facts, amount, date }));
  });
};

/** Twenty leases with a rent by the month have as many in eighty years. */
const MOST_PAYMENTS = 20_000;

/** What is to be paid for land, or comes in for it. */
export const landReport = createTabularReport({
  id: "land-payments",
  title: "Land payments",
  description: "What is due by your leases, loans and revenue agreements in the days ahead.",
  areas: ["agreements"],
  parameters: () => [
    { id: "agreements", type: "land_agreements", title: "Land agreements" },
    { id: "days", type: "int", title: "Days ahead (365 if empty)" },
  ],
  list: (given, { records }) => {
    const wanted = given.idsOf("agreements");
    const days = given.wholeOf("days", 1, 36_500, 365);
    // Both ends are texts of the same form as the days of the rows. With 365 days ahead, today is
    // the first day and the 365th day after it the last.
    const period = {
      first: dayjs().format("YYYY-MM-DD"),
      last: dayjs().add(days, "day").format("YYYY-MM-DD"),
    };
    const schedules = agreementTypes
      .flatMap((type) => records.list(type, { id: wanted }) as Agreement[])
      .flatMap((agreement) => openSchedules(agreement, period, records));
    const rows: ReturnType<(typeof schedules)[number]> = [];
    for (const listDue of schedules) {
      // Only here are the days of a schedule worked out.
      rows.push(...listDue());
      // Counted after each schedule, so the list outgrows the limit by no more than one schedule
      // before the question is refused.
      if (rows.length > MOST_PAYMENTS) throw invalid({ days: "too many" });
    }
    // Days written as "2024-04-15" sort by time when compared as texts.
    return rows.sort((a, b) => a.date.localeCompare(b.date));
  },

  columns: () => [
    { id: "date", title: "Due", kind: "day", isRequired: true, read: ({ date }) => date },
    { id: "agreement", title: "Agreement", read: ({ agreement }) => agreement },
    { id: "kind", title: "Kind", isRequired: true, read: ({ kind }) => kind },
    { id: "partner", title: "With", isRequired: true, read: ({ partner }) => partner },
    { id: "fields", title: "Fields", read: ({ fields }) => fields },
    {
      id: "amount",
      title: "Amount",
      kind: "money",
      isRequired: true,
      read: ({ amount }) => amount,
    },
  ],
});
