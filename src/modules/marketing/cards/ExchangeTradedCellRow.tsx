/*
 * Asks the marketing client for the futures month behind a commodity and shows its price and short
 * name in one card row. The price links to the prices on the same page.
 */
import { useQuery } from "@apollo/client/react";
import { marketingClient } from "@/collection/graphql/clients";
import { getUnderlyingForCropYear } from "@/collection/graphql/marketing";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { Link } from "@/components/ro-ru/link";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { CommodityYieldUnit, type YieldingCommodity } from "@/components/units";
import { useCurrentCropYear } from "@/hooks/cropYear";
import { formatCurrency } from "@/lib/format";
import { CardRow } from "./CardRow";

interface ExchangeTradedCellRowProps {
  /**
   * Asks for no more than a commodity with an id, so planned and unplanned crops fit alike, and so
   * does a bare object.
   */
  marketedCrop: { commodity: YieldingCommodity & { id: number } };
}

/**
 * The upper case is styling only. The text in the document stays "Dec24", which matters to
 * whatever reads the text content.
 */
const styles = kitStyleSheet.create({
  month: {
    marginLeft: Spacing.xsmall,
    fontWeight: Typography.weights.bold,
    textTransform: "uppercase",
  },
});

/** "Dec 24 Corn" is "DEC24". */
const nameMonth = (shortName?: string) => shortName?.split(" ").slice(0, 2).join("") || "--";

/** What the exchange pays for the crop, which leads to the market's prices. */
export const ExchangeTradedCellRow = ({ marketedCrop }: ExchangeTradedCellRowProps) => {
  const { commodity } = marketedCrop;
  const [cropYear] = useCurrentCropYear();
  // The answer depends on the commodity and on the year from `useCurrentCropYear`, as the prop
  // type carries no year.
  const { data } = useQuery(getUnderlyingForCropYear, {
    client: marketingClient,
    variables: { commodityId: commodity.id, cropYear },
  });
  // Undefined until the answer is there. The row is drawn all the same, with "--" for the month.
  const underlying = data?.getUnderlyingForCropYear;
  return (
    <CardRow label="Current Market Price">
      <Link href="#prices">
        <CommodityYieldUnit
          amount={formatCurrency(underlying?.currentMarketPrice)}
          commodity={commodity}
        />
      </Link>
      <span className={kitStyleSheet.css(styles.month)}>{nameMonth(underlying?.shortName)}</span>
    </CardRow>
  );
};
