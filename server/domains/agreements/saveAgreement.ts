/*
 * Checks what is sent of a lease, loan or revenue agreement and completes it for storage. The
 * three save functions go the same way: they prepare the sent values, lay them over the stored
 * record if there is one, and check the merged result. They return the prepared values, not the
 * merged record. Land gets special care on the way, as withLand decides whether the fields have
 * really changed and whether the acres of deleted ones are let go.
 */
import omit from "lodash-es/omit.js";
import pick from "lodash-es/pick.js";
import xor from "lodash-es/xor.js";
import type { AgreementLeaseTermType } from "@/collection/graphql/generated";
import { isDay } from "../../calendar.ts";
import { demandPresent, demandValid } from "../../refusal.ts";
import type { Visit } from "../../visit.ts";
import {
  type Landlord,
  type LeaseRecord,
  type LeaseTerm,
  type LeaseValues,
  type LoanRecord,
  type LoanValues,
  landlordTexts,
  type Payment,
  type RevenueRecord,
  type RevenueValues,
} from "./agreementRecords.ts";

const blank = { attachments: [], notes: "", paymentSchedules: [] };

/**
 * Both bounds are included. Strings and fractions fail, as Number.isInteger converts nothing.
 */
const isWhole = (value: unknown, least: number, most: number) =>
  Number.isInteger(value) && Number(value) >= least && Number(value) <= most;
const isPercentage = (value: unknown) => typeof value === "number" && value >= 0 && value <= 100;
/**
 * Zero is refused here, though it will do as a percentage.
 */
const isAmount = (value: unknown) => typeof value === "number" && value > 0;

/** Centuries are as much as anybody has signed for. */
const isTerm = ({ termLength, termUnit }: Pick<LoanValues, "termLength" | "termUnit">) =>
  isWhole(termLength, 1, termUnit === "MONTH" ? 12_000 : 1000);

/**
 * A missing day passes as 1, but a yearly payment must name its month. The month of a monthly
 * payment is not looked at.
 */
const isPayment = (payment: Payment) =>
  isAmount(payment.amount) &&
  Boolean(payment.amountRate) &&
  Boolean(payment.paymentPeriod) &&
  isWhole(payment.paymentInterval, 1, 1000) &&
  isWhole(payment.paymentDay ?? 1, 1, 31) &&
  (payment.paymentPeriod === "MONTH" || isWhole(payment.paymentMonth, 1, 12));

type Shared = Pick<LeaseValues, "attachments" | "fields" | "notes" | "paymentSchedules">;

/**
 * Takes the merged agreement and the changes apart: the whole must have land and valid payments,
 * but only fields that are sent now must still exist.
 */
const checkShared = (
  { fields, paymentSchedules }: Shared,
  changes: Partial<Shared>,
  { records }: Visit,
) => {
  // Missing or null fields are refused like an empty list, as undefined > 0 is false. An empty
  // list of payments passes.
  demandValid({
    fields: fields?.length > 0,
    paymentSchedules: paymentSchedules.every(isPayment),
  });
  // A field may have gone since the agreement was made.
  demandPresent({ fields: changes.fields?.every((id) => records.get("Field", id)) ?? true });
};

/** The keys that were emptied go back to what a new agreement has. */
const withBlanks = <Values extends Partial<Shared>>(sent: Values): Values => ({
  ...sent,
  ...Object.fromEntries(
    Object.entries(blank).filter(([key]) => key in sent && Object(sent)[key] === null),
  ),
});

/**
 * Forms send the fields back with every change. What was deleted of the land stays with the agreement
 * until somebody changes which fields it is about.
 */
const withLand = <Values extends Partial<Shared>>(
  sent: Values,
  { records }: Visit,
  before?: Shared,
) => {
  // A change that does not mention fields leaves the former acres alone too.
  if (sent.fields === undefined) return sent;
  // Undefined for a new agreement, whose fields therefore never count as the same.
  const standing = before?.fields.filter((id) => records.get("Field", id));
  // The order of ids does not matter to xor. If [1, 2] is stored and 2 was deleted, sending [1]
  // leaves no difference, so the stored list and the acres stay. Sending [1, 3] leaves 3, so the
  // new list is taken and the acres become 0.
  const isSame = standing && !xor(sent.fields, standing).length;
  return isSame ? omit(sent, "fields") : { ...sent, formerAcres: 0 };
};

