import groupBy from "lodash-es/groupBy.js";
import sum from "lodash-es/sum.js";
import { roundDecimal } from "@/lib/decimal";
import type { Period } from "@/lib/paymentDays";
import type { Records } from "../../records.ts";
import { listLand } from "../agreements/agreementLand.ts";
import type {
  LeaseRecord,
  LoanRecord,
  LoanValues,
  RevenueRecord,
  RevenueValues,
} from "../agreements/agreementRecords.ts";
import { type Agreement, listDueDays } from "../agreements/listDueDays.ts";
import { acresOf, type FieldRecord } from "../fields/fieldRules.ts";
import { type Book, blankBook, type Expense, type Revenue } from "./book.ts";
import { shareOut, toCents } from "./cents.ts";
import type { GrownCrop } from "./grownCrops.ts";
import type { Leases } from "./leases.ts";

/** Land on which nothing grows, with what it costs and earns all the same. */
export interface IdleLand {
  acres: number;
  book: Book;
  /** None for what was deleted while its agreements last. */
  field: FieldRecord | null;
}

/** Additional rent for a good harvest. */
const adjustRent = ({ terms }: LeaseRecord, { acres, commodity, yield: total }: GrownCrop) =>
  sum(
    terms.map(({ amount, commodity: adjusted, termType, yieldTrigger }) => {
      const isDue =
        termType === "YIELD_ADJUSTMENT" &&
        adjusted === commodity.id &&
        // A field's bushels are rounded, so 180 an acre may come to a hair less than 180 times its acres.
        roundDecimal((total ?? 0) / acres, 2) >= (yieldTrigger ?? 0);
      return isDue ? toCents((amount ?? 0) * acres) : 0;
    }),
  );

/**
 * Books what the land costs and earns in a calendar year. Each field bears its own part, by its acres,
 * and hands it on to what grows there. Gives the land where nothing does.
 */
export const bookLand = (
  crops: readonly GrownCrop[],
  { leases }: Leases,
  year: number,
  records: Records,
) => {
  const calendarYear: Period = { first: `${year}-01-01`, last: `${year}-12-31` };
  const cropsByField = groupBy(crops, ({ field }) => field.id);
  const idleLand = new Map<number | undefined, IdleLand>();

  const bookOn = (field: FieldRecord | null, cents: number, category: Expense | Revenue) => {
    const grown = field && cropsByField[field.id];
    if (!grown) {
      if (!cents) return;
      const acres = field ? acresOf(field) : 0;
      const idle = idleLand.get(field?.id) ?? { acres, book: blankBook(), field };
      idle.book[category] += cents;
      idleLand.set(field?.id, idle);
      return;
    }
    const shares = shareOut(
      cents,
      grown.map(({ acres }) => acres),
    );
    for (const [index, { book }] of grown.entries()) book[category] += shares[index];
  };

  const open = (agreement: Agreement) => {
    const land = listLand(agreement, records);
    const fields = land.map(({ field }) => field);
    const acres = land.map((part) => part.acres);
    const spread = (amount: number, rate?: string | null) =>
      rate === "PER_ACRE"
        ? acres.map((acre) => toCents(amount * acre))
        : shareOut(toCents(amount), acres);
    const sumByField = (amounts: number[][]) =>
      fields.map((_, index) => sum(amounts.map((amount) => amount[index])));
    return {
      acres,
      fields,
      spread,
      sumByField,
      payments: sumByField(
        agreement.paymentSchedules.map((payment) =>
          spread(
            payment.amount * listDueDays(agreement, payment, calendarYear).length,
            payment.amountRate,
          ),
        ),
      ),
    };
  };

  for (const lease of leases) {
    const { acres, fields, payments, spread, sumByField } = open(lease);
    const rents = sumByField(
      lease.terms
        .filter(({ termType }) => termType === "BASE_RENT")
        .map(({ amount, baseRentRate }) => spread(amount ?? 0, baseRentRate)),
    );
    let due = sum(rents);
    for (const crop of fields.flatMap((field) => (field && cropsByField[field.id]) ?? [])) {
      const adjustment = adjustRent(lease, crop);
      crop.book.land_costs += adjustment;
      due += adjustment;
    }
    // The payments settle the rent of all fields together. Only what they come to beyond it is a cost of its own.
    const surplus = shareOut(Math.max(sum(payments) - due, 0), acres);
    for (const [index, field] of fields.entries()) {
      bookOn(field, rents[index] + surplus[index], "land_costs");
    }
  }

  const bookPayments = (agreement: LoanRecord | RevenueRecord, category: Expense | Revenue) => {
    const { fields, payments } = open(agreement);
    for (const [index, field] of fields.entries()) bookOn(field, payments[index], category);
  };
  for (const loan of records.list<LoanValues>("LoanAgreement")) bookPayments(loan, "land_costs");
  for (const agreement of records.list<RevenueValues>("RevenueAgreement"))
    bookPayments(agreement, "land_revenue");

  return [...idleLand.values()];
};
