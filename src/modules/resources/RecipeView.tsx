import { useEffect, useRef } from "react";
import { type JoinedRecipe, useProductRecipes } from "@/collection/graphql/recipes";
import { RecipeCrud } from "@/components/product_recipe/RecipeCrud";
import { notify } from "@/lib/channel";

interface RecipeViewProps {
  id: number;
  onFinish: () => void;
}

/** Opens the editor of a stored mix by address. Leads back when there is no such mix. */
export const RecipeView = ({ id, onFinish }: RecipeViewProps) => {
  const { hasFailed, loading, recipes } = useProductRecipes();
  /** The list is read again while the editor saves. */
  const recipe = useRef<JoinedRecipe>(undefined);
  if (!loading && !hasFailed) recipe.current ??= recipes.find((one) => one.id === id);

  const isMissing = !loading && !recipe.current;
  useEffect(() => {
    if (!isMissing) return;
    if (hasFailed) notify("This mix could not be loaded. Please try again.");
    onFinish();
  }, [hasFailed, isMissing, onFinish]);

  return recipe.current && <RecipeCrud onFinish={onFinish} recipe={recipe.current} />;
};
