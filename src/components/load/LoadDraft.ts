import type { LoadAttributes } from "@/model/inventory_transaction";

type Amounts = "amount" | "moisture" | "price";

/** A load while it is edited: amounts are texts once they have been typed. */
export type LoadDraft = Partial<
  Omit<LoadAttributes, Amounts> & Record<Amounts, string | number | null>
>;

/** Without a sign; nothing for an empty field, for zero, and for what is no number. */
export const formatNumericValue = (value?: string | number | null): number | null =>
  Math.abs(Number(value)) || null;

export const readDraft = ({ amount, moisture, price, ...load }: LoadDraft) => ({
  ...load,
  // Only a load with an amount can be saved.
  amount: formatNumericValue(amount) ?? 0,
  moisture: formatNumericValue(moisture),
  price: formatNumericValue(price),
});
