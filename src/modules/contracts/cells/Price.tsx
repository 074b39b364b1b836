import type { MinimalCashContractFragment } from "@/collection/graphql/generated";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { formatCurrency } from "@/lib/format";
import { getPriceStyle, priceStyles } from "./priceStyles";

interface PriceProps {
  contract: Pick<MinimalCashContractFragment, "contractFinalStatus" | "netPrice">;
}

/** What a unit of the contract brings. The colour tells whether that can still change. */
export const Price = ({ contract: { contractFinalStatus, netPrice } }: PriceProps) => (
  <span
    className={kitStyleSheet.css(
      priceStyles.box,
      Number(netPrice) > 0 && getPriceStyle(contractFinalStatus),
    )}
  >
    {formatCurrency(netPrice, 4)}
  </span>
);
