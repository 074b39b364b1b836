import { CombinedGraphQLErrors } from "@apollo/client/errors";
import { ValidationError } from "yup";
import { marketingClient } from "@/collection/graphql/clients";
import { beginCreation, finishCreation } from "@/collection/graphql/finishCreation";
import type {
  CreateProductPurchaseInput,
  InputPurchaseFragment,
} from "@/collection/graphql/generated";
import {
  createProductPurchase,
  ProductPurchaseInputSchema,
  updateProductPurchase,
} from "@/collection/graphql/products";
import { isUnanswered, nameChange } from "@/lib/ajax";
import { PRODUCT_PURCHASE_CREATED, PRODUCT_PURCHASE_EDITED } from "@/lib/metrics";
import type { PurchaseRow } from "../PurchaseInputChooser";

/** The form's fields: what all rows have in common, and the rows. */
export interface PurchaseFields {
  date: string | null;
  vendor: string;
  /** Of a stored purchase. */
  id?: number;
  inputs: PurchaseRow[];
}

type PurchaseForm = PurchaseFields & { cropYear: number };

/** Both lists are in the order of the rows. */
interface PurchaseCreation {
  /** With the reason as the row's `refusal`. */
  failed: PurchaseRow[];
  succeeded: InputPurchaseFragment[];
}

const NOT_ALLOWED = 403;
const NOT_FOUND = 404;

/** The server names the fields that it refuses. */
const describeField = (name: string) => {
  if (name === "product") return "This input is no longer available.";
  const field = Object(ProductPurchaseInputSchema.describe().fields)[name];
  return `${field?.label ?? name} is invalid.`;
};

/** Says in a sentence why a purchase was not stored. */
export const getRefusalReason = (error: unknown): string => {
  if (ValidationError.isError(error)) return `${error.message}.`;
  if (isUnanswered(error)) {
    return "There was no answer, so this may be stored or not. Try again: it is stored only once.";
  }
  const details = CombinedGraphQLErrors.is(error) ? Object(error.errors[0]?.extensions) : {};
  if (details.status === NOT_ALLOWED) return "You are not allowed to change purchases.";
  if (details.status === NOT_FOUND) return "This purchase has been deleted.";
  const fields = Object.keys(Object(details.fields));
  return fields.length
    ? fields.map(describeField).join(" ")
    : "This was not stored. Please try again.";
};

/** Keeps what belongs to a purchase. Throws the first rule that it breaks. */
const toPurchase = (row: PurchaseRow, { inputs: _, ...common }: PurchaseForm) =>
  ProductPurchaseInputSchema.validateSync({ ...row, ...common }, { stripUnknown: true });

/** A second try may send something else, and takes the notice of the first back all the same. */
const getContext = ({ product }: CreateProductPurchaseInput) => ({
  failureMessage: "Not everything was stored. Please look at the purchase again.",
  topic: `purchase of product ${product}`,
});

const create = async (productPurchase: CreateProductPurchaseInput, key: string) => {
  const { data } = await marketingClient.mutate({
    context: { ...getContext(productPurchase), headers: nameChange(key) },
    mutation: createProductPurchase,
    variables: { productPurchase },
  });
  return data?.createProductPurchase?.productPurchase;
};

const update = async (id: number, purchase: CreateProductPurchaseInput) => {
  const { data } = await marketingClient.mutate({
    context: getContext(purchase),
    mutation: updateProductPurchase,
    refetchQueries: ["getProductPurchaseSummaries"],
    variables: { productPurchase: { ...purchase, id } },
  });
  return data?.updateProductPurchase?.productPurchase;
};

type Outcome = { stored: InputPurchaseFragment } | { failed: PurchaseRow };

/** Stores one row, or gives it back with the reason. */
const storeRow = async (
  row: PurchaseRow,
  purchase: CreateProductPurchaseInput,
): Promise<Outcome> => {
  const creation = row.unanswered ?? beginCreation(purchase);
  try {
    const stored = await finishCreation(creation, purchase, { create, update });
    return stored ? { stored } : { failed: { ...row, refusal: getRefusalReason(undefined) } };
  } catch (error) {
    // A refused creation has left nothing behind.
    const isOpen = creation.id !== undefined || isUnanswered(error);
    const unanswered = isOpen ? creation : undefined;
    return { failed: { ...row, refusal: getRefusalReason(error), unanswered } };
  }
};

/**
 * Makes each row a purchase. It doesn't fail: one row's failure leaves the others be, and the answer
 * tells which are stored.
 */
export const createPurchases = async (form: PurchaseForm): Promise<PurchaseCreation> => {
  const underWay = new Map<string, Promise<unknown>>();

  const store = async (row: PurchaseRow): Promise<Outcome> => {
    try {
      const purchase = toPurchase(row, form);
      // Equal requests at the same time would count as one, and somebody may buy the same twice.
      const words = JSON.stringify(row.unanswered?.sent ?? purchase);
      const outcome = Promise.resolve(underWay.get(words)).then(() => storeRow(row, purchase));
      underWay.set(words, outcome);
      return await outcome;
    } catch (error) {
      return { failed: { ...row, refusal: getRefusalReason(error) } };
    }
  };

  const outcomes = await Promise.all(form.inputs.map(store));
  const succeeded = outcomes.flatMap((outcome) => ("stored" in outcome ? outcome.stored : []));
  for (const { id, product } of succeeded) {
    PRODUCT_PURCHASE_CREATED.track({ productId: product.id, purchaseId: id });
  }
  const failed = outcomes.flatMap((outcome) => ("failed" in outcome ? outcome.failed : []));
  return { failed, succeeded };
};

/** Changes a stored purchase. */
export const updatePurchase = async (id: number, form: PurchaseForm): Promise<void> => {
  const { id: _, ...purchase } = toPurchase(form.inputs[0] ?? {}, form);
  const stored = await update(id, purchase);
  PRODUCT_PURCHASE_EDITED.track({ productId: stored?.product.id, purchaseId: id });
};
