import { range, sumBy } from "lodash-es";
import { listPaymentDays } from "@/lib/paymentDays";
import { validateSchema } from "@/lib/validation";
import { leaseSchema } from "./agreementSchemas";

/**
 * The first year in which the payments of a lease come to another sum than its base rent, in dollars.
 * Nothing as long as the form isn't filled in.
 */
export const findRentGap = (values: object, acres: number) => {
  const { form: lease, isValid } = validateSchema(leaseSchema, values);
  if (!isValid || !lease.paymentSchedules.length) return undefined;
  const rents = lease.terms.filter((term) => term.termType === "BASE_RENT");
  if (!rents.length) return undefined;

  const inAll = (amount: number, rate: string) => (rate === "PER_ACRE" ? amount * acres : amount);
  const yearOf = (first: number, last = first) => ({
    first: `${first}-01-01`,
    last: `${last}-12-31`,
  });
  const rent = sumBy(rents, ({ amount, baseRentRate }) => inAll(amount, baseRentRate));
  const term = yearOf(lease.startYear, lease.endYear);
  return range(lease.startYear, lease.endYear + 1)
    .map((year) => ({
      payments: sumBy(
        lease.paymentSchedules,
        ({ amount, amountRate, ...payment }) =>
          inAll(amount, amountRate) * listPaymentDays(payment, term, yearOf(year)).length,
      ),
      rent,
      year,
    }))
    .find(({ payments }) => Math.abs(payments - rent) >= 1);
};
