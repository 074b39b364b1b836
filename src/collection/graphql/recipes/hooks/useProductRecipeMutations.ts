import { useQuery } from "@apollo/client/react";
import { cloneDeep } from "lodash-es";
import { restClient } from "@/collection/graphql/clients";
import { useCurrentEnterprise } from "@/hooks/useCurrentEnterprise";
import { FailedRequestError } from "@/lib/ajax";
import type { Change } from "@/lib/saving";
import { isDeleted } from "../../deleteRecords";
import { deleteRecipe } from "../lib/recipeRequests";
import { saveRecipe } from "../lib/saveRecipe";
import { GET_PRODUCT_RECIPES } from "../queries/getProductRecipes";
import type { RecipeInput, SavedRecipe } from "../RecipeInput";

/** The ways to add, change and delete a mix. Each has the lists read again before it ends. */
export const useProductRecipeMutations = () => {
  const { currentEnterprise } = useCurrentEnterprise();
  const { refetch } = useQuery(GET_PRODUCT_RECIPES, { client: restClient });

  /** What was saved stays saved when the lists can't be read: their own query tells of that. */
  const refresh = () => refetch().catch(() => undefined);

  /** The lists are read again after a failure too, as a part may have been stored by then. */
  const update = (recipe: RecipeInput, change?: Change): Promise<SavedRecipe> =>
    saveRecipe(recipe, change).finally(refresh);

  const create = (recipe: RecipeInput, change?: Change): Promise<SavedRecipe> =>
    update({ ...cloneDeep(recipe), enterpriseId: currentEnterprise?.id }, change);

  const destroy = async (recipe: { id?: number | null } | number): Promise<void> => {
    const id = typeof recipe === "number" ? recipe : recipe.id;
    if (!id || id < 0) throw new Error(`Unable to identify recipe id: ${recipe}`);
    const answer = await deleteRecipe(id);
    await refresh();
    if (await isDeleted(answer)) return;
    throw new FailedRequestError(answer.status, "Unable to delete product recipe", "");
  };

  return [create, update, destroy] as const;
};
