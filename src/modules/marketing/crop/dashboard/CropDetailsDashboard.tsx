/*
 * Lays out a crop's position: a progress bar on top, then cards for what is priced, hedged,
 * unprotected and produced. Everything is drawn from the one crop passed in, and the cards share
 * the same two props, so they agree on whether the crop is traded. The only state held here is
 * whether the edit dialog is open; the production card opens it.
 */
import type { MarketedCropFragment } from "@/collection/graphql/generated";
import { BaseProgressBar, CropEditModal, IndependentProgressBar } from "@/components/marketing";
import { getCropColors } from "@/components/ro-ru/colors";
import { Spacing } from "@/components/ro-ru/constants";
import { IconContainer } from "@/components/ro-ru/icon";
import { Link } from "@/components/ro-ru/link";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { narrow } from "@/components/ro-ru/styles/mediaQueries";
import { useBoolean } from "@/hooks";
import { percentage } from "@/lib/marketing-format";
import { CropProgressBarHeader } from "../../cards/progress/CropProgressBarHeader";
import { HedgedCard, PricedCard, TotalCard, UnprotectedCard } from "./PositionCards";
import { ProductionCard } from "./ProductionCard";

/**
 * Two equal columns, or one on narrow screens. The minimum of 0 in minmax lets a column shrink
 * below the width of its content, which would otherwise push the grid wider than the page.
 */
const styles = kitStyleSheet.create({
  columns: {
    display: "grid",
    gap: Spacing.large,
    gridTemplateColumns: "repeat(2, minmax(0, 1fr))",
    marginTop: Spacing.large,
    [narrow]: { gridTemplateColumns: "minmax(0, 1fr)" },
  },
  column: { display: "flex", flexDirection: "column", gap: Spacing.large },
  contracts: {
    display: "flex",
    alignItems: "center",
    alignSelf: "flex-end",
    gap: Spacing.xxsmall,
  },
});

/** How much of a crop is sold, hedged and unprotected, and what that is worth. */
export const CropDetailsDashboard = ({ marketedCrop }: { marketedCrop: MarketedCropFragment }) => {
  const { brokerageGainLoss, commodity, disableExchangePricing, id, progress } = marketedCrop;
  // The dialog is mounted only while this is true, so each opening starts it afresh from the
  // current crop.
  const [isEditing, { on: edit, off: close }] = useBoolean();
  const colors = getCropColors(commodity);
  // Takes both a market symbol on the commodity and exchange pricing that isn't disabled for this
  // crop.
  const isTraded = Boolean(commodity.marketSymbol) && !disableExchangePricing;
  // Keeps the hedged card for a crop that isn't traded but still has a hedged quantity or a
  // brokerage result. A loss counts as well, since any number but 0 is truthy.
  const hasHedges = progress.hedged.quantity > 0 || Boolean(brokerageGainLoss);
  const card = { isTraded, marketedCrop };
  const { css } = kitStyleSheet;
  // The bar's base stands for the unprotected share, and one strip laid over it covers sold and
  // hedged together: 40 percent sold and 25 hedged fill 65, and the 35 left keep the base colour.
  return (
    <>
      <CropProgressBarHeader
        marketedPercentage={percentage(progress.marketed.percentage)}
        unprotectedPercentage={percentage(progress.unprotected.percentage)}
      />
      <BaseProgressBar baseColor={colors.unprotected} type="thick">
        <IndependentProgressBar
          color={colors.hedged}
          type="thick"
          width={progress.sold.percentage + progress.hedged.percentage}
        />
      </BaseProgressBar>
      <div className={css(styles.columns)}>
        <div className={css(styles.column)}>
          <PricedCard {...card} />
          {(isTraded || hasHedges) && <HedgedCard {...card} />}
          <UnprotectedCard {...card} />
          <TotalCard {...card} />
        </div>
        <div className={css(styles.column)}>
          <ProductionCard {...card} onEdit={edit} />
          <Link className={css(styles.contracts)} href={`/#contracts?marketedCrops%5B0%5D=${id}`}>
            View associated cash contracts
            <IconContainer icon="circleArrowRight" size="regular" />
          </Link>
        </div>
      </div>
      {isEditing && (
        <CropEditModal marketedCrop={marketedCrop} marketedCrops={[marketedCrop]} onClose={close} />
      )}
    </>
  );
};
