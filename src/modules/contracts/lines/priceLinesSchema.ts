import dayjs from "dayjs";
import { date, mixed, number, object, string } from "yup";
import type { CommodityCustomaryUnit } from "@/collection/graphql/generated";
import { countDecimals, sumDecimals } from "@/lib/decimal";
import { nanTransform } from "@/lib/validation";

const MOST = 1_000_000_000;
const earliest = dayjs().startOf("year").subtract(20, "years").toDate();

const optionalNumber = (label: string) =>
  number().label(label).transform(nanTransform).nullable().default(null);

/** Grain is priced to the hundredth of a cent. */
const price = (label: string) =>
  optionalNumber(label)
    .max(MOST)
    .min(0)
    .test(
      "places",
      `${label} must have 4 or less decimal places`,
      (value) => value == null || countDecimals(value) <= 4,
    );

const basis = optionalNumber("Basis").typeError("Basis is invalid").currency();
const futuresPrice = price("Futures Price");

/** What is right in a contract's pricing and delivery line. */
export const PriceLinesFormSchema = object({
  deliveryStartDate: date()
    .label("Delivery Start Date")
    .required()
    .min(earliest)
    .test(
      "order",
      "Delivery Start Date must be on or before Delivery End Date",
      (start, { parent }) => start <= parent.deliveryEndDate,
    ),
  deliveryEndDate: date()
    .label("Delivery End Date")
    .required()
    .test(
      "order",
      "Delivery End Date must be on or after Delivery Start Date",
      (end, { parent }) => !parent.deliveryStartDate || end >= parent.deliveryStartDate,
    ),
  deliveryLocationId: string().label("Location").nullable(),
  quantityPriced: number()
    .label("Quantity Priced")
    .transform(nanTransform)
    .min(0)
    .max(MOST)
    .required(),
  quantityDelivered: number().label("Quantity delivered").min(0).max(MOST).nullable(),
  quantityUnit: mixed<CommodityCustomaryUnit>().label("Quantity Unit").required(),
  futuresPrice,
  adjustments: optionalNumber("Adjustments").currency(),
  additionalAdjustments: optionalNumber("Additional Adjustments").currency(),
  basis,
  cashPrice: price("Cash Price"),
  underlying: string().label("Futures Month").nullable().default(null),
  notes: string().label("Notes").trim().nullable().default(null),
});

interface TypedPrices {
  basis?: unknown;
  futuresPrice?: unknown;
}

/** What a buyer would pay by the exchange's price, for the empty box of the cash price. */
export const getCashPricePlaceholderText = (typed: TypedPrices): string => {
  const prices = [
    basis.cast(typed.basis, { assert: false }),
    futuresPrice.cast(typed.futuresPrice, { assert: false }),
  ].map((value) => value ?? 0);
  // A screen writes it as a computer does, not as it is rounded on paper.
  return prices.every(Number.isFinite)
    ? `Suggested cash price: $${sumDecimals(prices).toFixed(2)}`
    : "0.00";
};
