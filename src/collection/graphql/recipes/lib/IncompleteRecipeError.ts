/** The mix is stored, but not all that belongs in it. Saving it once more means changing this recipe. */
export class IncompleteRecipeError extends Error {
  override name = "IncompleteRecipeError";

  constructor(readonly recipeId: number) {
    super("An error occurred persisting an ingredient");
  }
}
