/*
 * Shows the unit that goes with an amount of a product. Each exported component picks the unit's
 * key from its own kind of record and hands it to one shared label, which looks the unit up and
 * gives its short or full text to `Unit`. The other props pass through unchanged.
 */
import { useUnitOfMeasure } from "@/collection/graphql/units";
import { Unit, type UnitProps } from "@/components/units";

interface ProductUnitProps<Source> extends Omit<UnitProps, "unit"> {
  source: Source;
  /** The short text or the whole word. */
  attribute?: "abbr" | "name";
}

interface LabelProps extends Omit<UnitProps, "unit"> {
  attribute?: "abbr" | "name";
  value?: string | null;
}

/**
 * If no unit is found for the value, the text is empty.
 */
const UnitLabel = ({ attribute = "abbr", value, ...props }: LabelProps) => (
  <Unit {...props} unit={useUnitOfMeasure(value)?.[attribute] ?? ""} />
);

type AppliedSource =
  | { __typename?: "ActivityInput"; amountUnit?: string | null }
  | { __typename?: "ProductPurchaseSummary"; amountAppliedUnit?: string | null }
  | { __typename?: "ProductPurchase" };

/** An applied amount in the unit of its record. */
export const ProductApplyUnit = ({ source, ...props }: ProductUnitProps<AppliedSource>) => {
  // Has to come first: a purchase can carry an `amountUnit`, which the check below would take for
  // the unit of an applied amount.
  if (source.__typename === "ProductPurchase") return <UnitLabel {...props} />;
  const value = "amountAppliedUnit" in source ? source.amountAppliedUnit : undefined;
  return <UnitLabel {...props} value={"amountUnit" in source ? source.amountUnit : value} />;
};

type PurchasedSource =
  | { __typename?: "ActivityInput" | "ProductPurchase"; amountUnit?: string | null }
  | { __typename?: "ProductPurchaseSummary"; amountPurchasedUnit?: string | null };

/** A bought amount in the unit of its record. */
export const ProductPurchaseUnit = ({ source, ...props }: ProductUnitProps<PurchasedSource>) => {
  const value = "amountPurchasedUnit" in source ? source.amountPurchasedUnit : undefined;
  // `in` asks whether the field exists, not whether it is filled, so an `amountUnit` of null is
  // still the one that is used.
  return <UnitLabel {...props} value={"amountUnit" in source ? source.amountUnit : value} />;
};

/** What is left of a product. */
export const ProductAmountRemainingUnit = ({
  source,
  ...props
}: ProductUnitProps<{ amountRemainingUnit?: string | null }>) => (
  <UnitLabel {...props} value={source.amountRemainingUnit} />
);
