/*
 * Lists the inputs of an activity and lets the user log a purchase for those that have none.
 * `listInputs` prepares the rows, `useUnboughtProducts` tells which products lack a purchase in
 * the crop year, and the view type picks cards or table. The `purchase` state links the two
 * halves: a prompt sets it, which opens the form, and closing or saving clears it.
 */
import { useState } from "react";
import type { ActivityDetailFragment } from "@/collection/graphql/generated";
import { type NewPurchase, PurchaseFormModal } from "@/components/product/purchase";
import { Button } from "@/components/ro-ru/button";
import { usePermissions, useViewType } from "@/hooks";
import { dollarFormat } from "@/lib/marketing-format";
import { InputCards } from "./InputCards";
import { InputTable } from "./InputTable";
import { type ListedInput, listInputs } from "./listInputs";
import { useUnboughtProducts } from "./useUnboughtProducts";

interface InputsListingProps {
  activity: Pick<ActivityDetailFragment, "crop" | "inputCostPerAcre" | "inputs" | "irrigation">;
  /** A purchase was logged, so that costs may have changed. */
  onProductAdd: () => void;
}

/** What was applied in an activity, and what that cost. */
export const InputsListing = ({ activity, onProductAdd }: InputsListingProps) => {
  const { cropYear } = activity.crop;
  const { canLogPurchases, readAgain, unboughtIds } = useUnboughtProducts(cropYear);
  // Two separate rights are at work: this one reveals the total, while `canLogPurchases` reveals
  // the cost of each input and the prompts.
  const canSeeTotal = usePermissions().canRead("is_financial");
  const Listing = useViewType() === "mobile" ? InputCards : InputTable;
  const [purchase, setPurchase] = useState<NewPurchase>();

  const inputs = listInputs(activity);
  // This must stay below the hooks, which React needs to run in the same order on every render.
  if (!inputs.length) return <p>No inputs for this activity.</p>;

  const drawPrompt = ({ product }: ListedInput) =>
    canLogPurchases &&
    unboughtIds.has(product.id) && (
      <Button color="primary" link onClick={() => setPurchase({ product })}>
        Log Purchase
      </Button>
    );
  return (
    <>
      <Listing
        canSeeCosts={canLogPurchases}
        drawPrompt={drawPrompt}
        inputs={inputs}
        total={canSeeTotal ? `${dollarFormat(activity.inputCostPerAcre)} / ac` : undefined}
      />
      {purchase && (
        <PurchaseFormModal
          cropYear={cropYear}
          onClose={() => setPurchase(undefined)}
          onSaveSuccess={() => {
            // Saving closes the form, then has the page read the costs again and the unbought
            // products too. Without the second read the prompt would stay beside an input that now
            // has a price.
            setPurchase(undefined);
            onProductAdd();
            readAgain();
          }}
          purchase={purchase}
        />
      )}
    </>
  );
};
