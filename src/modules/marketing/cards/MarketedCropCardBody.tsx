/*
 * Puts the crop's current position above its prices. The position comes from the plan's progress
 * and is drawn as a bar in the crop's own colours. Below it stand the advisor's details if the
 * enterprise feature is on and a recommendation fits this crop, and the plain price rows
 * otherwise. A crop without a plan takes the same path with undefined figures.
 */
import { useMarketingPageContext } from "@/components/marketing";
import { getCropColors } from "@/components/ro-ru/colors";
import { Spacing } from "@/components/ro-ru/constants";
import { HelpTip } from "@/components/ro-ru/help-tip";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { CommodityYieldUnit } from "@/components/units";
import { useEnterpriseFeature } from "@/hooks";
import { formatAmount } from "@/lib/format";
import { BrantwickCropCardDetails } from "./BrantwickCropCardDetails";
import { cardStyles } from "./cardStyles";
import { LegacyCropCardDetails } from "./LegacyCropCardDetails";
import { CropCardProgressBarArea } from "./progress/CropCardProgressBarArea";
import { isPlan, type ShownCrop } from "./ShownCrop";

interface MarketedCropCardBodyProps {
  hasContracts: boolean;
  marketedCrop: ShownCrop;
}

const styles = kitStyleSheet.create({
  body: {
    display: "flex",
    flexDirection: "column",
    flexGrow: 1,
    justifyContent: "space-between",
    gap: Spacing.regular,
    "@media (min-width: 75rem)": { minHeight: "12rem" },
  },
});

/**
 * The hint on assigning contracts is shown only when the crop has contracts. The caller passes
 * false while they are still being read, so it can appear a little later than the heading.
 */
const TitleArea = ({ hasContracts }: { hasContracts: boolean }) => (
  <h4 className={kitStyleSheet.css(cardStyles.barTitle)}>
    CURRENT POSITION
    {hasContracts && (
      <HelpTip message="Assign contracts to this marketing crop to update your current position." />
    )}
  </h4>
);

/** How far the crop is marketed, and at what prices. */
export const MarketedCropCardBody = ({ hasContracts, marketedCrop }: MarketedCropCardBodyProps) => {
  // The empty default lets the search below run before the context has recommendations, and the
  // plain price rows are shown meanwhile.
  const { advisorRecommendations = [] } = useMarketingPageContext();
  const hasAdvisor = useEnterpriseFeature("zenthra_plus");
  const { commodity, year } = marketedCrop;
  // Both year and commodity must fit, and the first fit wins. A recommendation for 2030 that lists
  // commodities 3 and 7 fits a 2030 crop of commodity 7, but not a 2031 one.
  const recommendation = advisorRecommendations.find(
    (one) => one.cropYear === year && one.commodity.specialtyCommodities.includes(commodity.id),
  );
  // Without a plan this is undefined, and the bar area then prints "--" for both shares.
  const progress = isPlan(marketedCrop) ? marketedCrop.progress : undefined;
  // The unprotected colour is the bar's background and the hedged colour its filled part, so what
  // is left unfilled reads as unprotected.
  const { hedged, unprotected } = getCropColors(commodity);

  // Takes undefined as well, so both ends of the bar keep their text and unit when there is no
  // plan.
  const tellAmount = (quantity?: number) => (
    <CommodityYieldUnit amount={formatAmount(quantity)} commodity={commodity} />
  );
  return (
    <div className={kitStyleSheet.css(styles.body)}>
      <CropCardProgressBarArea
        barBackgroundColor={unprotected}
        barColor={hedged}
        marketedPercentage={progress?.marketed.percentage}
        marketedText={tellAmount(progress?.marketed.quantity)}
        titleArea={<TitleArea hasContracts={hasContracts} />}
        unprotectedText={tellAmount(progress?.total.quantity)}
      />
      {hasAdvisor && recommendation ? (
        <BrantwickCropCardDetails
          advisorRecommendation={recommendation}
          hasContracts={hasContracts}
          marketedCrop={marketedCrop}
        />
      ) : (
        <LegacyCropCardDetails marketedCrop={marketedCrop} />
      )}
    </div>
  );
};
