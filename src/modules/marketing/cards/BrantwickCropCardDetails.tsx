/*
 * Sets the share of a crop that an advisor recommends selling against what the farm has marketed.
 * The recommended fraction times the plan's total gives a quantity, and the gap to the marketed
 * quantity goes to the closing text. The bar shows the recommendation, while the rows below
 * compare average sold prices and end with an exchange price or a budget price. A crop without a
 * plan still gets the bar and the rows, but no closing text.
 */
import { useZuvuAdvisorConfig } from "@/collection/graphql/advisor";
import type { GetAdvisorRecommendationsQuery } from "@/collection/graphql/generated";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { CommodityYieldUnit } from "@/components/units";
import { formatAmount, formatCurrency } from "@/lib/format";
import { BrantwickCardBottomText } from "./BrantwickCardBottomText";
import { CardRow } from "./CardRow";
import { cardStyles } from "./cardStyles";
import { ExchangeTradedCellRow } from "./ExchangeTradedCellRow";
import { CropCardProgressBarArea } from "./progress/CropCardProgressBarArea";
import { isPlan, type ShownCrop } from "./ShownCrop";

interface BrantwickCropCardDetailsProps {
  advisorRecommendation: GetAdvisorRecommendationsQuery["getAdvisorRecommendations"][number];
  hasContracts: boolean;
  marketedCrop: ShownCrop;
}

/** How much of the crop the partner programme would have sold by now, beside the farm's own sales. */
export const BrantwickCropCardDetails = ({
  advisorRecommendation: { averageSoldPrice, recommendedPercentage },
  hasContracts,
  marketedCrop,
}: BrantwickCropCardDetailsProps) => {
  const { programName } = useZuvuAdvisorConfig().data;
  const { commodity } = marketedCrop;
  const plan = isPlan(marketedCrop) ? marketedCrop : undefined;
  // NaN stands for a missing plan and carries through the arithmetic below, so an unknown total is
  // never mistaken for a total of zero.
  const total = plan?.progress.total.quantity ?? Number.NaN;
  // The percentage is a fraction here, while the bar takes 0 to 100. With a total of 20,000 and
  // 0.4 this is 8,000, and the bar gets 40.
  const recommended = total * recommendedPercentage;
  // With 8,000 recommended and 5,000 marketed this is 3,000. It goes below zero once the farm has
  // marketed more than recommended, and it is passed on with its sign.
  const increase = recommended - (plan?.progress.marketed.quantity ?? Number.NaN);

  const inUnits = (amount: string) => <CommodityYieldUnit amount={amount} commodity={commodity} />;
  return (
    <div>
      <CropCardProgressBarArea
        marketedPercentage={recommendedPercentage * 100}
        marketedText={inUnits(formatAmount(recommended))}
        titleArea={
          <h4 className={kitStyleSheet.css(cardStyles.barTitle)}>Recommended by {programName}</h4>
        }
        unprotectedText={inUnits(formatAmount(total))}
      />
      <CardRow label="Your Avg Sold Price">
        {inUnits(formatCurrency(plan?.progress.sold.valuePerUnit))}
      </CardRow>
      <CardRow label={`${programName ?? ""} Avg Sold Price`}>
        {inUnits(formatCurrency(averageSoldPrice))}
      </CardRow>
      {commodity.isExchangeTraded && !plan?.disableExchangePricing ? (
        <ExchangeTradedCellRow marketedCrop={marketedCrop} />
      ) : (
        <CardRow label="Budget Price">{inUnits(formatCurrency(plan?.harvestPrice))}</CardRow>
      )}
      {plan && (
        <BrantwickCardBottomText
          boldText={inUnits(formatAmount(increase))}
          hasContracts={hasContracts}
          recommendedAmountIncrease={increase}
        />
      )}
    </div>
  );
};
