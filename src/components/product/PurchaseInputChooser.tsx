import type { UnansweredCreation } from "@/collection/graphql/finishCreation";
import type { CreateProductPurchaseInput } from "@/collection/graphql/generated";
import { Button } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { Stack } from "@/components/ro-ru/page";
import { WarningBanner } from "@/components/warning-banner";
import { useKeyedList } from "@/hooks";
import { ProductChooser, type ProductRow } from "./ProductChooser";

export interface PurchaseRow extends ProductRow {
  id?: number;
  /** Why it could not be stored as it stands. */
  refusal?: string;
  /** What was sent of it without an answer. */
  unanswered?: UnansweredCreation<CreateProductPurchaseInput>;
}

/** A row in which nothing is typed yet. */
export const getEmptyPurchase = (): PurchaseRow => ({
  amount: undefined,
  amountUnit: "",
  cost: "",
  costRate: "",
  product: undefined,
});

interface PurchaseInputChooserProps {
  inputs: PurchaseRow[];
  onChange: (inputs: PurchaseRow[]) => void;
  /** A stored purchase has one product. */
  isEdit?: boolean;
}

/** The products of a purchase. */
export const PurchaseInputChooser = ({
  inputs,
  isEdit = false,
  onChange,
}: PurchaseInputChooserProps) => {
  const { append, map, remove, update } = useKeyedList(inputs, onChange);
  return (
    <Stack>
      {map(({ refusal, ...input }, key) => (
        <Stack key={key} space={Spacing.xsmall}>
          {refusal && (
            <div role="alert">
              <WarningBanner message={refusal} />
            </div>
          )}
          <ProductChooser
            input={input}
            inputType="PURCHASE"
            // What was wrong may be right now.
            onChange={(row) => update(key, row)}
            onRemove={isEdit ? undefined : () => remove(key)}
          />
        </Stack>
      ))}
      {!isEdit && <Button onClick={() => append(getEmptyPurchase())}>Add input</Button>}
    </Stack>
  );
};
