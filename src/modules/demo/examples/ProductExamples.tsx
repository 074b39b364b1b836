/*
 * Shows the choosers for products, for the inputs of an activity and for those of a purchase. Each
 * is controlled by a small component here that starts empty and passes back what was last
 * reported.
 */
import { useState } from "react";
import { ActivityInputChooser } from "@/components/activity/form/ActivityInputChooser";
import {
  ProductInputChooser,
  type ProductRow,
  PurchaseInputChooser,
  type PurchaseRow,
} from "@/components/product";
import { Example } from "../gallery/Example";

const ProductExample = () => {
  // Only the id is kept, not the product. When nothing is chosen, the optional access gives
  // undefined, which is also the start.
  const [product, setProduct] = useState<number>();
  return (
    <ProductInputChooser
      onChange={(chosen) => setProduct(chosen?.id)}
      value={product}
      variant="search"
    />
  );
};

const ActivityExample = () => {
  // The rows belong to this component, and onChange replaces the whole list.
  const [inputs, setInputs] = useState<ProductRow[]>([]);
  return <ActivityInputChooser inputs={inputs} onChange={setInputs} />;
};

const PurchaseExample = () => {
  const [inputs, setInputs] = useState<PurchaseRow[]>([]);
  return <PurchaseInputChooser inputs={inputs} onChange={setInputs} />;
};

export const ProductExamples = () => (
  <>
    <Example title="Search" note="Its last entry describes a product that is missing.">
      <ProductExample />
    </Example>
    <Example title="Inputs of an activity">
      <ActivityExample />
    </Example>
    <Example title="Inputs of a purchase">
      <PurchaseExample />
    </Example>
  </>
);
