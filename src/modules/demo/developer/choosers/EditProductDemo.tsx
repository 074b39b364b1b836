/*
 * Shows the complete product chooser above three demos of single choosers. The upper one is
 * controlled from here: each change is logged and becomes its next input. The lower three keep
 * their choices to themselves, so picking a product in one doesn't set it in another.
 */
import { useState } from "react";
import { ProductChooser, type ProductRow } from "@/components/product";
import { Spacing } from "@/components/ro-ru/constants";
import { Stack } from "@/components/ro-ru/page";
import { Section } from "../Section";
import { InputChooserDemo } from "./InputChooserDemo";
import { RateChooserDemo } from "./RateChooserDemo";
import { UnitChooserDemo } from "./UnitChooserDemo";

/**
 * Changes replace this object in the state and don't write into it, so it can serve again when the
 * demo is next mounted.
 */
const emptyInput: ProductRow = { amount: null, amountRate: null, amountUnit: null, product: null };

/** The choosers from which activities and purchases get their products. */
export const EditProductDemo = () => {
  const [input, setInput] = useState(emptyInput);
  const change = (changed: ProductRow) => {
    console.log(changed);
    setInput(changed);
  };
  return (
    <Stack space={Spacing.xxlarge}>
      <Section title="ProductChooser Demo">
        <ProductChooser autoFocus={false} input={input} inputType="ACTIVITY" onChange={change} />
      </Section>
      <Section title="Individual Demos">
        <InputChooserDemo />
        <hr />
        <UnitChooserDemo />
        <hr />
        <RateChooserDemo />
      </Section>
    </Stack>
  );
};
