/*
 * Offers the two ways on from an unplanned crop, each shown only to users with the right for it.
 * Planning opens the edit modal with this crop. Removing takes one of two routes by the kind of
 * crop: a partial marketed crop is dismissed, and any other has its advisor recommendation
 * switched off.
 */
import { setZenthraPlusRecommendationsPreference } from "@/collection/graphql/advisor";
import { dismissPartialMarketedCrop } from "@/collection/graphql/marketing";
import { useMarketingPageContext } from "@/components/marketing";
import { Button } from "@/components/ro-ru/button";
import { Mixins, Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useAdvisorMutation, usePermissions } from "@/hooks";
import { useBusy } from "@/hooks/useBusy";
import type { ShownCrop } from "./ShownCrop";

const styles = kitStyleSheet.create({
  buttons: {
    display: "flex",
    flexDirection: "column",
    gap: Spacing.xsmall,
    minWidth: 0,
    // Above what dims the card.
    position: "relative",
    zIndex: 1,
  },
  plan: Mixins.cutOff,
});

/** Takes a crop that nobody has planned into the marketing, or out of sight. */
export const MarketingCropCardButtons = ({ marketedCrop }: { marketedCrop: ShownCrop }) => {
  const { commodity, year } = marketedCrop;
  const { advisorCommodities = [], openCropEditModal } = useMarketingPageContext();
  const { canDelete, canWrite } = usePermissions();
  // Switching a recommendation off changes both the recommendations and the year's list of advised
  // commodities, so both queries are named for refetching.
  const setPreference = useAdvisorMutation(setZenthraPlusRecommendationsPreference, {
    refetchQueries: ["getAdvisorRecommendations", "getAdvisorRecommendationCommoditiesByYear"],
  });
  const [isRemoving, run] = useBusy();

  // The preference is stored under the id of the advisor's entry and not under the commodity's id,
  // so the entry is looked up first. If the commodity is not among the entries, nothing is sent
  // and the promise simply resolves.
  const switchRecommendationOff = async () => {
    const advised = advisorCommodities.find(({ commodityId }) => commodityId === commodity.id);
    if (advised) {
      await setPreference({ variables: { input: { enabled: false, id: advised.id, year } } });
    }
  };
  // The two routes resolve to different results that nobody reads, hence `unknown`. The catch
  // keeps a failed request from becoming an unhandled rejection in the click handler.
  const remove = () =>
    run<unknown>(() =>
      marketedCrop.__typename === "PartialMarketedCrop"
        ? dismissPartialMarketedCrop({ commodityId: commodity.id, year })
        : switchRecommendationOff(),
    ).catch(() => {
      // The user was told, and the card stays for another try.
    });

  return (
    <div className={kitStyleSheet.css(styles.buttons)}>
      {canWrite("marketing") && (
        <Button
          className={kitStyleSheet.css(styles.plan)}
          color="primary"
          display="block"
          onClick={() => openCropEditModal?.(marketedCrop)}
          size="sm"
        >
          Plan {year} {commodity.name} Crop
        </Button>
      )}
      {canDelete("marketing") && (
        <Button display="block" loading={isRemoving} onClick={remove} size="sm">
          Remove
        </Button>
      )}
    </div>
  );
};
