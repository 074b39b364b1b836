/*
 * Four cards show one marketed crop from different sides: what is sold, what is hedged, what is
 * still open, and the sum of it all. Each picks its section out of the crop's progress, names it
 * with DetailCropHeader and fills DetailCard with labelled rows. The amounts arrive ready-made
 * from the crop data; the cards only choose and format them, in whole dollars, per acre or per
 * unit. The three share cards put their part of the production in the subtitle, while the total
 * card puts the full quantity there.
 */
import dayjs from "dayjs";
import type { MarketedCropFragment } from "@/collection/graphql/generated";
import { UIColors } from "@/components/ro-ru/colors";
import { Typography } from "@/components/ro-ru/constants";
import { HelpTip } from "@/components/ro-ru/help-tip";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { CommodityYieldUnit } from "@/components/units";
import { normalize, number } from "@/lib/marketing-format";
import { DetailCard } from "./DetailCard";
import { DetailCropHeader } from "./DetailCropHeader";
import { DetailedCellRow } from "./DetailedCellRow";
import { PerAcre, PerUnit, ShareOfProduction, WholeDollars } from "./Figures";

/**
 * Common to the four cards, so that a caller can hand the same props to each. The priced and
 * hedged cards don't read isTraded, as their rows don't depend on it.
 */
interface PositionCardProps {
  /** Whether the exchange prices the crop. */
  isTraded: boolean;
  /**
   * Must carry progress and commodity for every card. The commodity gives the colour of the
   * heading as well as the unit of the quantities and prices.
   */
  marketedCrop: MarketedCropFragment;
}

/**
 * Sets the weight back to regular and the colour to a quiet one, so that "(sold + unsold)" stands
 * behind the words "Crop value" in the same label.
 */
const { note } = kitStyleSheet.create({
  note: { color: UIColors.quiet, fontWeight: Typography.weights.regular },
});

/** What is sold at a price. */
export const PricedCard = ({ marketedCrop: { commodity, progress } }: PositionCardProps) => {
  // One section feeds the subtitle and all three rows, so share, revenue, profit and price
  // describe the same bushels.
  const { sold } = progress;
  return (
    <DetailCard
      subtitle={<ShareOfProduction commodity={commodity} section={sold} />}
      title={<DetailCropHeader crop={commodity} type="priced" />}
    >
      <DetailedCellRow label="Total revenue booked">
        <WholeDollars amount={sold.value} />
      </DetailedCellRow>
      <DetailedCellRow label="Profit from sales">
        <PerAcre amount={sold.profitPerAcre} />
      </DetailedCellRow>
      <DetailedCellRow label="Average price sold">
        <PerUnit amount={sold.valuePerUnit} commodity={commodity} />
      </DetailedCellRow>
    </DetailCard>
  );
};

/** What futures and options protect. */
export const HedgedCard = ({
  marketedCrop: { brokerageGainLoss, commodity, progress },
}: PositionCardProps) => {
  // The floor below is this section's valuePerUnitMin, not its valuePerUnit. The gain or loss
  // comes from the crop itself instead, because it spans all financial positions and not just
  // those that limit the downside.
  const { hedged } = progress;
  // Only the word in the label depends on this; the amount is drawn from the unnormalized value. A
  // result above zero reads "Financial gain", and everything else, zero included, reads "Financial
  // loss".
  const outcome = normalize(brokerageGainLoss) > 0 ? "gain" : "loss";
  return (
    <DetailCard
      subtitle={
        <>
          <ShareOfProduction commodity={commodity} section={hedged} />
          <HelpTip message="The amount of your crop with positions that limit downside. Other financial positions will impact gain/loss, but are not included here." />
        </>
      }
      title={<DetailCropHeader crop={commodity} type="hedged" />}
    >
      <DetailedCellRow label="Average price floor">
        <PerUnit amount={hedged.valuePerUnitMin} commodity={commodity} />
      </DetailedCellRow>
      <DetailedCellRow
        help="The total gain/loss for all your financial positions using their current market value."
        label={`Financial ${outcome}`}
      >
        <WholeDollars amount={brokerageGainLoss} />
      </DetailedCellRow>
    </DetailCard>
  );
};

/** What is open to the market. */
export const UnprotectedCard = ({
  isTraded,
  marketedCrop: { commodity, harvestMonth, progress },
}: PositionCardProps) => {
  // The cash value is shown for every crop. Potential profit and estimated cash price need
  // isTraded, since the price is explained as a futures price less the basis.
  const { unprotected } = progress;
  // Names the futures month in the help text: an expiration date of 2025-12-12 gives "Dec 25
  // futures price minus your estimated basis". A crop without a harvest month gets "Harvest
  // futures price" in its place.
  const month = harvestMonth ? dayjs(harvestMonth.expirationDate).format("MMM YY") : "Harvest";
  return (
    <DetailCard
      subtitle={<ShareOfProduction commodity={commodity} section={unprotected} />}
      title={<DetailCropHeader crop={commodity} type="unprotected" />}
    >
      <DetailedCellRow label="Total cash value">
        <WholeDollars amount={unprotected.value} />
      </DetailedCellRow>
      {isTraded && (
        <>
          <DetailedCellRow
            help="The profit that you could make off your unprotected crop by marketing it at the current estimated cash price."
            label="Potential profit"
          >
            <PerAcre amount={unprotected.profitPerAcre} />
          </DetailedCellRow>
          <DetailedCellRow
            help={`${month} futures price minus your estimated basis`}
            label="Estimated cash price"
          >
            <PerUnit amount={unprotected.valuePerUnit} commodity={commodity} />
          </DetailedCellRow>
        </>
      )}
    </DetailCard>
  );
};

/** What the whole crop comes to. */
export const TotalCard = ({
  isTraded,
  marketedCrop: { commodity, productionStats, progress },
}: PositionCardProps) => (
  <DetailCard
    subtitle={
      <CommodityYieldUnit
        amount={<strong>{number(productionStats.total.quantity)}</strong>}
        commodity={commodity}
      />
    }
    title={<DetailCropHeader crop={commodity} type="total" />}
  >
    <DetailedCellRow
      help="The estimated price you could achieve for your entire crop if you sold the remainder today."
      label={
        <>
          Crop value <span className={kitStyleSheet.css(note)}>(sold + unsold)</span>
        </>
      }
    >
      <PerUnit amount={progress.total.valuePerUnit} commodity={commodity} />
    </DetailedCellRow>
    {isTraded && (
      <>
        <DetailedCellRow label="Marketed profit">
          <PerAcre amount={progress.marketed.profitPerAcre} />
        </DetailedCellRow>
        <DetailedCellRow
          help="The current estimated value of your sold and hedged positions."
          label="Average marketed price"
        >
          <PerUnit amount={progress.marketed.valuePerUnit} commodity={commodity} />
        </DetailedCellRow>
      </>
    )}
  </DetailCard>
);
