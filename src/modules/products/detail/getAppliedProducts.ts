import type { DetailedProductPurchaseSummaryFragment } from "@/collection/graphql/generated";
import { roundDecimal } from "@/lib/decimal";

type Input = DetailedProductPurchaseSummaryFragment["activityInputs"][number];

/** How much of a product an activity took. */
export interface AppliedProduct {
  input: Input;
  amountPerAcre: number;
  amountTotal: number;
}

/** One of the two amounts was entered. The other follows from the acres that the product went on. */
export const getAppliedProducts = (inputs: readonly Input[]): AppliedProduct[] =>
  inputs.map((input) => {
    const { acreage, amountRate } = input;
    const amount = input.amount ?? 0;
    return amountRate === "PER_ACRE"
      ? { amountPerAcre: amount, amountTotal: roundDecimal(amount * acreage, 2), input }
      : {
          amountPerAcre: acreage ? roundDecimal(amount / acreage, 2) : 0,
          amountTotal: amount,
          input,
        };
  });
