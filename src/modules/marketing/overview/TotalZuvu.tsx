/*
 * Chooses between a loading state, the postal code prompt, a blank slate and the grid of crop
 * cards. The checks run in that order, and the first that holds decides.
 */
import { LoadingWrapper } from "@/components/ro-ru/feedback";
import { useCurrentEnterprise } from "@/hooks";
import { MarketedCropCard } from "../cards/MarketedCropCard";
import { AddCropBlankSlate } from "./AddCropBlankSlate";
import { CardGrid } from "./CardGrid";
import type { ListedCrop } from "./listCrops";
import { PostalCodePrompt } from "./PostalCodePrompt";

interface TotalZuvuProps {
  loading: boolean;
  marketedCrops: readonly ListedCrop[];
}

/** A card for each crop of the year. */
export const TotalZuvu = ({ loading, marketedCrops }: TotalZuvuProps) => {
  const { currentEnterprise } = useCurrentEnterprise();
  // Also narrows currentEnterprise, whose postal code is read next.
  if (loading || !currentEnterprise) return <LoadingWrapper />;
  if (!currentEnterprise.postalCode) return <PostalCodePrompt />;
  // An empty list says that there are no crops only once loading is over, so this can't move above
  // the first check.
  if (!marketedCrops.length) return <AddCropBlankSlate />;
  // Partial and recommended crops have no id, so their cards are keyed by name.
  return (
    <CardGrid>
      {marketedCrops.map((crop) => (
        <MarketedCropCard key={crop.id ?? crop.name} abbreviatedMarketedCrop={crop} />
      ))}
    </CardGrid>
  );
};
