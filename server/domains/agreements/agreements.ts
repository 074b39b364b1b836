/*
 * Registers leases, loans and revenue agreements with the rights they need, the functions that
 * check them before they are stored, and the resolvers for values that are worked out on demand.
 * Summaries are put together from the terms, the balance or the payments of a record. The end of a
 * lease follows from its last year, while the other two kinds share findMaturity, which
 * listDueDays uses as well.
 */
import dayjs from "dayjs";
import type { Domain, Resolver } from "../../domain.ts";
import {
  agreementTypes,
  type LeaseRecord,
  type LeaseTerm,
  type LoanRecord,
  type Payment,
  type RevenueRecord,
} from "./agreementRecords.ts";
import { saveLease, saveLoan, saveRevenue } from "./saveAgreement.ts";

const dollars = new Intl.NumberFormat("en-US", { currency: "USD", style: "currency" });

/**
 * Cents are cut only when they are zero: 260 becomes $260, but 250.5 stays $250.50.
 */
const formatDollars = (amount: number) => dollars.format(amount).replace(/\.00$/, "");

const describeAmount = (amount: unknown, rate: unknown) =>
  `${formatDollars(Number(amount))}${rate === "PER_ACRE" ? " / ac" : ""}`;

const describeTerm = (term: LeaseTerm) => {
  if (term.termType === "BASE_RENT") return describeAmount(term.amount, term.baseRentRate);
  if (term.termType === "CROP_SHARE") return `${term.tenantRevenueAllocation}% of the crop`;
  if (term.termType === "EXPENSE_SHARE") return `${term.tenantCostAllocation}% of the costs`;
  // What remains is a yield adjustment, always told per acre: an amount of 2 and a trigger of 180
  // give "$2 / ac above 180".
  return `${describeAmount(term.amount, "PER_ACRE")} above ${term.yieldTrigger}`;
};

const describePayment = ({ amount, amountRate, paymentInterval, paymentPeriod }: Payment) => {
  const period = paymentPeriod.toLowerCase();
  // An interval of 1 with MONTH gives "a month", and 3 gives "every 3 months".
  const often = paymentInterval === 1 ? `a ${period}` : `every ${paymentInterval} ${period}s`;
  return `${describeAmount(amount, amountRate)} ${often}`;
};

/**
 * Spread into the resolvers of each kind before its own, so an entry of the same name there would
 * win.
 */
const ofEveryKind: Record<string, Resolver> = {
  creationDate: ({ created }) => created.slice(0, 10),
  displayId: ({ id }) => `${id}`,
  enterprise: (_, __, { records }) => records.demand("Enterprise", records.farm),
};

/** The same day, months or years later. */
export const findMaturity = ({ startDate, termLength, termUnit }: LoanRecord | RevenueRecord) =>
  dayjs(startDate)
    .add(termLength, termUnit === "MONTH" ? "month" : "year")
    .format("YYYY-MM-DD");

const LeaseAgreement: Record<string, Resolver> = {
  ...ofEveryKind,
  agreementSummary: ({ terms }: LeaseRecord) => terms.map(describeTerm).join(", "),
  agreementType: () => "LEASE",
  maturityDate: ({ endYear }: LeaseRecord) => `${endYear}-12-31`,
  startDate: ({ startYear }: LeaseRecord) => `${startYear}-01-01`,
  // Both years count, so 2025 to 2027 gives 3 and a lease within one year gives 1.
  termLength: ({ endYear, startYear }: LeaseRecord) => endYear - startYear + 1,
  termUnit: () => "YEAR",
};

const LoanAgreement: Record<string, Resolver> = {
  ...ofEveryKind,
  agreementSummary: ({ interestRate, originalBalance }: LoanRecord) =>
    `${formatDollars(originalBalance)} at ${interestRate}%`,
  agreementType: () => "LOAN",
  maturityDate: findMaturity,
  subType: ({ loanType }: LoanRecord) => loanType,
};

const RevenueAgreement: Record<string, Resolver> = {
  ...ofEveryKind,
  agreementSummary: ({ paymentSchedules }: RevenueRecord) =>
    paymentSchedules.map(describePayment).join(", ") || "No payments",
  agreementType: () => "REVENUE",
  maturityDate: findMaturity,
  subType: ({ revenueSource }: RevenueRecord) => revenueSource,
};

/**
 * Serves both mutations: where no ids are sent, the single id becomes a list of one.
 */
const deleteAgreements: Resolver = (_, { id, ids = [id] }, visit) => {
  for (const one of ids) {
    // An id does not tell the kind, so it is looked up among all three, and the record's own type
    // name says what to remove.
    const agreement = visit.records.demand(agreementTypes, one);
    visit.remove(agreement.__typename, agreement.id);
  }
  return { ok: true };
};

/** Leases, loans, and what land earns beside its crops. */
export const agreements: Domain = {
  rights: { read: "agreements", write: "agreements", delete: "agreements" },
  records: {
    LeaseAgreement: { save: saveLease },
    LoanAgreement: { save: saveLoan },
    RevenueAgreement: { save: saveRevenue },
  },
  resolvers: {
    Mutation: { deleteAgreement: deleteAgreements, deleteAgreements },
    LeaseAgreement,
    LoanAgreement,
    RevenueAgreement,
  },
};
