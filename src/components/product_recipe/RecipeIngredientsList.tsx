/*
 * Draws one product chooser per ingredient and a button that appends an empty row. The rows belong
 * to the parent: each change goes up through `onChange` and comes back as `ingredients`.
 */
import { ProductChooser, type ProductRow } from "@/components/product/ProductChooser";
import { Button } from "@/components/ro-ru/button";
import { Stack } from "@/components/ro-ru/page";
import { useKeyedList } from "@/hooks";

/**
 * New rows lack these ids. Stored rows carry them through the form, so they go back with the mix
 * when it is saved.
 */
export interface IngredientRow extends ProductRow {
  id?: number;
  enterpriseId?: number;
  productRecipeId?: number;
}

interface RecipeIngredientsListProps {
  ingredients: IngredientRow[];
  onChange: (ingredients: IngredientRow[]) => void;
}

export const getEmptyIngredient = (): IngredientRow => ({
  amount: undefined,
  amountUnit: "",
  product: undefined,
  rateUnit: "",
});

/** The products of a mix: one at the least. */
export const RecipeIngredientsList = ({ ingredients, onChange }: RecipeIngredientsListProps) => {
  // Rows are changed and removed by key, not by position. The last remaining row gets no
  // `onRemove`, which keeps the list from becoming empty.
  const { append, map, remove, update } = useKeyedList(ingredients, onChange);
  return (
    <Stack>
      {map((ingredient, key) => (
        <ProductChooser
          key={key}
          // A new mix begins with its name, above the first row.
          autoFocus={ingredients.length > 1}
          input={ingredient}
          inputType="INGREDIENT"
          onChange={(row) => update(key, row)}
          onRemove={ingredients.length > 1 ? () => remove(key) : undefined}
        />
      ))}
      <Button color="primary" hollow onClick={() => append(getEmptyIngredient())}>
        Add Ingredient
      </Button>
    </Stack>
  );
};