const termTypes: Record<AgreementLeaseTermType, string> = {
  BASE_RENT: "BaseRentLeaseTerm",
  CROP_SHARE: "YieldShareLeaseTerm",
  EXPENSE_SHARE: "ExpenseShareLeaseTerm",
  YIELD_ADJUSTMENT: "YieldAdjustmentLeaseTerm",
};

/**
 * The checks are functions so that only the one for the term's own type runs.
 */
const isLeaseTerm = (term: LeaseTerm, { records }: Visit) =>
  ({
    BASE_RENT: () => isAmount(term.amount) && Boolean(term.baseRentRate),
    CROP_SHARE: () => isPercentage(term.tenantRevenueAllocation),
    // A missing share becomes -1 and fails, where Number(null) would be 0 and pass.
    EXPENSE_SHARE: () =>
      Number(term.tenantCostAllocation ?? -1) >= 0 && Boolean(term.expenseCategory),
    YIELD_ADJUSTMENT: () =>
      isAmount(term.amount) &&
      isWhole(term.yieldTrigger, 1, 1_000_000) &&
      records.get("Commodity", term.commodity) !== undefined,
  })[term.termType]();

const noLandlord = Object.fromEntries(landlordTexts.map((name) => [name, ""]));

type SentLease = Partial<LeaseValues> & Partial<Record<keyof Landlord, string | null>>;

/** The landlord's texts are sent beside the agreement's own values. */
const readLandlord = (sent: SentLease, before?: LeaseRecord) => {
  // Only texts that were sent are picked: one that is left out keeps its stored value, while null
  // empties it.
  const texts = Object.entries(pick(sent, landlordTexts)).map(([key, text]) => [key, text ?? ""]);
  // Later parts win, so single texts go over a landlord sent as a whole, and that over the stored
  // one.
  return { ...noLandlord, ...before?.landlord, ...sent.landlord, ...Object.fromEntries(texts) };
};

/** Checks and completes what is about to be stored of a lease. */
export const saveLease = (sent: SentLease, visit: Visit, before?: LeaseRecord) => {
  const values = {
    ...(!before && blank),
    ...withLand(withBlanks(omit(sent, landlordTexts)), visit, before),
    landlord: readLandlord(sent, before),
    ...(sent.terms && {
      terms: sent.terms.map((term) => ({ ...term, __typename: termTypes[term.termType] })),
    }),
  };
  // Laying the change over the stored lease lets a new endYear be checked against a startYear that
  // was not sent.
  const lease = { ...before, ...values } as LeaseValues;
  const thisYear = new Date().getFullYear();
  demandValid({
    startYear: isWhole(lease.startYear, thisYear - 100, thisYear + 100),
    endYear: isWhole(lease.endYear, lease.startYear, thisYear + 100),
    terms: lease.terms?.length > 0 && lease.terms.every((term) => isLeaseTerm(term, visit)),
  });
  checkShared(lease, values, visit);
  return values;
};

export const saveLoan = (sent: Partial<LoanValues>, visit: Visit, before?: LoanRecord) => {
  // The blanks come first so that sent values win over them. For a stored loan the spread of false
  // adds nothing.
  const values = { ...(!before && blank), ...withLand(withBlanks(sent), visit, before) };
  const loan = { ...before, ...values } as LoanValues;
  demandValid({
    interestRate: isPercentage(loan.interestRate),
    lenderName: Boolean(loan.lenderName),
    loanType: Boolean(loan.loanType),
    originalBalance: isAmount(loan.originalBalance),
    startDate: isDay(loan.startDate),
    termLength: isTerm(loan),
  });
  checkShared(loan, values, visit);
  return values;
};

export const saveRevenue = (sent: Partial<RevenueValues>, visit: Visit, before?: RevenueRecord) => {
  const values = { ...(!before && blank), ...withLand(withBlanks(sent), visit, before) };
  const agreement = { ...before, ...values } as RevenueValues;
  demandValid({
    revenueSource: Boolean(agreement.revenueSource),
    startDate: isDay(agreement.startDate),
    termLength: isTerm(agreement),
  });
  checkShared(agreement, values, visit);
  return values;
};
