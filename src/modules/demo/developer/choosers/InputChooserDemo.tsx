/*
 * Keeps one product id, which the kind buttons, the clear button and the chooser itself set
 * through the same function. That function first removes a demo product from the Apollo cache, so
 * the next read of it can't be answered from its old entry.
 */
import { useState } from "react";
import { defaultCache } from "@/collection/graphql/cache";
import { ProductInputChooser } from "@/components/product";
import { ChooserDemo } from "./ChooserDemo";
import { useDemoProducts } from "./useDemoProducts";

/** Chooses a product. Those of the buttons are read anew each time. */
export const InputChooserDemo = () => {
  const products = useDemoProducts();
  const [productId, setProductId] = useState<number>();

  const change = (id?: number) => {
    const product = products.find((each) => each.id === id);
    if (product && defaultCache.evict({ id: defaultCache.identify(product) })) {
      console.log(`${product.__typename} successfully removed from the cache`);
    }
    // Evicting removes the product's own entry; gc then drops the objects that nothing in the
    // cache reaches any more.
    defaultCache.gc();
    // Comes after the eviction, so pressing the button of the current product still empties its
    // cache entry, though the state stays the same.
    if (id === productId) return;
    console.log("new product id: ", id);
    setProductId(id);
  };

  return (
    <ChooserDemo
      kinds={products.map(({ id, text }) => ({
        isCurrent: id === productId,
        onClick: () => change(id),
        text,
      }))}
      label="Input"
      onClear={productId ? () => change() : undefined}
      title="ProductInputChooser"
      value={productId}
      valueLabel="Component value (product id):"
    >
      <ProductInputChooser
        autoFocus={false}
        onChange={(product) => change(product?.id)}
        value={productId}
      />
    </ChooserDemo>
  );
};
