/*
 * Lets a unit be chosen for one of the demo products. The product's id leads to the product, then
 * to its commodity and unit type, and from there to the units on offer. Changing the product drops
 * the unit, since the new one may be measured differently.
 */
import { useState } from "react";
import { useCommodities } from "@/collection/graphql/commodities";
import { useProductById } from "@/collection/graphql/products";
import { useUnitsOfMeasure } from "@/collection/graphql/units";
import { getUnitType, ProductUnitChooser } from "@/components/product";
import { ChooserDemo } from "./ChooserDemo";
import { useDemoProducts } from "./useDemoProducts";

/** Chooses a unit of the product that the buttons name. */
export const UnitChooserDemo = () => {
  const products = useDemoProducts();
  /** Undefined until a button is pressed: it starts with the first product. */
  const [chosenId, setChosenId] = useState<number | null>();
  const [unit, setUnit] = useState<string>();
  // Undefined and null differ here: undefined falls back to the first product, while null, set by
  // Clear, means no product. With ?? in place of the comparison, Clear would jump back to the
  // first product.
  const productId = chosenId === undefined ? products[0]?.id : chosenId;

  const { product } = useProductById(productId);
  const { getCommodityById } = useCommodities();
  // Not every product has a commodity field, so its presence is checked before it is read.
  const commodity =
    product && "commodity" in product ? getCommodityById(product.commodity?.id) : undefined;
  const unitType = getUnitType(product && { commodity, unitType: product.unitType });
  const units = useUnitsOfMeasure(unitType);

  const changeProduct = (id: number | null) => {
    // Compares with the id in use, not with the state: pressing the button of the preselected
    // first product changes nothing, and an already chosen unit stays.
    if (id === productId) return;
    console.log("new product id: ", id);
    setChosenId(id);
    setUnit(undefined);
  };

  return (
    <ChooserDemo
      kinds={products.map(({ id, text }) => ({
        isCurrent: id === productId,
        onClick: () => changeProduct(id),
        text,
      }))}
      label="Unit"
      onClear={productId ? () => changeProduct(null) : undefined}
      title="ProductUnitChooser"
      value={unit}
    >
      <ProductUnitChooser
        onChange={(value) => {
          console.log("new unit: ", value);
          setUnit(value);
        }}
        options={unitType ? units : []}
        productId={productId}
        value={unit}
      />
    </ChooserDemo>
  );
};
