import dayjs from "dayjs";
import sumBy from "lodash-es/sumBy.js";
import { listPaymentDays, type Period } from "@/lib/paymentDays";
import type { Records } from "../../records.ts";
import {
  agreementTypes,
  type LeaseRecord,
  type LoanRecord,
  type RevenueRecord,
} from "../agreements/agreementRecords.ts";
import { findMaturity } from "../agreements/agreements.ts";
import { acresOf, type FieldRecord } from "../fields/fieldRules.ts";
import type { TabularReport } from "./report.ts";
import { tell } from "./tell.ts";

type Agreement = LeaseRecord | LoanRecord | RevenueRecord;

const isLease = (agreement: Agreement): agreement is LeaseRecord => "landlord" in agreement;
const isLoan = (agreement: Agreement): agreement is LoanRecord => "lenderName" in agreement;

/** Who pays or is paid, and for what. */
const describe = (agreement: Agreement) => {
  if (isLease(agreement)) {
    const { firstName, lastName, organization } = agreement.landlord;
    return { kind: "Lease", partner: organization || `${firstName} ${lastName}`.trim() };
  }
  if (isLoan(agreement)) return { kind: "Loan", partner: agreement.lenderName };
  return { kind: "Revenue", partner: tell("AgreementRevenueSource", agreement.revenueSource) };
};

const termOf = (agreement: Agreement): Period =>
  isLease(agreement)
    ? { first: `${agreement.startYear}-01-01`, last: `${agreement.endYear}-12-31` }
    : { first: agreement.startDate, last: findMaturity(agreement) };

const listPayments = (agreement: Agreement, period: Period, records: Records) => {
  const fields = agreement.fields.flatMap((id) => records.get<FieldRecord>("Field", id) ?? []);
  const acres = sumBy(fields, acresOf);
  return agreement.paymentSchedules.flatMap((payment) =>
    listPaymentDays(payment, termOf(agreement), period).map((date) => ({
      date,
      // It is a name, not a number to reckon with.
      agreement: String(agreement.id),
      ...describe(agreement),
      fields: fields.map(({ name }) => name).join(", "),
      amount: payment.amount * (payment.amountRate === "PER_ACRE" ? acres : 1),
    })),
  );
};

/** What is to be paid for land, or comes in for it. */
export const landReport: TabularReport = {
  id: "land-payments",
  title: "Land payments",
  description: "What is due by your leases, loans and revenue agreements in the days ahead.",
  type: "tabular",
  areas: ["agreements"],
  parameters: () => [
    { id: "agreements", type: "land_agreements", title: "Land agreements" },
    { id: "days", type: "int", title: "Days ahead (365 if empty)" },
  ],
  columns: () => [
    { id: "date", title: "Due", kind: "day", isRequired: true },
    { id: "agreement", title: "Agreement" },
    { id: "kind", title: "Kind", isRequired: true },
    { id: "partner", title: "With", isRequired: true },
    { id: "fields", title: "Fields" },
    { id: "amount", title: "Amount", kind: "money", isRequired: true },
  ],
  run: (given, { records }) => {
    const wanted = given.idsOf("agreements");
    const days = given.wholeOf("days", 1, 36_500, 365);
    const period = {
      first: dayjs().format("YYYY-MM-DD"),
      last: dayjs().add(days, "day").format("YYYY-MM-DD"),
    };
    const rows = agreementTypes
      .flatMap((type) => records.list(type, { id: wanted }) as Agreement[])
      .flatMap((agreement) => listPayments(agreement, period, records))
      .sort((a, b) => a.date.localeCompare(b.date));
    return { rows };
  },
};
