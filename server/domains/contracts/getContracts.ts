/*
 * Lists the contracts of one marketed crop from one source, with a summary of what they are worth.
 * Each source has its own valuation, and `listValued` brings them all into the common shape
 * `Valued`, so the status filter and the totals needn't know the source. Values are worked out on
 * each request, not read from the contract.
 */
import type { ContractSource, QueryGetContractsArgs } from "@/collection/graphql/generated";
import { roundDecimal } from "@/lib/decimal";
import type { Records, Stored } from "../../records.ts";
import type { Visit } from "../../visit.ts";
import { priceContract } from "./cashPrices.ts";
import {
  type CashValues,
  type ContractValues,
  type FuturesValues,
  isOpen,
  type OptionsValues,
} from "./contractRecords.ts";
import { valueFutures, valueOptions } from "./positions.ts";

interface Valued {
  contract: Stored<ContractValues>;
  price?: number | null;
  gain?: number | null;
  revenue?: number | null;
}

/**
 * A cash contract has no gain, so its total gain comes out as 0. A source other than the three
 * gives an empty list.
 */
const listValued = (source: ContractSource, cropId: number, records: Records): Valued[] => {
  if (source === "CASH") {
    return records.related<CashValues>("CashContract", "marketedCrop", cropId).map((contract) => {
      const { netPrice, revenue } = priceContract(contract, records);
      return { contract, price: netPrice, revenue };
    });
  }
  if (source === "FUTURE") {
    return records
      .related<FuturesValues>("FuturesContract", "marketedCrop", cropId)
      .map((contract) => {
        const { mtm, netGain, revenue } = valueFutures(contract);
        // `valueFutures` fills `mtm` only for open contracts and `netGain` only for the others, so
        // at most one is set. Revenue is the contract's full worth while it is open, and the net
        // gain afterwards.
        return { contract, price: contract.contractPrice, gain: mtm ?? netGain, revenue };
      });
  }
  if (source === "OPTIONS") {
    return records
      .related<OptionsValues>("OptionsContract", "marketedCrop", cropId)
      .map((contract) => {
        const { netValue } = valueOptions(contract);
        return { contract, price: contract.strikePrice, gain: netValue, revenue: netValue };
      });
  }
  return [];
};

/**
 * Missing figures count as 0, and rounding to cents happens once, on the total.
 */
const sum = (valued: Valued[], pick: (one: Valued) => number | null | undefined) =>
  roundDecimal(
    valued.reduce((total, one) => total + (pick(one) ?? 0), 0),
    2,
  );

/** Only contracts that count towards the crop's position. */
const summarize = (listed: Valued[]) => {
  const valued = listed.filter(({ contract }) => contract.enabled);
  const quantity = sum(valued, ({ contract }) => contract.quantity);
  const worth = sum(valued, ({ contract, price }) => (price ?? 0) * (contract.quantity ?? 0));
  // The average is weighted by quantity: 1000 at 4.50 and 3000 at 4.70 make 18600 / 4000 = 4.65.
  // With a total quantity of 0 it is null instead of a division by zero.
  return {
    averageContractAmount: quantity ? roundDecimal(worth / quantity, 4) : null,
    totalGainLoss: sum(valued, ({ gain }) => gain),
    totalQuantity: quantity,
    totalRevenue: sum(valued, ({ revenue }) => revenue),
  };
};

export const getContracts = (_: unknown, args: QueryGetContractsArgs, { records }: Visit) => {
  const { contractSource, contractStatus: status, marketedCropId } = args;
  const valued = listValued(contractSource, marketedCropId, records).filter(({ contract }) =>
    status === "OPEN" ? isOpen(contract) : contract.contractStatus === status,
  );
  // Disabled contracts are still listed; only the summary leaves them out.
  return { contracts: valued.map(({ contract }) => contract), summary: summarize(valued) };
};
