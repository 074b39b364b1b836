/*
 * Draws one card for either a single purchase or a product's summary for the year. Both kinds of
 * record carry the product and its unit cost, so those are read from whichever was given, and the
 * footer reads as amount @ price per unit. A press on the card calls onEdit, or opens the
 * product's page where onEdit was left out.
 */
import type { InputPurchaseFragment } from "@/collection/graphql/generated";
import { ProductPurchaseUnit } from "@/components/product";
import { addressOf } from "@/lib/addressOf";
import { formatCurrency } from "@/lib/format";
import { History } from "@/lib/history";
import type { PurchaseSummary } from "../list/useProductIndexData";
import { formatShortDate } from "./formatShortDate";
import { ProductCard } from "./ProductCard";

/**
 * The undefined counterparts let the compiler tell the two forms apart by a test of purchase, so a
 * caller can't pass both or neither.
 */
type ProductPurchaseCardProps =
  | { purchase: InputPurchaseFragment; purchaseSummary?: undefined; onEdit?: () => void }
  | { purchase?: undefined; purchaseSummary: PurchaseSummary; onEdit?: () => void };

/** A purchase, or all of a product's in the year. */
export const ProductPurchaseCard = ({
  onEdit,
  purchase,
  purchaseSummary,
}: ProductPurchaseCardProps) => {
  const source = purchase ?? purchaseSummary;
  const { costPerUnit, product } = source;
  // The total has a different name in each record. Testing purchase also narrows purchaseSummary
  // to a present value.
  const amount = purchase ? purchase.amountTotal : purchaseSummary.amountPurchasedTotal;
  return (
    <ProductCard
      heading={product.type}
      body={product.name}
      footer={
        <span>
          <ProductPurchaseUnit amount={amount} source={source} />
          {" @ "}
          <ProductPurchaseUnit amount={formatCurrency(costPerUnit)} per="unit" source={source} />
          {purchase && ` on ${formatShortDate(purchase.date)}`}
        </span>
      }
      onCardClick={
        onEdit ?? (() => History.navigate(addressOf.product(product.id), { trigger: true }))
      }
    />
  );
};
