/*
 * Edits the list of products of an activity, row by row, with buttons to add an empty row or all
 * products of a mix. The caller owns the list, and a mix is appended to it as a whole new list
 * through onChange. The ingredient's own id is left out on the way, so its row starts as a new
 * one.
 */
import { omit } from "lodash-es";
import { Fragment } from "react";
import { getUnitType, ProductChooser, type ProductRow } from "@/components/product";
import { RecipeChooser, type RecipeWithProducts } from "@/components/product_recipe";
import { Button } from "@/components/ro-ru/button";
import { Cluster, Stack } from "@/components/ro-ru/page";
import { useKeyedList } from "@/hooks";
import { TotalOfEach } from "./TotalOfEach";

interface ActivityInputChooserProps<Row extends ProductRow> {
  inputs: readonly Row[];
  onChange: (inputs: (ProductRow | Row)[]) => void;
  disableArea?: boolean;
}

/**
 * A function and not a constant, so that each added row is an object of its own.
 */
const getEmptyInput = () => ({
  amount: null,
  amountRate: "",
  amountUnit: "",
  area: null,
  areaUnit: "ACRE",
  product: undefined,
  unitType: "",
});

/** A mix gives its products to the activity. They may be changed there by themselves. */
const toRows = ({ ingredients }: RecipeWithProducts): ProductRow[] =>
  ingredients.map((ingredient) => ({
    ...omit(ingredient, ["id", "product"]),
    amountRate: ingredient.rateUnit,
    product: ingredient.productId,
    unitType: getUnitType(ingredient.product),
  }));

/** The products that were put on the crop. */
export const ActivityInputChooser = <Row extends ProductRow>({
  disableArea = false,
  inputs,
  onChange,
}: ActivityInputChooserProps<Row>) => {
  // The copy widens the type: empty rows and those of a mix are plain ProductRows and may stand
  // beside the caller's own. One row and a mix of two products make three rows.
  const rows: (ProductRow | Row)[] = [...inputs];
  const { append, map, remove, update } = useKeyedList(rows, onChange);
  return (
    <Stack>
      {map((input, key) => (
        <Fragment key={key}>
          <ProductChooser
            disableArea={disableArea}
            input={input}
            inputType="ACTIVITY"
            onChange={(row) => update(key, row)}
            onRemove={() => remove(key)}
          />
          {disableArea && input.amountRate === "TOTAL" && <TotalOfEach />}
        </Fragment>
      ))}
      <Cluster>
        <Button onClick={() => append(getEmptyInput())}>Add input</Button>
        <RecipeChooser
          onSelect={(recipe) => onChange([...rows, ...toRows(recipe)])}
          placeholder="Add mix"
        />
      </Cluster>
    </Stack>
  );
};
