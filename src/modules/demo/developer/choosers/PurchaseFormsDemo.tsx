/*
 * Shows the purchase form by itself, joined to the fields and the change handler of its modal
 * hook. The crop year is the current calendar year, and the callbacks after saving and deleting
 * have no effect.
 */
import { ProductPurchaseForm, usePurchaseFormModal } from "@/components/product/purchase";
import { Section } from "../Section";

const doNothing = () => {};

/** The form of new purchases. Nothing is stored. */
export const PurchaseFormsDemo = () => {
  const { formFields, onChange } = usePurchaseFormModal({
    cropYear: new Date().getFullYear(),
    onDeleteSuccess: doNothing,
    onSaveSuccess: doNothing,
  });
  return (
    <Section title="Purchase forms demos">
      <h4>Create/Edit single purchase</h4>
      <ProductPurchaseForm formFields={formFields} onChange={onChange} />
    </Section>
  );
};
