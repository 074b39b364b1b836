import { mixed, number, string } from "yup";
import type { ContractStatus } from "@/collection/graphql/generated";
import { nanTransform } from "@/lib/validation";

const amount = (label: string) => number().label(label).transform(nanTransform).nullable();

/**
 * What both forms of a cash contract hold, that of the contracts' list and that of a marketed crop. Each
 * adds what else it shows, and its own rules.
 */
export const cashContractFields = {
  // An edit that is sent without the basis clears it.
  basis: amount("Basis"),
  buyer: string().label("Buyer").trim().nullable(),
  contractDate: string().label("Booked Date").nullable(),
  contractNumber: string().label("Contract Number").trim().nullable(),
  contractStatus: mixed<ContractStatus>().label("Status"),
  marketedCropId: number().integer().positive().nullable(),
  quantity: amount("Quantity Contracted"),
  quantityCanceled: amount("Quantity Canceled"),
  quantityDelivered: amount("Quantity Delivered"),
};
