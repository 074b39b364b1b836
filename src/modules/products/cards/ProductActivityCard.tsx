/*
 * Fills the shared card in two ways: for a product applied in an activity, and for one applied but
 * not bought. The first leads to its activity when clicked, while the second calls back to the
 * parent to log a purchase. Both leave the layout to the card.
 */
import { ProductApplyUnit } from "@/components/product";
import { Button } from "@/components/ro-ru/button";
import { addressOf } from "@/lib/addressOf";
import { formatDose, formatWhole } from "@/lib/format";
import { History } from "@/lib/history";
import type { AppliedProduct } from "../detail/getAppliedProducts";
import type { PurchaseSummary } from "../list/useProductIndexData";
import { formatShortDate } from "./formatShortDate";
import { ProductCard } from "./ProductCard";

/** A product in one activity. */
export const ProductActivityCard = ({ applied }: { applied: AppliedProduct }) => {
  const { amountTotal, input } = applied;
  // An activity may have no type, and the heading then reads Unknown.
  const { date, id, type } = input.activity;
  return (
    <ProductCard
      heading={type?.name ?? "Unknown"}
      body={input.product.name}
      footer={
        <span>
          <ProductApplyUnit amount={formatDose(amountTotal)} source={input} />
          {` applied on ${formatShortDate(date)}`}
        </span>
      }
      onCardClick={() => History.navigate(addressOf.activity(id), { trigger: true })}
    />
  );
};

interface UnboughtProductCardProps {
  purchaseSummary: PurchaseSummary;
  onLogPurchase: () => void;
}

/** A product that was applied, and that nobody has bought in the year. */
export const UnboughtProductCard = ({
  onLogPurchase,
  purchaseSummary,
}: UnboughtProductCardProps) => {
  // The amount is rounded up to a whole number, so 12.1 shows as 13 and a small remainder never
  // shows as 0. A missing total counts as 0.
  const { amountAppliedTotal, product } = purchaseSummary;
  return (
    <ProductCard
      heading={product.type}
      body={product.name}
      footer={
        <>
          <span>
            <ProductApplyUnit
              amount={formatWhole(Math.ceil(amountAppliedTotal ?? 0))}
              source={purchaseSummary}
            />{" "}
            applied
          </span>
          <Button color="primary" link onClick={onLogPurchase}>
            Log purchase
          </Button>
        </>
      }
      onCardClick={onLogPurchase}
    />
  );
};
