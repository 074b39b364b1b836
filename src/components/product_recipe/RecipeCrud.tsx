/*
 * Holds a mix as an editable form and creates, changes or deletes it. `getForm` turns a record
 * into form rows and `toRecipe` turns them back for the server; `useSaving` is given both, along
 * with the requests. Each way out ends in `onFinish`: with the saved mix after saving, with
 * nothing after cancelling or deleting. A failed save keeps the editor open with what was typed.
 */
import { omit, pick } from "lodash-es";
import { useId, useState } from "react";
import type {
  ActivityInputAmountRate,
  ActivityInputAmountUnit,
} from "@/collection/graphql/generated";
import {
  type JoinedRecipe,
  ProductRecipeFormSchema,
  type RecipeInput,
  readRecipe,
  type SavedRecipe,
  useProductRecipeMutations,
} from "@/collection/graphql/recipes";
import { Form, FormGroup } from "@/components/ro-ru/form";
import { CloseX } from "@/components/ro-ru/icon";
import { Input } from "@/components/ro-ru/input";
import {
  Modal,
  ModalActionButtonGroup,
  ModalBody,
  ModalFooter,
  ModalHeader,
  ModalTitle,
} from "@/components/ro-ru/modal";
import { useDraftGuard } from "@/components/ro-ru/record-form";
import { useAsyncFn, useCurrentEnterprise } from "@/hooks";
import { useSaving } from "@/hooks/useSaving";
import { useWarning } from "@/hooks/useWarning";
import { notify } from "@/lib/channel";
import { describeFailure } from "@/lib/saving";
import { validateSchema } from "@/lib/validation";
import { confirm } from "@/ui/dialogs";
import {
  getEmptyIngredient,
  type IngredientRow,
  RecipeIngredientsList,
} from "./RecipeIngredientsList";

interface RecipeCrudProps {
  /** Without one the editor adds a mix. */
  recipe?: JoinedRecipe;
  /** Gets the saved mix, or nothing. */
  onFinish: (recipe?: SavedRecipe) => void;
}

interface RecipeForm extends Pick<RecipeInput, "created" | "enterpriseId" | "id" | "updated"> {
  name: string;
  ingredients: IngredientRow[];
}

/**
 * Serves both as the first state and as `toValues` of the saving, so record and form have one
 * shape. Rows call the product `product`, where the record says `productId`. Without a recipe the
 * form starts with one empty row.
 */
const getForm = (recipe?: JoinedRecipe | SavedRecipe): RecipeForm => ({
  ...pick(recipe, ["created", "enterpriseId", "id", "updated"]),
  name: recipe?.name ?? "",
  ingredients: recipe
    ? recipe.ingredients.map((ingredient) => ({
        ...pick(ingredient, ["amount", "amountUnit", "enterpriseId", "id", "productRecipeId"]),
        product: ingredient.productId,
        rateUnit: ingredient.rateUnit,
      }))
    : [getEmptyIngredient()],
});

/**
 * Undoes the renaming of `getForm`: a row with product 12 and amount "2.5" is sent with productId
 * 12 and amount 2.5, without the fields that only the form uses. Call it with a valid form only,
 * since `Number` makes NaN of an amount left undefined. The given `enterpriseId` replaces the one
 * in the form.
 */
const toRecipe = (form: RecipeForm, enterpriseId?: number): RecipeInput => ({
  ...form,
  enterpriseId,
  ingredients: form.ingredients.map((row) => ({
    ...omit(row, ["product", "unitType"]),
    amount: Number(row.amount),
    // The form is valid by now.
    amountUnit: row.amountUnit as ActivityInputAmountUnit,
    productId: Number(row.product),
    rateUnit: row.rateUnit as ActivityInputAmountRate,
  })),
});

/** Adds a mix, or changes or deletes the given one. */
export const RecipeCrud = ({ onFinish, recipe }: RecipeCrudProps) => {
  const [form, setForm] = useState(() => getForm(recipe));
  const formId = useId();
  // The name's error stays hidden until the field has lost focus once, so a new form doesn't open
  // with a complaint.
  const [isNameTouched, setNameTouched] = useState(false);
  const [create, update, destroy] = useProductRecipeMutations();
  const { currentEnterprise } = useCurrentEnterprise();
  const { errors, isValid } = validateSchema(ProductRecipeFormSchema, form);
  const finish = () => onFinish();

  const saving = useSaving({
    record: recipe,
    requests: {
      type: "ProductRecipe",
      create,
      read: readRecipe,
      // The id is set last, so the one that the saving names wins over any in the input.
      update: (id: number, input: RecipeInput, change) => update({ ...input, id }, change),
    },
    toValues: getForm,
  });
  useDraftGuard(form, saving.giveUp);

  const { takeBack, warn } = useWarning();
  const [{ loading }, save] = useAsyncFn(async () => {
    // The save button is disabled only while loading, so an incomplete form can still be submitted
    // and is stopped here.
    if (!isValid || loading) return;
    takeBack();
    try {
      // Only what is sent gets trimmed; the field keeps its spaces while the user types.
      const values = { ...form, name: form.name.trim() };
      onFinish(await saving.save(values, (each) => toRecipe(each, currentEnterprise?.id)));
    } catch (error) {
      // `Object` allows destructuring even if null or undefined was thrown. Failures that carry
      // one of these three marks get no warning here; the others are described, with the cause's
      // status text or a fixed sentence to fall back on.
      const { cause, isGivenUp, isMarked, notice } = Object(error);
      if (notice || isGivenUp || isMarked) return;
      warn(describeFailure(error, cause?.statusText || "Unable to save product recipe"));
    }
  }, [form, isValid]);

  // Serves the close icon and the Cancel button alike. The saving is given up before the owner is
  // told, as the owner may unmount the editor.
  const cancel = () => {
    saving.giveUp();
    finish();
  };

  const remove = () =>
    confirm({
      message: `This will delete "${form.name}" and all of its associated data.`,
      confirm: "DELETE",
      // The action runs within the dialog's promise, so the editor finishes only once that
      // resolves. On a rejection it stays open and the form is kept.
      action: () => destroy(form),
    }).then(
      () => {
        notify("Mix deleted.");
        finish();
      },
      () => {},
    );

  return (
    <Modal width={700}>
      <ModalHeader>
        <ModalTitle>{recipe?.id ? "Edit Mix" : "Add Mix"}</ModalTitle>
        <CloseX onClick={cancel} />
      </ModalHeader>
      <ModalBody isSaving={loading}>
        <Form id={formId} onSubmit={save}>
          <FormGroup error={isNameTouched && errors.name} label="Name" obstacle={errors.name}>
            <Input
              display="block"
              onBlur={() => setNameTouched(true)}
              onChange={({ target }) => setForm((current) => ({ ...current, name: target.value }))}
              value={form.name}
            />
          </FormGroup>
          <FormGroup label={<strong>Ingredients</strong>}>
            <RecipeIngredientsList
              ingredients={form.ingredients}
              onChange={(ingredients) => setForm((current) => ({ ...current, ingredients }))}
            />
          </FormGroup>
        </Form>
      </ModalBody>
      <ModalFooter>
        <ModalActionButtonGroup
          apply={{
            form: formId,
            buttonText: "Save Mix",
            disabled: loading,
            isIncomplete: !isValid,
            loading,
          }}
          cancel={{ action: cancel, buttonText: "Cancel" }}
          danger={recipe?.id ? { action: remove, buttonText: "Delete" } : undefined}
        />
      </ModalFooter>
    </Modal>
  );
};
