import { useEffect, useRef, useState } from "react";
import { marketingClient } from "@/collection/graphql/clients";
import { deleteRecords } from "@/collection/graphql/deleteRecords";
import type { InputPurchaseFragment } from "@/collection/graphql/generated";
import { deleteProductPurchase } from "@/collection/graphql/products";
import { useUnits } from "@/collection/graphql/units";
import { useBusy } from "@/hooks/useBusy";
import { PRODUCT_PURCHASE_EDITED } from "@/lib/metrics";
import { validateSchema } from "@/lib/validation";
import { confirm } from "@/ui/dialogs";
import { getEmptyPurchase } from "../PurchaseInputChooser";
import { openPurchase, toPurchaseValues } from "./openPurchase";
import { ProductPurchaseFormSchema } from "./ProductPurchaseFormSchema";
import { createPurchases, getRefusalReason, type PurchaseFields } from "./savePurchases";

/** A purchase to begin with: of a certain product, or of none yet. */
export interface NewPurchase {
  id?: undefined;
  product?: {
    id: number;
    commodity?: { defaultSeedPurchaseUnit?: string | null } | null;
  };
}

export interface PurchaseFormOptions {
  cropYear: number;
  /** A stored purchase is changed. Without one the form logs new ones. */
  purchase?: InputPurchaseFragment | NewPurchase;
  onDeleteSuccess?: () => void;
  onSaveSuccess: () => void;
}

const getFields = (purchase: InputPurchaseFragment | NewPurchase): PurchaseFields => {
  if (purchase.id === undefined) {
    const { product } = purchase;
    const amountUnit = product?.commodity?.defaultSeedPurchaseUnit ?? "";
    const row = { ...getEmptyPurchase(), amountUnit, product: product?.id };
    return { date: null, inputs: [row], vendor: "" };
  }
  const { cropYear: _, date, vendor, ...row } = toPurchaseValues(purchase);
  return { date, id: purchase.id, inputs: [row], vendor };
};

const sendDeletion = (id: number) =>
  deleteRecords({
    __typename: "ProductPurchase",
    ids: [id],
    mutation: deleteProductPurchase,
    toVariables: ([productPurchaseId = id]) => ({ productPurchaseId }),
  });

/** Behind the open form, the lists show what is stored of it. */
const readListsAgain = () => {
  const include = ["getProductPurchaseSummaries", "getProductPurchaseDetail"];
  marketingClient.refetchQueries({ include }).catch(() => {});
};

/** What the purchase form holds, and how it is stored. */
export const usePurchaseFormModal = ({
  cropYear,
  onDeleteSuccess,
  onSaveSuccess,
  purchase = {},
}: PurchaseFormOptions) => {
  const [formFields, setFields] = useState(() => getFields(purchase));
  const [stored, setStored] = useState<readonly InputPurchaseFragment[]>([]);
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  const open = (stored?: InputPurchaseFragment) =>
    openPurchase(cropYear, () => isOpen.current, stored);
  const [saving] = useState(() => open(purchase.id === undefined ? undefined : purchase));
  const [isSaving, run] = useBusy();
  // The rules ask for the units that the server knows.
  useUnits();
  const { isValid } = validateSchema(ProductPurchaseFormSchema, formFields);
  const { id } = formFields;
  const form = { ...formFields, cropYear };

  const create = async () => {
    // Each row is known by its own saving, also to whoever closes the form before the answer.
    const inputs = form.inputs.map((row) => ({
      ...row,
      saving: row.saving ?? open(),
    }));
    setFields((fields) => ({ ...fields, inputs }));
    const { failed, succeeded } = await createPurchases({ ...form, inputs });
    if (!failed.length) return onSaveSuccess();
    setStored((before) => [...before, ...succeeded]);
    setFields((fields) => ({ ...fields, inputs: failed }));
    if (succeeded.length) readListsAgain();
  };

  const update = async () => {
    const { cropYear, date, inputs, vendor } = form;
    try {
      const { id, product } = await saving.save({ ...inputs[0], cropYear, date, vendor });
      PRODUCT_PURCHASE_EDITED.track({ productId: product.id, purchaseId: id });
    } catch (error) {
      const refusal = getRefusalReason(error);
      setFields((fields) => ({
        ...fields,
        inputs: fields.inputs.map((row) => ({ ...row, refusal })),
      }));
      return;
    }
    onSaveSuccess();
  };

  const onDelete = () => {
    if (id === undefined) return;
    confirm({
      title: "Are you sure you want to delete this purchase?",
      confirm: "Delete purchase",
      action: () => sendDeletion(id),
    }).then(onDeleteSuccess, () => {});
  };

  /** The user closes the form: what it has sent shall not be stored any more. */
  const giveUp = () => {
    saving.giveUp();
    for (const row of formFields.inputs) row.saving?.giveUp();
  };

  return {
    formFields,
    giveUp,
    isCreate: id === undefined,
    isSaving,
    isValid,
    onChange: setFields,
    onDelete,
    onSave: () => {
      if (isValid && !isSaving) run(id === undefined ? create : update);
    },
    /** What is stored already, while other rows were refused. */
    stored,
  };
};
