import { Button } from "@/components/ro-ru/button";
import { Stack } from "@/components/ro-ru/page";
import { useKeyedList } from "@/hooks";
import { ProductChooser, type ProductRow } from "./ProductChooser";

export interface PurchaseRow extends ProductRow {
  id?: number;
  unitType?: string;
}

/** A row in which nothing is typed yet. */
export const getEmptyPurchase = (): PurchaseRow => ({
  amount: undefined,
  amountUnit: "",
  cost: "",
  costRate: "",
  product: undefined,
  unitType: "",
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
      {map((input, key) => (
        <ProductChooser
          key={key}
          input={input}
          inputType="PURCHASE"
          onChange={(row) => update(key, row)}
          onRemove={isEdit ? undefined : () => remove(key)}
        />
      ))}
      {!isEdit && <Button onClick={() => append(getEmptyPurchase())}>Add input</Button>}
    </Stack>
  );
};
