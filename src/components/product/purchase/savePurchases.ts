import { CombinedGraphQLErrors } from "@apollo/client/errors";
import { ValidationError } from "yup";
import type { InputPurchaseFragment } from "@/collection/graphql/generated";
import { ProductPurchaseInputSchema } from "@/collection/graphql/products";
import { explainFailure, readFieldFaults } from "@/lib/ajax";
import { PRODUCT_PURCHASE_CREATED } from "@/lib/metrics";
import { NotSavedError } from "@/lib/saving";
import type { PurchaseRow } from "../PurchaseInputChooser";
import type { OpenPurchase } from "./openPurchase";

/** The form's fields: what all rows have in common, and the rows. */
export interface PurchaseFields {
  date: string | null;
  vendor: string;
  /** Names a stored purchase. */
  id?: number;
  inputs: PurchaseRow[];
}

interface PurchaseForm extends PurchaseFields {
  cropYear: number;
  inputs: (PurchaseRow & { saving: OpenPurchase })[];
}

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
export const getRefusalReason = (failure: unknown): string => {
  if (failure instanceof NotSavedError && !failure.cause) return "This purchase has been deleted.";
  const error = failure instanceof NotSavedError ? failure.cause : failure;
  if (ValidationError.isError(error)) return `${error.message}.`;
  const details = CombinedGraphQLErrors.is(error) ? Object(error.errors[0]?.extensions) : {};
  if (details.status === NOT_ALLOWED) return "You are not allowed to change purchases.";
  if (details.status === NOT_FOUND) return "This purchase has been deleted.";
  const fields = Object.keys(readFieldFaults(error));
  if (fields.includes("product")) return describeField("product");
  return (
    explainFailure(error) ??
    (fields.map(describeField).join(" ") || "This was not stored. Please try again.")
  );
};

type Outcome = { stored: InputPurchaseFragment } | { failed: PurchaseRow };

/**
 * Makes each row a purchase. It doesn't fail: one row's failure leaves the others be, and the answer
 * tells which are stored.
 */
export const createPurchases = async ({
  inputs,
  ...common
}: PurchaseForm): Promise<PurchaseCreation> => {
  const store = async (row: PurchaseForm["inputs"][number]): Promise<Outcome> => {
    const { refusal: _, saving, ...values } = row;
    try {
      return { stored: await saving.save({ ...values, ...common }) };
    } catch (error) {
      return { failed: { ...row, refusal: getRefusalReason(error), saving } };
    }
  };

  const outcomes = await Promise.all(inputs.map(store));
  const succeeded = outcomes.flatMap((outcome) => ("stored" in outcome ? outcome.stored : []));
  for (const { id, product } of succeeded) {
    PRODUCT_PURCHASE_CREATED.track({ productId: product.id, purchaseId: id });
  }
  const failed = outcomes.flatMap((outcome) => ("failed" in outcome ? outcome.failed : []));
  return { failed, succeeded };
};
