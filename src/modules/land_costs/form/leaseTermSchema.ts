import { lazy, number, object, string } from "yup";
import type { LeaseAgreement } from "@/collection/graphql/agreements";
import type {
  AgreementBaseRentUnit,
  AgreementLeaseTermType,
  AgreementTermExpenseShareCategory,
} from "@/collection/graphql/generated";
import { nanTransform } from "@/lib/validation";

const figure = (label: string) => number().label(label).transform(nanTransform).required();
const amount = (label: string) => figure(label).moreThan(0).currency();
const percentage = (label: string) => figure(label).precision({ max: 2 });

const term = <Type extends AgreementLeaseTermType>(type: Type) => ({
  id: number(),
  termType: string<Type>().oneOf([type]).required(),
});

/** What each kind of term says. The form keeps what was typed for another, but it isn't sent. */
const termSchemas = {
  BASE_RENT: object({
    ...term("BASE_RENT"),
    amount: amount("Base rent amount"),
    baseRentRate: string<AgreementBaseRentUnit>().required(),
  }).noUnknown(),
  CROP_SHARE: object({
    ...term("CROP_SHARE"),
    tenantRevenueAllocation: percentage("Grower yield share").min(0).max(100),
  }).noUnknown(),
  EXPENSE_SHARE: object({
    ...term("EXPENSE_SHARE"),
    expenseCategory: string<AgreementTermExpenseShareCategory>().required(),
    tenantCostAllocation: percentage("Grower expense share").moreThan(0),
  }).noUnknown(),
  YIELD_ADJUSTMENT: object({
    ...term("YIELD_ADJUSTMENT"),
    amount: amount("Adjustment amount"),
    commodity: number().label("Commodity").required("Select a commodity"),
    yieldTrigger: figure("Yield").integer().min(1),
  }).noUnknown(),
};

export const leaseTermSchema = lazy(
  ({ termType }: { termType: AgreementLeaseTermType }) => termSchemas[termType],
);

/** In the order in which a lease gets them. */
const termTypes: AgreementLeaseTermType[] = [
  "BASE_RENT",
  "CROP_SHARE",
  "EXPENSE_SHARE",
  "YIELD_ADJUSTMENT",
];

const blankTerm = {
  amount: null,
  baseRentRate: "PER_ACRE",
  commodity: null,
  expenseCategory: "ALL",
  tenantCostAllocation: null,
  tenantRevenueAllocation: null,
  yieldTrigger: null,
};

/** Each kind of term stands once in a lease, but every crop may have an adjustment. */
export const isFree = (type: AgreementLeaseTermType, used: readonly string[]): boolean =>
  type === "YIELD_ADJUSTMENT" || !used.includes(type);

/** A term of the first kind that the lease lacks. */
export const createLeaseTerm = (used: readonly string[] = []) => ({
  ...blankTerm,
  termType: termTypes.find((type) => isFree(type, used)) ?? "YIELD_ADJUSTMENT",
});

type StoredTerm = LeaseAgreement["terms"][number];

export const toTermValues = ({ __typename, ...term }: StoredTerm) => ({
  ...blankTerm,
  ...term,
  ...("commodity" in term && { commodity: term.commodity.id }),
});
