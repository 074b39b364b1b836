/*
 * Lets the user pick a saved mix or add a new one, and hands either to `onSelect` with its
 * products. A mix picked from the list is passed on as it was loaded. A newly created one comes
 * out of the editor without products, so these are queried and joined to its ingredients first.
 * The editor is mounted only while `isAdding` is set, which takes write permission for inputs.
 */
import { keyBy, uniq } from "lodash-es";
import { type CSSProperties, useState } from "react";
import { marketingClient } from "@/collection/graphql/clients";
import type { DetailedProductFragment } from "@/collection/graphql/generated";
import { getProducts } from "@/collection/graphql/products";
import { type SavedRecipe, useProductRecipes } from "@/collection/graphql/recipes";
import { loadModal } from "@/components/ro-ru/modal";
import { Chooser } from "@/components/ui/chooser";
import { usePermissions } from "@/hooks";

type SavedIngredient = SavedRecipe["ingredients"][number];

/** A mix whose ingredients know their products. */
export interface RecipeWithProducts {
  ingredients: readonly (Pick<
    SavedIngredient,
    "amount" | "amountUnit" | "id" | "productId" | "rateUnit"
  > & { product: DetailedProductFragment | null })[];
}

interface RecipeChooserProps {
  onSelect: (recipe: RecipeWithProducts) => void;
  placeholder?: string;
  className?: string;
  id?: string;
  style?: CSSProperties;
}

interface EditorProps {
  onClose: () => void;
  onFinish: (recipe?: SavedRecipe) => void;
}

const RecipeCrud = loadModal<EditorProps>(async () => (await import("./RecipeCrud")).RecipeCrud);

const addProducts = async (recipe: SavedRecipe): Promise<RecipeWithProducts> => {
  // Two ingredients may share a product: ids 7, 7 and 9 are asked for as 7 and 9, and the joining
  // below still serves all three ingredients.
  const productIds = uniq(recipe.ingredients.map(({ productId }) => productId));
  const { data } = await marketingClient.query({ query: getProducts, variables: { productIds } });
  // Without data this is an empty object, so each product below becomes null rather than
  // undefined, as the type demands.
  const products = keyBy(data?.products, "id");
  const ingredients = recipe.ingredients.map((ingredient) => ({
    ...ingredient,
    product: products[ingredient.productId] ?? null,
  }));
  return { ...recipe, ingredients };
};

/** Offers the farm's mixes. Who keeps them can add one on the spot. */
export const RecipeChooser = ({
  className = "btn btn-white",
  onSelect,
  placeholder = "Select Mix...",
  ...props
}: RecipeChooserProps) => {
  const { recipes } = useProductRecipes();
  const mayAdd = usePermissions().canWrite("inputs");
  const [isAdding, setAdding] = useState(false);

  // The editor closes before the products are fetched, so it doesn't wait for the query. Called
  // with nothing, as on cancel or deletion, it selects nothing.
  const finish = async (created?: SavedRecipe) => {
    setAdding(false);
    if (created) onSelect(await addProducts(created));
  };
  return (
    <>
      <Chooser
        {...props}
        className={className}
        onAdd={mayAdd ? () => setAdding(true) : undefined}
        onChange={({ value }) => {
          // `value` is kept at null, so a choice is only reported and never held here.
          const recipe = recipes.find(({ id }) => id === value);
          if (recipe) onSelect(recipe);
        }}
        placeholder={placeholder}
        value={null}
      >
        {recipes.map(({ description, id, name }) => (
          <Chooser.Option key={id} title={description} value={id}>
            {name}
          </Chooser.Option>
        ))}
      </Chooser>
      {isAdding && (
        <RecipeCrud
          onClose={() => setAdding(false)}
          // The data client tells of products that can't be read. The mix is saved by then.
          onFinish={(recipe) => finish(recipe).catch(() => {})}
        />
      )}
    </>
  );
};
