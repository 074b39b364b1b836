/*
 * Describes what is stored of the three kinds of agreement, as a common part for land, notes and
 * payments that is joined with the values of each kind. The two lists of names exist at run time
 * too, so that other code can loop over them.
 */
import type {
  AgreementLeaseTermType,
  AgreementLoanType,
  AgreementRevenueSource,
  AgreementTermUnit,
} from "@/collection/graphql/generated";
import type { Stored } from "../../records.ts";

export const agreementTypes = ["LeaseAgreement", "LoanAgreement", "RevenueAgreement"] as const;

export const landlordTexts = [
  "addressLine1",
  "addressLine2",
  "city",
  "email",
  "firstName",
  "lastName",
  "organization",
  "phone",
  "postalCode",
  "state",
] as const;

export type Landlord = Record<(typeof landlordTexts)[number], string>;

/**
 * An organization goes before a person's name. If all three texts are empty, so is the result, and
 * findLandlord drops it.
 */
export const nameLandlord = ({ firstName, lastName, organization }: Landlord) =>
  organization || `${firstName} ${lastName}`.trim();

export type LeaseTerm = {
  id: number;
  __typename: string;
  termType: AgreementLeaseTermType;
  amount?: number | null;
  baseRentRate?: "PER_ACRE" | "TOTAL" | null;
  commodity?: number | null;
  expenseCategory?: string | null;
  tenantCostAllocation?: number | null;
  tenantRevenueAllocation?: number | null;
  yieldTrigger?: number | null;
};

export type Payment = {
  id: number;
  amount: number;
  amountRate: "PER_ACRE" | "TOTAL";
  startDate?: string | null;
  endDate?: string | null;
  /**
   * Counts as 1 when missing. In a shorter month the last day is taken, so 31 means April 30.
   */
  paymentDay?: number | null;
  paymentInterval: number;
  /**
   * Counted from 1, and demanded on saving when the period is a year.
   */
  paymentMonth?: number | null;
  paymentPeriod: AgreementTermUnit;
};

type OfEveryKind = {
  attachments: object[];
  fields: number[];
  /** Of fields that were deleted since somebody last changed which ones the agreement is about. */
  formerAcres?: number;
  notes: string;
  paymentSchedules: Payment[];
};

/** A lease lasts whole crop years, the others from a day on. */
export type LeaseValues = OfEveryKind & {
  startYear: number;
  /**
   * Included in the lease: 2025 to 2027 is three years.
   */
  endYear: number;
  landlord: Landlord;
  terms: LeaseTerm[];
};

type Term = { startDate: string; termLength: number; termUnit: AgreementTermUnit };

export type LoanValues = OfEveryKind &
  Term & {
    interestRate: number;
    lenderName: string;
    loanType: AgreementLoanType;
    originalBalance: number;
  };

export type RevenueValues = OfEveryKind & Term & { revenueSource: AgreementRevenueSource };

export type LeaseRecord = Stored<LeaseValues>;
export type LoanRecord = Stored<LoanValues>;
export type RevenueRecord = Stored<RevenueValues>;
