/*
 * Lists an option's strike price, fees, quantity and revenue impact as the contract holds them,
 * without reckoning one from another. A strike price, quantity or impact that is missing or zero
 * reads TBD, while missing fees read as zero dollars.
 */
import type { ReactNode } from "react";
import { DetailsItem } from "@/components/marketing";
import { WellDivider } from "@/components/ro-ru/display";
import { doubleCurrency, formatCommas } from "@/lib/marketing-format";
import { orOpen, readMoney } from "./money";

interface OptionsSummaryProps {
  contract: {
    premium?: unknown;
    quantity?: unknown;
    revenueImpact?: unknown;
    strikePrice?: unknown;
  };
  unit: ReactNode;
}

/** What an option costs, and what it has brought. */
export const OptionsSummary = ({ contract, unit }: OptionsSummaryProps) => {
  // Parsed once, so that the text and its colour follow the same number even if the field holds a
  // string or null.
  const impact = readMoney(contract.revenueImpact);
  return (
    <>
      <DetailsItem label="Strike price" value={orOpen(contract.strikePrice)} valueBold />
      <DetailsItem
        label="Fees and adjustments"
        value={doubleCurrency(readMoney(contract.premium))}
        valueBold
      />
      <DetailsItem
        label="Quantity"
        value={
          readMoney(contract.quantity) ? (
            <>
              {formatCommas(contract.quantity)} {unit}
            </>
          ) : (
            "TBD"
          )
        }
        valueBold
      />
      <WellDivider />
      <DetailsItem
        label="Revenue impact"
        value={orOpen(impact)}
        valueBold
        valueColor={impact > 0 ? "green" : "red"}
      />
    </>
  );
};
