import type { LoadAttributes } from "@/model/inventory_transaction";

type Amounts = "amount" | "moisture" | "price";

/** A load while it is edited: amounts are texts once they have been typed. */
export type LoadDraft = Partial<
  Omit<LoadAttributes, Amounts> & Record<Amounts, string | number | null>
>;

/** Whether a number was typed. The load's rules say which may be stored. */
export const hasAmount = ({ amount }: LoadDraft): boolean =>
  (amount ?? "") !== "" && Number.isFinite(Number(amount));

/** What was typed, without a sign; nothing for an empty field, for zero, and for what is no number. */
const readTyped = (value?: string | number | null): number | null =>
  // Nobody has touched a number: it stays as it is stored.
  typeof value === "number" ? value : Math.abs(Number(value)) || null;

export const readDraft = ({ amount, moisture, price, ...load }: LoadDraft) => ({
  ...load,
  // Only a load with an amount can be saved.
  amount: readTyped(amount) ?? 0,
  moisture: readTyped(moisture),
  price: readTyped(price),
});
