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

/**
 * What is copied from a record by its name: all that an input can hold, or it would be lost on the way
 * to the server while the form says "saved".
 */
type Copied<Input> = Record<Exclude<keyof Input, "contractType" | "underlying">, true>;

const ofCash: Copied<CashContractInput> = {
  basis: true,
  buyer: true,
  commodityId: true,
  contractDate: true,
  contractNumber: true,
  contractPrice: true,
  contractStatus: true,
  cropYear: true,
  deliveryEndDate: true,
  deliveryStartDate: true,
  enabled: true,
  marketedCropId: true,
  maxPrice: true,
  minPrice: true,
  notes: true,
  premium: true,
  pricingWindowEnd: true,
  pricingWindowStart: true,
  quantity: true,
  quantityCanceled: true,
  quantityDelivered: true,
  quantityString: true,
};

const ofFutures: Copied<FuturesContractInput> = {
  contractDate: true,
  contractPrice: true,
  contractStatus: true,
  enabled: true,
  expirationDate: true,
  marketedCropId: true,
  notes: true,
  quantity: true,
  quantityString: true,
  settlementPrice: true,
};

const ofOptions: Copied<OptionsContractInput> = {
  contractDate: true,
  contractStatus: true,
  currentMarketPremium: true,
  enabled: true,
  expirationDate: true,
  marketedCropId: true,
  notes: true,
  premium: true,
  quantity: true,
  quantityString: true,
  revenueImpact: true,
  strikePrice: true,
};

const symbolOf = ({ underlying }: Pick<CashContractRecord, "underlying">) =>
  underlying?.symbol || undefined;

/**
 * What is sent of a cash contract: null too, and nothing of what has no value. It belongs to a
 * marketed crop or has a commodity, never both.
 */
export const buildCashContractInput = (contract: CashContractRecord): CashContractInput => ({
  ...pick(contract, Object.keys(ofCash)),
  commodityId: contract.marketedCropId ? null : contract.commodityId,
  contractType: contract.contractSubtype || contract.contractType,
  underlying: symbolOf(contract),
});

export const buildFuturesContractInput = (
  contract: FuturesContractRecord,
): FuturesContractInput => ({
  ...pick(contract, Object.keys(ofFutures)),
  contractType: contract.contractSubtype,
  underlying: symbolOf(contract),
});

export const buildOptionsContractInput = (
  contract: OptionsContractRecord,
): OptionsContractInput => ({
  ...pick(contract, Object.keys(ofOptions)),
  contractType: contract.contractSubtype,
  underlying: symbolOf(contract),
});
