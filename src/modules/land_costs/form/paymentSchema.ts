/*
 * Validates the repeating payments of an agreement and builds their values for the form. The
 * schema checks each payment against its surrounding agreement: both days must lie within the
 * term, so a change of the agreement's years can make an untouched payment invalid. New payments
 * start out with the term's own first and last day, while stored ones only lose what the schema
 * does not know.
 */
import { number, object, string, type TestContext } from "yup";
import type {
  AgreementFragment,
  AgreementTermUnit,
  AgreementTermYieldRate,
} from "@/collection/graphql/generated";
import { formatDate } from "@/lib/format";
import { nanTransform } from "@/lib/validation";
import { countDays, getTerm } from "./agreementTerm";

/** The agreement around a payment, as far as its form is filled in. */
const getTermAround = ({ from }: TestContext) => getTerm(from?.[1]?.value ?? {});

/**
 * Days are compared as text, which follows the calendar as long as they are written like
 * 2024-01-01.
 */
const day = () =>
  string()
    .nullable()
    .default(null)
    .test("term", (date, context) => {
      const term = getTermAround(context);
      // Without a term there is nothing to compare with, so any day passes, even an empty one.
      // Once the term is known, an empty day is refused with the same message as one outside it.
      if (!term || (date && date >= term.first && date <= term.last)) return true;
      const message = `Choose dates between ${formatDate(term.first)} and ${formatDate(term.last)}.`;
      return context.createError({ message });
    });

/** A payment that comes back, so many months or years apart. */
export const paymentSchema = object({
  id: number(),
  amount: number().label("Amount").transform(nanTransform).required().moreThan(0).currency(),
  amountRate: string<AgreementTermYieldRate>().required(),
  startDate: day(),
  endDate: day().test(
    "order",
    "The last day must be after the first.",
    (last, { parent }) => !last || !parent.startDate || last > parent.startDate,
  ),
  paymentInterval: number().integer().min(1).required(),
  paymentPeriod: string<AgreementTermUnit>().required(),
  paymentMonth: number().nullable().default(null),
  paymentDay: number()
    .required()
    .test("day", "This month has fewer days.", (date, { parent }) =>
      parent.paymentPeriod === "MONTH" ? date <= 31 : date <= countDays(parent.paymentMonth),
    ),
}).noUnknown();

type StoredPayment = AgreementFragment["paymentSchedules"][number];

const newPayment = {
  amount: null,
  amountRate: "PER_ACRE",
  endDate: null,
  paymentDay: 1,
  paymentInterval: 6,
  paymentMonth: null,
  paymentPeriod: "MONTH",
  startDate: null,
};

/**
 * The schema accepts no unknown keys, and __typename is not among its own.
 */
export const toPaymentValues = ({ __typename, ...payment }: StoredPayment) => payment;

/** A payment for as long as the agreement lasts. */
export const createSchedule = (agreement: Parameters<typeof getTerm>[0]) => {
  const term = getTerm(agreement);
  return { ...newPayment, endDate: term?.last ?? null, startDate: term?.first ?? null };
};
