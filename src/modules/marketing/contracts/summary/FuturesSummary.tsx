/*
 * Compares a futures contract's price with the market while it is open, and with its settlement
 * price otherwise. The difference is worked out here per unit, whereas the total gain or loss is
 * taken from the contract as it stands. Amounts that are still missing show as TBD or $0.00,
 * depending on the row.
 */
import type { ReactNode } from "react";
import { DetailsItem } from "@/components/marketing";
import { WellDivider } from "@/components/ro-ru/display";
import { doubleCurrency, formatCommas } from "@/lib/marketing-format";
import type { ContractCrop } from "../contractKinds";
import { orOpen, readMoney } from "./money";

interface FuturesSummaryProps {
  contract: {
    contractPrice?: unknown;
    contractStatus?: string | null;
    netGain?: number | null;
    quantity?: unknown;
    settlementPrice?: unknown;
    underlying?: { symbol: string } | null;
  };
  crop: ContractCrop;
  unit: ReactNode;
}

/** How far the market has moved since the contract was made. */
export const FuturesSummary = ({ contract, crop, unit }: FuturesSummaryProps) => {
  const { contractStatus, netGain, underlying } = contract;
  const price = readMoney(contract.contractPrice);
  const settlement = readMoney(contract.settlementPrice);
  // The current price comes from the crop's underlyings, matched by symbol. Without a match the
  // market counts as 0, which the difference below treats as unknown.
  const month = crop.underlyings.find(({ symbol }) => symbol === underlying?.symbol);
  const market = month?.currentMarketPrice ?? 0;
  // Any other status, a missing one included, shows the settlement row.
  const isOpen = contractStatus === "OPEN";
  // Bought or sold makes no difference here: a price of 4.50 and a market of 4.75 give 0.25. If
  // either is 0 there is nothing to compare, and the given text stands in, so that a missing price
  // isn't shown as a large move.
  const tellDifference = (from: number, nothing: string) =>
    price && from ? doubleCurrency(from - price) : nothing;
  return (
    <>
      {isOpen ? (
        <DetailsItem label="Current" value={doubleCurrency(market)} valueBold />
      ) : (
        <DetailsItem label="Settlement" value={orOpen(settlement)} valueBold />
      )}
      <DetailsItem label="Price" value={doubleCurrency(price)} valueBold />
      <WellDivider />
      <DetailsItem
        label="Difference"
        value={isOpen ? tellDifference(market, "$0.00") : tellDifference(settlement, "TBD")}
        valueBold
      />
      <DetailsItem
        label="Quantity"
        value={
          <>
            {formatCommas(contract.quantity)} {unit}
          </>
        }
        valueBold
      />
      <WellDivider />
      <DetailsItem
        label="Total gain/loss"
        value={orOpen(netGain)}
        valueBold
        valueColor={Number(netGain) > 0 ? "green" : "red"}
      />
    </>
  );
};
