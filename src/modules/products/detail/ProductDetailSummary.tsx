/*
 * Shows five figures for one product: amounts purchased, used and remaining, the average unit
 * price and the total cost. The values come ready from the summary record, and nothing is added up
 * here. Each amount goes to the unit component for its kind, and these share one set of props for
 * layout and source.
 */
import type { ReactNode } from "react";
import type { DetailedProductPurchaseSummaryFragment } from "@/collection/graphql/generated";
import {
  ProductAmountRemainingUnit,
  ProductApplyUnit,
  ProductPurchaseUnit,
} from "@/components/product";
import { PageSummary, ResponsiveFigure } from "@/components/ro-ru/display";
import { formatCurrency, formatDecimals } from "@/lib/format";

const SmallUnit = ({ unit }: { unit: ReactNode }) => (
  <small style={{ alignSelf: "center", whiteSpace: "nowrap" }}>{unit}</small>
);

/**
 * Made once, outside the component, so that renders pass on the same object and the same component
 * type. A component defined during a render would be a new type each time, and React would mount
 * it afresh.
 */
const components = { Unit: SmallUnit };
/** Where a figure is too narrow for both, the whole unit goes below the amount. */
const wrapped = { flexWrap: "wrap", justifyContent: "center", rowGap: 0 } as const;

interface ProductDetailSummaryProps {
  purchaseSummary: DetailedProductPurchaseSummaryFragment;
}

/** A product's figures in the crop year. */
export const ProductDetailSummary = ({ purchaseSummary }: ProductDetailSummaryProps) => {
  // Null means different things below. A null amountRemainingTotal shows "--", while a remaining
  // amount of 0 is a real figure and is formatted. A null cost or unit price counts as 0.
  const { amountRemainingTotal, costPerUnit, costTotal } = purchaseSummary;
  // Spread into each unit component, which then adds its own amount. The source is the whole
  // summary record.
  const unit = { components, source: purchaseSummary, style: wrapped };
  return (
    <PageSummary>
      <ResponsiveFigure
        label="Amount purchased"
        value={
          <ProductPurchaseUnit
            {...unit}
            amount={formatDecimals(purchaseSummary.amountPurchasedTotal)}
          />
        }
      />
      <ResponsiveFigure
        label="Amount used"
        value={
          <ProductApplyUnit {...unit} amount={formatDecimals(purchaseSummary.amountAppliedTotal)} />
        }
      />
      <ResponsiveFigure
        label="Amount remaining"
        value={
          amountRemainingTotal === null ? (
            "--"
          ) : (
            <ProductAmountRemainingUnit {...unit} amount={formatDecimals(amountRemainingTotal)} />
          )
        }
      />
      <ResponsiveFigure
        label="Average unit price"
        value={
          <ProductPurchaseUnit {...unit} amount={formatCurrency(costPerUnit ?? 0)} per="unit" />
        }
      />
      <ResponsiveFigure label="Total cost" value={formatCurrency(costTotal ?? 0, 0)} />
    </PageSummary>
  );
};
