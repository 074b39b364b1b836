/*
 * Lists the saved mixes and opens one editor for both adding and changing them. The rows and the
 * add button only set `opened`; the editor is rendered from that state, beside the list and not
 * within it.
 */
import { useState } from "react";
import { type JoinedRecipe, useProductRecipes } from "@/collection/graphql/recipes";
import { ReadingView } from "@/components/ro-ru/feedback";
import { loadModal } from "@/components/ro-ru/modal";
import { InputGroup } from "./InputGroup";
import { InputItem } from "./InputItem";

interface EditorProps {
  recipe?: JoinedRecipe;
  onClose: () => void;
  onFinish: () => void;
}

const RecipeCrud = loadModal<EditorProps>(
  async () => (await import("@/components/product_recipe/RecipeCrud")).RecipeCrud,
);

/** The farm's mixes, and their editor over the page. */
export const ProductRecipeList = () => {
  const reading = useProductRecipes();
  // Has three states: `undefined` is closed, `{}` opens the editor without a recipe for a new mix,
  // and `{ recipe }` opens it for that one. An empty object is truthy, which is why `{}` still
  // shows the editor.
  const [opened, setOpened] = useState<{ recipe?: JoinedRecipe }>();
  const close = () => setOpened(undefined);
  return (
    <>
      <ReadingView of={reading} subject="Your mixes">
        {(mixes) => (
          <InputGroup onAdd={() => setOpened({})} title="Saved Mixes">
            {mixes.map((recipe) => (
              <InputItem
                key={recipe.id}
                onEdit={() => setOpened({ recipe })}
                sub={recipe.description || "(No ingredients)"}
                title={recipe.name}
              />
            ))}
          </InputGroup>
        )}
      </ReadingView>
      {opened && <RecipeCrud {...opened} onClose={close} onFinish={close} />}
    </>
  );
};
