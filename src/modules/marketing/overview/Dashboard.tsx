/*
 * Reads a year's crops and the advisors' recommendations, merges them with listCrops and hands the
 * result to the page frame, along with the failure state and the means to read again. The
 * recommendations also go into the page context for the components below. Access is checked
 * outside the component that reads, so nothing is requested for people who are turned away.
 */
import { useLayoutEffect, useMemo } from "react";
import {
  getAdvisorRecommendationCommoditiesByYear,
  getAdvisorRecommendations,
} from "@/collection/graphql/advisor";
import { useCommodities } from "@/collection/graphql/commodities";
import { GET_DASHBOARD_MARKETED_CROPS } from "@/collection/graphql/marketing";
import { useReading } from "@/collection/graphql/useReading";
import { AccessGate } from "@/components/access";
import { MarketingPageContextProvider } from "@/components/marketing";
import { useAdvisorQuery } from "@/hooks";
import { useCurrentCropYear } from "@/hooks/cropYear";
import { MARKETING_TOTAL_ZUVU_VIEW } from "@/lib/metrics";
import { BRANTWICK_ZENTHRA, MARKETING_PAGE_POLL_INTERVAL } from "../constants";
import { listCrops } from "./listCrops";
import { MarketingPageContainer, type MarketingView } from "./MarketingPageContainer";

interface DashboardProps {
  view?: MarketingView;
}

/**
 * One shared array, because a new [] on each render would change the dependencies of useMemo and
 * build the list again every time.
 */
const none: never[] = [];

const MarketingDashboard = ({ view }: DashboardProps) => {
  // The advisor's tab shows none of these readings, so all three are skipped there.
  const skip = view === BRANTWICK_ZENTHRA;
  const [year] = useCurrentCropYear();
  const { getCommodityById } = useCommodities();
  const { data, hasFailed, isChanging, readAgain } = useReading(GET_DASHBOARD_MARKETED_CROPS, {
    pollInterval: MARKETING_PAGE_POLL_INTERVAL,
    skip,
    variables: { year },
  });
  const advice = useAdvisorQuery(getAdvisorRecommendations, { skip });
  const covered = useAdvisorQuery(getAdvisorRecommendationCommoditiesByYear, {
    skip,
    variables: { year },
  });
  // Advice that failed counts as none, so the crops are still listed. Only its first loading holds
  // them back.
  const recommendations = advice.data?.getAdvisorRecommendations ?? none;
  const advisorCommodities = covered.data?.getAdvisorRecommendationCommoditiesByYear ?? none;

  // Another year's crops would pass for this one's.
  const crops = isChanging || (advice.loading && !advice.data) ? undefined : data;
  // Stays undefined until the crops may be shown, which the frame takes as loading, unlike an
  // empty list.
  const listed = useMemo(
    () =>
      crops && listCrops({ advisorCommodities, crops, getCommodityById, recommendations, year }),
    [advisorCommodities, crops, getCommodityById, recommendations, year],
  );
  return (
    <MarketingPageContextProvider
      advisorCommodities={advisorCommodities}
      advisorRecommendations={recommendations}
    >
      <MarketingPageContainer marketedCrops={{ data: listed, hasFailed, readAgain }} view={view} />
    </MarketingPageContextProvider>
  );
};

/** How the farm's crops of a year are marketed, or what its advisors say. */
export const Dashboard = (props: DashboardProps) => {
  useLayoutEffect(() => MARKETING_TOTAL_ZUVU_VIEW.track(), []);
  return (
    <AccessGate featureName="grain_marketing" permissionName="marketing" title="Marketing">
      <MarketingDashboard {...props} />
    </AccessGate>
  );
};
