/*
 * Stacks the futures above the options of one crop.
 */
import type { MarketedCropFragment } from "@/collection/graphql/generated";
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { FuturesContracts } from "./FuturesContracts";
import { OptionsContracts } from "./OptionsContracts";

const { tables } = kitStyleSheet.create({
  tables: { display: "flex", flexDirection: "column", gap: Spacing.xxxlarge },
});

/** How the farm guards a crop against falling prices. */
export const MarketedCropFuturesAndOptions = ({
  marketedCrop,
}: {
  /**
   * Without a market symbol on its commodity nothing is drawn. The two lists are then never
   * mounted, so they don't read any contracts either. Each list keeps its own choice of open or
   * closed.
   */
  marketedCrop: MarketedCropFragment;
}) =>
  marketedCrop.commodity.marketSymbol && (
    <div className={kitStyleSheet.css(tables)}>
      <FuturesContracts marketedCrop={marketedCrop} />
      <OptionsContracts marketedCrop={marketedCrop} />
    </div>
  );
