/*
 * Holds the yup schemas that check the agreement forms, along with the functions that turn a
 * stored agreement, or none, into form values. Each kind combines a shared part with its own, and
 * loans and revenues also share a start date and term. A schema and its values function must keep
 * the same keys, so a new input needs a line in both. describeLand supplies the context that the
 * shared fields rule depends on.
 */
import { array, number, object, ref, string } from "yup";
import type {
  LeaseAgreement,
  LoanAgreement,
  RevenueAgreement,
} from "@/collection/graphql/agreements";
import type {
  AgreementFragment,
  AgreementLoanType,
  AgreementRevenueSource,
  AgreementTermUnit,
} from "@/collection/graphql/generated";
import { toLocalDay } from "@/lib/toLocalDay";
import { isValidDate, nanTransform } from "@/lib/validation";
import { createLeaseTerm, leaseTermSchema, toTermValues } from "./leaseTermSchema";
import { paymentSchema, toPaymentValues } from "./paymentSchema";

/**
 * The limits below call this once, when the schemas are built, while the starting values call it
 * for each form.
 */
const getThisYear = () => new Date().getFullYear();
/**
 * Defaults to an empty string, so the text is optional unless a schema adds required(), which
 * refuses an empty string.
 */
const text = (label: string) => string().label(label).default("");

/**
 * Only filepickerId is required, so a file that has no id yet passes. Keys that aren't listed here
 * are stripped when the value is cast.
 */
const attachment = object({
  id: number(),
  filepickerId: string().required(),
  name: string().default(""),
  url: string().nullable().default(null),
}).noUnknown();

/** What every agreement holds. */
const shared = {
  attachments: array(attachment).default([]),
  fields: array(number().required())
    .label("Fields")
    .required()
    .when("$isLandDeleted", ([isLandDeleted], fields) =>
      isLandDeleted ? fields : fields.min(1, "Select a field"),
    ),
  notes: text("Notes"),
  paymentSchedules: array(paymentSchema).default([]),
};

/** An agreement outlasts its fields. One whose fields were all deleted can still be changed. */
export const describeLand = (agreement?: AgreementFragment) => ({
  isLandDeleted: agreement?.fields.length === 0,
});

/**
 * Turns the stored shape into what the shared schema expects: fields become bare ids, and
 * attachments lose their __typename, which is not a key of theirs there. A new agreement gets
 * empty lists and an empty note.
 */
const toSharedValues = (agreement?: AgreementFragment) => ({
  attachments: (agreement?.attachments ?? []).map(({ __typename, ...file }) => file),
  fields: (agreement?.fields ?? []).map(({ id }) => id),
  notes: agreement?.notes ?? "",
  paymentSchedules: (agreement?.paymentSchedules ?? []).map(toPaymentValues),
});

/**
 * Sets the upper limit only, because the lower one differs: a starting year may lie 100 years
 * back, while an ending year is bound to the starting one. Built in 2025, the schema accepts
 * starting years from 1925 to 2125.
 */
const year = (label: string) =>
  number()
    .label(label)
    .transform(nanTransform)
    .required()
    .integer()
    .max(getThisYear() + 100);

/**
 * A lease from 2025 to 2025 passes, one from 2025 to 2024 doesn't. At least one term is needed,
 * which is why a new lease starts with one.
 */
export const leaseSchema = object({
  ...shared,
  startYear: year("Starting Year").min(getThisYear() - 100),
  endYear: year("Ending Year").min(
    ref("startYear"),
    "A lease can't end before the year that it starts in.",
  ),
  terms: array(leaseTermSchema).required().min(1),
  firstName: text("First Name"),
  lastName: text("Last Name"),
  organization: text("Legal entity"),
  addressLine1: text("Street"),
  addressLine2: text("Street, second line"),
  city: text("City"),
  state: text("State"),
  postalCode: text("Postal Code"),
  phone: text("Phone Number"),
  email: text("Email"),
});

/**
 * Flattens the landlord into keys beside the rest, with an empty string for each missing part, as
 * the inputs edit plain text. A new lease made in 2025 runs from 2025 to 2026. The default term is
 * for new leases: a stored one keeps its own terms, even if it has none.
 */
export const toLeaseValues = (lease?: LeaseAgreement) => ({
  ...toSharedValues(lease),
  startYear: lease?.startYear ?? getThisYear(),
  endYear: lease?.endYear ?? getThisYear() + 1,
  terms: lease?.terms.map(toTermValues) ?? [createLeaseTerm()],
  firstName: lease?.landlord.firstName ?? "",
  lastName: lease?.landlord.lastName ?? "",
  organization: lease?.landlord.organization ?? "",
  addressLine1: lease?.landlord.addressLine1 ?? "",
  addressLine2: lease?.landlord.addressLine2 ?? "",
  city: lease?.landlord.city ?? "",
  state: lease?.landlord.state ?? "",
  postalCode: lease?.landlord.postalCode ?? "",
  phone: lease?.landlord.phone ?? "",
  email: lease?.landlord.email ?? "",
});

/** How long a loan or revenue lasts. */
const term = {
  startDate: string()
    .label("Start date")
    .required()
    .test("day", "Start date must be a day of the calendar", isValidDate),
  termLength: number().label("Term").transform(nanTransform).required().integer().min(1),
  termUnit: string<AgreementTermUnit>().required(),
};

/**
 * A new loan or revenue starts today and lasts 30 years until the user changes it.
 */
const toTermOf = (agreement?: LoanAgreement | RevenueAgreement) => ({
  startDate: agreement?.startDate ?? toLocalDay(new Date()),
  termLength: agreement?.termLength ?? 30,
  termUnit: agreement?.termUnit ?? "YEAR",
});

/**
 * The rate must be above 0 and at most 100, so a loan without interest is refused. precision and
 * currency are not methods of yup itself and must have been added to it before this schema is
 * built.
 */
export const loanSchema = object({
  ...shared,
  ...term,
  interestRate: number()
    .label("Interest Rate")
    .transform(nanTransform)
    .required()
    .moreThan(0)
    .max(100)
    .precision({ max: 3 }),
  lenderName: text("Lender name").required(),
  loanType: string<AgreementLoanType>().label("Type").required(),
  originalBalance: number()
    .label("Original Balance")
    .transform(nanTransform)
    .required()
    .moreThan(0)
    .currency(),
});

/**
 * The rate and balance of a new loan start as null and not 0. The schema refuses null as missing,
 * so the user has to enter both.
 */
export const toLoanValues = (loan?: LoanAgreement) => ({
  ...toSharedValues(loan),
  ...toTermOf(loan),
  interestRate: loan?.interestRate ?? null,
  lenderName: loan?.lenderName ?? "",
  loanType: loan?.loanType ?? "FIXED_RATE_MORTGAGE",
  originalBalance: loan?.originalBalance ?? null,
});

/**
 * Needs just a source besides the shared values and the term. It holds no amount of its own.
 */
export const revenueSchema = object({
  ...shared,
  ...term,
  revenueSource: string<AgreementRevenueSource>().label("Revenue source").required(),
});

/**
 * A new revenue starts with a source already chosen, so the required check passes even if the user
 * never touches it.
 */
export const toRevenueValues = (revenue?: RevenueAgreement) => ({
  ...toSharedValues(revenue),
  ...toTermOf(revenue),
  revenueSource: revenue?.revenueSource ?? "HUNTING",
});
