import type { LeaseTerm, Payment } from "../domains/agreements/agreementRecords.ts";
import type { Sample } from "./sample.ts";

const noLandlord = {
  addressLine1: "",
  addressLine2: "",
  city: "Nevada",
  email: "",
  firstName: "",
  lastName: "",
  organization: "",
  phone: "",
  postalCode: "50201",
  state: "IA",
};

/** Rented land, the loan on the home place, and a wind turbine. */
export const plantAgreements = ({ day, records, store }: Sample) => {
  const thisYear = Number(day(0).slice(0, 4));
  const fieldsOf = (name: string) => {
    const [group] = records.list("FieldGroup", { name });
    return records.list("Field", { group: group.id }).map(({ id }) => id);
  };
  const field = (name: string) => records.list("Field", { name }).map(({ id }) => id);
  const blank = { attachments: [], notes: "", paymentSchedules: [] };
  const pay = (payment: Omit<Payment, "id" | "paymentInterval">) => ({
    id: store.newId(),
    paymentInterval: 1,
    ...payment,
  });
  const agree = (term: Omit<LeaseTerm, "id">) => ({ id: store.newId(), ...term });

  records.create("LeaseAgreement", {
    ...blank,
    startYear: thisYear - 2,
    endYear: thisYear + 2,
    fields: fieldsOf("Larson Trust"),
    landlord: { ...noLandlord, organization: "Larson Family Trust", phone: "515-555-0161" },
    notes: "The tenant keeps up fences, waterways and tile outlets.",
    paymentSchedules: [3, 12].map((paymentMonth) =>
      pay({
        amount: 131,
        amountRate: "PER_ACRE",
        startDate: `${thisYear - 2}-01-01`,
        endDate: `${thisYear + 2}-12-31`,
        paymentDay: 1,
        paymentMonth,
        paymentPeriod: "YEAR",
      }),
    ),
    terms: [
      agree({
        __typename: "BaseRentLeaseTerm",
        termType: "BASE_RENT",
        amount: 262,
        baseRentRate: "PER_ACRE",
      }),
      agree({
        __typename: "YieldAdjustmentLeaseTerm",
        termType: "YIELD_ADJUSTMENT",
        amount: 15,
        commodity: records.list("Commodity", { name: "Corn" })[0].id,
        yieldTrigger: 215,
      }),
    ],
  });
  records.create("LeaseAgreement", {
    ...blank,
    startYear: thisYear - 1,
    endYear: thisYear + 1,
    fields: fieldsOf("Nelson Estate"),
    landlord: { ...noLandlord, firstName: "Carol", lastName: "Nelson", email: "carol@example.com" },
    terms: [
      agree({
        __typename: "YieldShareLeaseTerm",
        termType: "CROP_SHARE",
        tenantRevenueAllocation: 50,
      }),
      agree({
        __typename: "ExpenseShareLeaseTerm",
        termType: "EXPENSE_SHARE",
        expenseCategory: "INPUTS",
        tenantCostAllocation: 50,
      }),
    ],
  });
  records.create("LoanAgreement", {
    ...blank,
    fields: field("Pond Field"),
    interestRate: 5.25,
    lenderName: "Story County Bank",
    loanType: "FIXED_RATE_MORTGAGE",
    originalBalance: 486_000,
    paymentSchedules: [
      pay({
        amount: 32_400,
        amountRate: "TOTAL",
        startDate: `${thisYear - 6}-03-01`,
        endDate: `${thisYear + 14}-03-01`,
        paymentDay: 1,
        paymentMonth: 3,
        paymentPeriod: "YEAR",
      }),
    ],
    startDate: `${thisYear - 6}-03-01`,
    termLength: 20,
    termUnit: "YEAR",
  });
  records.create("RevenueAgreement", {
    ...blank,
    fields: [...field("Ridge Eighty"), ...field("Town Line")],
    paymentSchedules: [
      pay({
        amount: 9_500,
        amountRate: "TOTAL",
        startDate: `${thisYear - 4}-06-01`,
        endDate: `${thisYear + 26}-06-01`,
        paymentDay: 15,
        paymentMonth: 6,
        paymentPeriod: "YEAR",
      }),
    ],
    revenueSource: "WIND",
    startDate: `${thisYear - 4}-06-01`,
    termLength: 30,
    termUnit: "YEAR",
  });
};
