import type { ReactNode } from "react";
import type { ActivityDetailFragment } from "@/collection/graphql/generated";
import { ProductApplyUnit, ProductPurchaseUnit } from "@/components/product";
import { formatHundredths } from "@/lib/format";
import { dollarFormat } from "@/lib/marketing-format";

type Activity = Pick<ActivityDetailFragment, "inputs" | "irrigation">;
type Input = Activity["inputs"][number];
type Water = NonNullable<Activity["irrigation"]>;

/** A product of an activity, as both views of the listing tell it. */
export interface ListedInput {
  key: string;
  area: string;
  costPerAcre: string;
  costPerUnit: ReactNode;
  product: NonNullable<(Input | Water)["product"]>;
  rate: ReactNode;
}

const formatQuantity = (quantity: number | null) => formatHundredths(quantity ?? 0);

const describeInput = (input: Input): ListedInput => ({
  key: `input ${input.id}`,
  area: `${formatQuantity(input.acreage)} ac`,
  costPerAcre: `${dollarFormat(input.inputCostPerAcre)} / ac`,
  costPerUnit: (
    <ProductPurchaseUnit
      amount={dollarFormat(input.inputCostPerUnit)}
      attribute="name"
      per="unit"
      source={input}
    />
  ),
  product: input.product,
  rate: (
    <ProductApplyUnit
      amount={formatQuantity(input.amount)}
      attribute="name"
      per={input.amountRate === "PER_ACRE" ? "acre" : undefined}
      source={input}
    />
  ),
});

/** Water has no price, and covers what is worked as a whole. */
const describeWater = ({ amount, id }: Water, product: ListedInput["product"]): ListedInput => ({
  key: `water ${id}`,
  area: "0 ac",
  costPerAcre: `${dollarFormat(0)} / ac`,
  costPerUnit: `${dollarFormat(0)} /`,
  product,
  rate: formatQuantity(amount),
});

/** The products of an activity and its water, as far as they have a name. */
export const listInputs = ({ inputs, irrigation }: Activity): ListedInput[] => {
  const listed = inputs.map(describeInput);
  if (irrigation?.product) listed.push(describeWater(irrigation, irrigation.product));
  return listed.filter(({ product }) => product?.name);
};
