import type {
  CreateProductPurchaseInput,
  InputPurchaseFragment,
} from "@/collection/graphql/generated";
import { prepareMutation } from "@/collection/graphql/prepareMutation";
import {
  createProductPurchase,
  getPurchases,
  ProductPurchaseInputSchema,
  updateProductPurchase,
} from "@/collection/graphql/products";
import { readCurrent } from "@/collection/graphql/readCurrent";
import { openSaving, type RecordRequests } from "@/lib/saving";
import type { ProductRow } from "../ProductChooser";

/** One purchase as the form holds it: a row, and what all rows have in common. */
export interface PurchaseValues extends ProductRow {
  cropYear: number;
  date: string | null;
  vendor: string;
}

const failureMessage = "Not everything was stored. Please look at the purchase again.";

/** Purchases are read by their year alone. */
const createRequests = (
  year: number,
  isTold: () => boolean,
): RecordRequests<CreateProductPurchaseInput, InputPurchaseFragment> => {
  const context = { failureMessage, isTold };
  const create = prepareMutation(createProductPurchase, [], context);
  const update = prepareMutation(updateProductPurchase, ["getProductPurchaseSummaries"], context);
  return {
    type: "ProductPurchase",
    create: async (productPurchase, change) =>
      (await create({ productPurchase }, change)).data?.createProductPurchase?.productPurchase,
    read: async (id) => {
      const { purchaseSummaries } = await readCurrent(getPurchases, { year });
      const purchases = purchaseSummaries?.flatMap((summary) => summary.purchases);
      return purchases?.find((purchase) => purchase.id === id);
    },
    update: async (id, purchase, change) => {
      const { data } = await update({ productPurchase: { ...purchase, id } }, change);
      return data?.updateProductPurchase?.productPurchase;
    },
  };
};

/** What the form says of a stored purchase. */
export const toPurchaseValues = (purchase: InputPurchaseFragment): PurchaseValues => {
  const { amountTotal, amountUnit, costPerUnit, costRate, costTotal } = purchase;
  return {
    amount: amountTotal,
    amountUnit,
    cost: costRate === "TOTAL" ? costTotal : costPerUnit,
    costRate,
    cropYear: purchase.cropYear,
    date: purchase.date,
    product: purchase.product.id,
    vendor: purchase.vendor?.name ?? "",
  };
};

/** Keeps what belongs to a purchase. Throws the first rule that it breaks. */
const toInput = (values: PurchaseValues) =>
  ProductPurchaseInputSchema.validateSync(values, { stripUnknown: true });

/**
 * Opens the saving of one purchase, which lasts until it is stored. `isTold` says whether somebody shows
 * beside the purchase why it was refused.
 */
export const openPurchase = (
  year: number,
  isTold: () => boolean,
  purchase?: InputPurchaseFragment,
) => {
  const saving = openSaving({
    record: purchase,
    requests: createRequests(year, isTold),
    toValues: (stored?: InputPurchaseFragment): Partial<PurchaseValues> =>
      stored ? toPurchaseValues(stored) : {},
  });
  return {
    giveUp: saving.giveUp,
    save: (values: PurchaseValues) =>
      saving.save(values, (each) => toInput({ ...values, ...each })),
  };
};

export type OpenPurchase = ReturnType<typeof openPurchase>;
