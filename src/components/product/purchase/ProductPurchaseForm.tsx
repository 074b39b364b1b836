/*
 * Lays out the fields of a purchase: date and vendor side by side, or one below the other on a
 * phone, with the bought inputs beneath. It keeps no state of its own. Each field reports a full
 * copy of `formFields` with its own part replaced, and the caller has to pass that back in.
 * Submitting hands over the fields as they were last passed in.
 */
import type { FocusEventHandler } from "react";
import { DatePicker } from "@/components/ra-di";
import { Spacing } from "@/components/ro-ru/constants";
import { demandValue, Form, FormGroup } from "@/components/ro-ru/form";
import { Input } from "@/components/ro-ru/input";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useViewType } from "@/hooks/useViewType";
import { PurchaseInputChooser } from "../PurchaseInputChooser";
import type { PurchaseFields } from "./savePurchases";

interface ProductPurchaseFormProps {
  formFields: PurchaseFields;
  formId?: string;
  onChange: (fields: PurchaseFields) => void;
  onFocus?: FocusEventHandler<HTMLFormElement>;
  onSubmit?: (fields: PurchaseFields) => void;
  /** While it is stored, nothing more can be typed. */
  isSaving?: boolean;
}

/**
 * `minmax(0, 1fr)` lets a column become narrower than its content, which a bare `1fr` would not.
 * `phone` comes after `pair` and replaces its two columns by one.
 */
const styles = kitStyleSheet.create({
  pair: {
    columnGap: Spacing.regular,
    display: "grid",
    gridTemplateColumns: "repeat(2, minmax(0, 1fr))",
  },
  phone: { gridTemplateColumns: "minmax(0, 1fr)" },
});

/** When and where something was bought, and what. */
export const ProductPurchaseForm = ({
  formFields,
  formId,
  isSaving = false,
  onChange,
  onFocus,
  onSubmit,
}: ProductPurchaseFormProps) => {
  const isPhone = useViewType() === "mobile";
  // Only a stored purchase has an id. The chooser is told of it, and then stands without the
  // "Input(s)" label.
  const isEdit = formFields.id !== undefined;
  const chooser = (
    <PurchaseInputChooser
      inputs={formFields.inputs}
      isEdit={isEdit}
      onChange={(inputs) => onChange({ ...formFields, inputs })}
    />
  );
  return (
    <Form id={formId} isSaving={isSaving} onFocus={onFocus} onSubmit={() => onSubmit?.(formFields)}>
      <div className={kitStyleSheet.css(styles.pair, isPhone && styles.phone)}>
        <FormGroup label="Purchase date" obstacle={demandValue("Purchase date", formFields.date)}>
          <DatePicker
            autoFocus={!isPhone}
            display="block"
            onChange={(date) => onChange({ ...formFields, date: date ?? null })}
            outputFormat="yyyy-MM-dd"
            size="large"
            value={formFields.date}
          />
        </FormGroup>
        <FormGroup label="Vendor (optional)">
          <Input
            display="block"
            name="vendor"
            onChange={({ target }) => onChange({ ...formFields, vendor: target.value })}
            size="large"
            value={formFields.vendor}
          />
        </FormGroup>
      </div>
      {isEdit ? chooser : <FormGroup label="Input(s)">{chooser}</FormGroup>}
    </Form>
  );
};
