import type { MinimalCashContractFragment } from "@/collection/graphql/generated";

/** Lists don't tell the basis. Who saves reads it with the rest. */
export type ListedContract = MinimalCashContractFragment & { basis?: number | null };

/** What is sent of a contract, whatever part of it a form changes. */
export const toCashContractValues = (contract?: ListedContract) => ({
  basis: contract?.basis,
  buyer: contract?.buyer ?? null,
  commodityId: contract?.commodity?.id ?? null,
  contractDate: contract?.contractDate ?? null,
  contractNumber: contract?.contractNumber ?? "",
  contractStatus: contract?.contractStatus ?? "OPEN",
  contractType: contract?.contractType ?? null,
  cropYear: contract?.cropYear ?? null,
  marketedCropId: contract?.marketedCrop?.id ?? null,
  quantity: contract?.quantity ?? null,
  quantityCanceled: contract?.quantityCanceled ?? null,
  quantityDelivered: contract?.quantityDelivered ?? null,
});
