import { pick } from "lodash-es";
import type {
  CashContractInput,
  FuturesContractInput,
  OptionsContractInput,
} from "@/collection/graphql/generated";

/** A contract as forms and the cache hold it: what an input names otherwise is an object here. */
type ContractRecord<Input extends { contractType?: unknown }> = Omit<Input, "underlying"> & {
  /** The type under one name for all kinds of contracts. */
  contractSubtype?: Input["contractType"];
  underlying?: { symbol?: string | null } | null;
};

export type CashContractRecord = ContractRecord<CashContractInput>;
export type FuturesContractRecord = ContractRecord<FuturesContractInput>;
export type OptionsContractRecord = ContractRecord<OptionsContractInput>;

const cashKeys = [
  "basis",
  "buyer",
  "commodityId",
  "contractDate",
  "contractNumber",
  "contractPrice",
  "contractStatus",
  "contractType",
  "cropYear",
  "deliveryEndDate",
  "deliveryStartDate",
  "enabled",
  "marketedCropId",
  "maxPrice",
  "minPrice",
  "notes",
  "premium",
  "pricingWindowEnd",
  "pricingWindowStart",
  "quantity",
  "quantityCanceled",
  "quantityDelivered",
  "quantityString",
] as const;

const futuresKeys = [
  "contractDate",
  "contractPrice",
  "contractStatus",
  "enabled",
  "expirationDate",
  "marketedCropId",
  "notes",
  "quantity",
  "quantityString",
  "settlementPrice",
] as const;

const optionsKeys = [
  "contractDate",
  "contractStatus",
  "currentMarketPremium",
  "enabled",
  "expirationDate",
  "marketedCropId",
  "notes",
  "premium",
  "quantity",
  "quantityString",
  "revenueImpact",
  "strikePrice",
] as const;

const symbolOf = ({ underlying }: Pick<CashContractRecord, "underlying">) =>
  underlying?.symbol || undefined;

/**
 * What is sent of a cash contract: null too, and nothing of what has no value. It belongs to a
 * marketed crop or has a commodity, never both.
 */
export const buildCashContractInput = (contract: CashContractRecord): CashContractInput => ({
  ...pick(contract, cashKeys),
  commodityId: contract.marketedCropId ? null : contract.commodityId,
  contractType: contract.contractSubtype || contract.contractType,
  underlying: symbolOf(contract),
});

export const buildFuturesContractInput = (
  contract: FuturesContractRecord,
): FuturesContractInput => ({
  ...pick(contract, futuresKeys),
  contractType: contract.contractSubtype,
  underlying: symbolOf(contract),
});

export const buildOptionsContractInput = (
  contract: OptionsContractRecord,
): OptionsContractInput => ({
  ...pick(contract, optionsKeys),
  contractType: contract.contractSubtype,
  underlying: symbolOf(contract),
});
