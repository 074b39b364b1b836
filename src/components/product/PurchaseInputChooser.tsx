import { useEffect, useRef, useState } from "react";
import { Button } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { Stack } from "@/components/ro-ru/page";
import { WarningBanner } from "@/components/warning-banner";
import { useKeyedList } from "@/hooks";
import { ProductChooser, type ProductRow } from "./ProductChooser";
import type { OpenPurchase } from "./purchase/openPurchase";

export interface PurchaseRow extends ProductRow {
  id?: number;
  /** Why it could not be stored as it stands. */
  refusal?: string;
  /** From its first try on: each further one goes on with it. */
  saving?: OpenPurchase;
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

interface RefusalProps {
  message: string;
  /** Comes into sight when it appears, clear of the notices at the top of the page. */
  isFirst: boolean;
}

const Refusal = ({ isFirst, message }: RefusalProps) => {
  const place = useRef<HTMLDivElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: it must not move while others are typed away
  useEffect(() => {
    if (isFirst) place.current?.scrollIntoView?.({ block: "center" });
  }, []);
  return (
    <div ref={place} role="alert">
      <WarningBanner message={message} />
    </div>
  );
};

/** The products of a purchase. */
export const PurchaseInputChooser = ({
  inputs,
  isEdit = false,
  onChange,
}: PurchaseInputChooserProps) => {
  const { append, map, remove, update } = useKeyedList(inputs, onChange);
  const [firstInputs] = useState(inputs);
  const firstRefused = inputs.find(({ refusal }) => refusal);
  return (
    <Stack>
      {map((input, key) => (
        <Stack key={key} space={Spacing.xsmall}>
          {input.refusal && <Refusal isFirst={input === firstRefused} message={input.refusal} />}
          <ProductChooser
            // A form begins at its top, not at its first product.
            autoFocus={firstInputs.includes(input) ? false : undefined}
            input={input}
            inputType="PURCHASE"
            // What was wrong may be right now.
            onChange={(row) => update(key, { ...row, refusal: undefined })}
            onRemove={isEdit ? undefined : () => remove(key)}
          />
        </Stack>
      ))}
      {!isEdit && <Button onClick={() => append(getEmptyPurchase())}>Add input</Button>}
    </Stack>
  );
};
