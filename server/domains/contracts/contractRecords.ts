import type {
  CashContractType,
  ContractDataSource,
  ContractStatus,
  FuturesContractType,
  OptionsContractType,
} from "@/collection/graphql/generated";
import type { Records, Stored } from "../../records.ts";

/** What all contracts hold. Prices are in dollars a unit. */
export type ContractValues = {
  commodity?: number | null;
  contractDate?: string | null;
  contractStatus: ContractStatus;
  /** Counts towards the crop's position. */
  enabled: boolean;
  marketedCrop?: number | null;
  notes?: string | null;
  quantity?: number | null;
  /** The symbol of a futures month. */
  underlying?: string | null;
};

export type CashValues = ContractValues & {
  basis?: number | null;
  buyer?: string | null;
  contractNumber?: string | null;
  contractPrice?: number | null;
  contractType: CashContractType;
  cropYear?: number | null;
  dataSource: ContractDataSource;
  deliveryEndDate?: string | null;
  deliveryStartDate?: string | null;
  maxPrice?: number | null;
  minPrice?: number | null;
  premium?: number | null;
  pricingWindowEnd?: string | null;
  pricingWindowStart?: string | null;
  product?: string | null;
  quantityCanceled?: number | null;
  /** What was delivered beside the scale tickets. */
  deliveredBesideTickets?: number;
  /** What all tickets up to the last one count together, where they told more than was delivered. */
  ticketsAtMost?: { lastTicket: number; quantity: number } | null;
};

export type FuturesValues = ContractValues & {
  contractPrice?: number | null;
  contractType: FuturesContractType;
  expirationDate?: string | null;
  settlementPrice?: number | null;
};

export type OptionsValues = ContractValues & {
  contractType: OptionsContractType;
  expirationDate?: string | null;
  premium?: number | null;
  revenueImpact?: number | null;
  strikePrice?: number | null;
};

export type CashRecord = Stored<CashValues>;
export type FuturesRecord = Stored<FuturesValues>;
export type OptionsRecord = Stored<OptionsValues>;

/** A part of a cash contract. What is missing is not settled yet. */
export type PricelineValues = {
  additionalAdjustments?: number | null;
  adjustments?: number | null;
  basis?: number | null;
  cashPrice?: number | null;
  contractId: number;
  deliveryEndDate?: string | null;
  deliveryLocation?: number | null;
  deliveryStartDate?: string | null;
  futuresPrice?: number | null;
  /** Keeps its own delivery, though the contract has the same days by now. */
  keepsDelivery?: boolean;
  priceDate?: string | null;
  quantityPriced?: number | null;
  sequenceNumber: number;
  underlying?: string | null;
};

export type PricelineRecord = Stored<PricelineValues>;

export type TicketValues = { contractId: number; netAmount?: number | null };

/** When the grain leaves the farm: by the contract's lines, or by itself where none of them tells. */
export const getDeliveryWindow = (contract: CashRecord, records: Records) => {
  const lines = records.related<PricelineValues>("Priceline", "contractId", contract.id);
  const ends = lines.flatMap(({ deliveryEndDate }) => deliveryEndDate ?? []).sort();
  const starts = lines.flatMap(({ deliveryStartDate }) => deliveryStartDate ?? []).sort();
  if (ends.length || starts.length) return { end: ends.at(-1) ?? null, start: starts[0] ?? null };
  return { end: contract.deliveryEndDate ?? null, start: contract.deliveryStartDate ?? null };
};

type DeliveryDays = Pick<PricelineValues, "deliveryEndDate" | "deliveryStartDate">;

export const isDeliveredOn = (
  { deliveryEndDate: end, deliveryStartDate: start }: DeliveryDays,
  days: DeliveryDays,
) =>
  (end ?? null) === (days.deliveryEndDate ?? null) &&
  (start ?? null) === (days.deliveryStartDate ?? null);

const tellsDelivery = (line: DeliveryDays) =>
  Boolean(line.deliveryEndDate || line.deliveryStartDate);

/** A line that has the contract's own days gets new ones together with it. */
export const followsDelivery = (contract: DeliveryDays) => (line: PricelineValues) =>
  tellsDelivery(line) && !line.keepsDelivery && isDeliveredOn(line, contract);

/** Whether all lines that tell their delivery have days of their own, so that the contract can't get others. */
export const isDeliveredByLines = (contract: CashRecord, records: Records) => {
  const lines = records.related<PricelineValues>("Priceline", "contractId", contract.id);
  return lines.some(tellsDelivery) && !lines.some(followsDelivery(contract));
};

export const contractTypes = ["CashContract", "FuturesContract", "OptionsContract"] as const;

/** A contract that is about to be booked counts as open. */
export const isOpen = ({ contractStatus }: ContractValues) =>
  contractStatus === "OPEN" || contractStatus === "PENDING";
