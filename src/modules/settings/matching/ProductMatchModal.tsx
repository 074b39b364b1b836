/*
 * Shows a dialog that ties a machine's name for an input to a product, or removes that tie. The
 * form starts from the product matched so far, and the chooser is offered the possible matches,
 * the likeliest first. Submitting and deleting share one function, which sends the choice, tracks
 * it and then closes the dialog, while a failed request leaves it open.
 */
import { boolean, number, object } from "yup";
import { SET_MACHINE_DATA_PRODUCT_MATCH } from "@/collection/graphql/integrations";
import { prepareMutation } from "@/collection/graphql/prepareMutation";
import { ProductInputChooser } from "@/components/product";
import { Checkbox } from "@/components/ro-ru/choice";
import { ControlledFormGroup, FormGroup } from "@/components/ro-ru/form";
import { FormModal, useSchemaForm } from "@/components/ro-ru/record-form";
import { useBusy } from "@/hooks/useBusy";
import { SETTINGS_PRODUCT_MATCH } from "@/lib/metrics";
import type { Change } from "@/lib/saving";
import { usePossibleMatches } from "./usePossibleMatches";
import type { ProductMatch } from "./useSortedProductMatches";

const sendMatch = prepareMutation(SET_MACHINE_DATA_PRODUCT_MATCH, [], {
  failureMessage: "An error occurred, please try again later",
});

interface MatchChoice {
  /**
   * Null means no product. The form starts with it when nothing is matched yet, and deleting a
   * match sends it.
   */
  productId: number | null;
  /** Whether work that came in before is to follow. */
  rewriteHistory: boolean;
}

/**
 * A required number also refuses null, so the form cannot be submitted until a product is chosen.
 */
const schema = object({
  productId: number().label("Select Matching Product").required(),
  rewriteHistory: boolean(),
});

interface ProductMatchModalProps {
  productMatch: ProductMatch;
  onClose: () => void;
}

/** Says which product a machine means by a name. */
export const ProductMatchModal = ({ onClose, productMatch }: ProductMatchModalProps) => {
  const { id: matchId, matchedProduct, unitType } = productMatch;
  const possible = usePossibleMatches(matchId);
  const [isSaving, run] = useBusy();

  // The return after a failure skips both the tracking and the closing, so neither happens unless
  // the request went through.
  const save = async (choice: MatchChoice, change: Change) => {
    try {
      await run(() => sendMatch({ matchId, ...choice }, change));
    } catch {
      // The data client tells the user, who may try again.
      return;
    }
    SETTINGS_PRODUCT_MATCH.track({ matchId, productId: choice.productId });
    onClose();
  };
  const form = useSchemaForm<MatchChoice>({
    onSubmit: save,
    schema,
    values: { productId: matchedProduct?.id ?? null, rewriteHistory: true },
  });
  // Watched, so that the checkbox follows its value and a delete sends the box as it stands. The
  // delete calls save directly, past the schema, which would refuse its null.
  const rewriteHistory = form.watch("rewriteHistory");

  return (
    <FormModal
      deleteText="Delete Match"
      disabledUntilValid
      form={form}
      isBusy={isSaving}
      onClose={onClose}
      onDelete={
        matchedProduct ? () => save({ productId: null, rewriteHistory }, form.change) : undefined
      }
      submitText="Save Match"
      title="Set Product Match"
    >
      <FormGroup label="Unidentified Input">{possible[0]?.name ?? "--"}</FormGroup>
      <ControlledFormGroup
        name="productId"
        render={({ field }) => (
          <ProductInputChooser
            onBlur={field.onBlur}
            onChange={(product) => field.onChange(product?.id ?? null)}
            suggestedOptions={possible}
            unitType={unitType}
            value={field.value}
            variant="search"
          />
        )}
      />
      <Checkbox
        checked={rewriteHistory}
        label="Rewrite previous instances with the match selected above."
        onChange={({ target }) => form.setValue("rewriteHistory", target.checked)}
      />
    </FormModal>
  );
};
