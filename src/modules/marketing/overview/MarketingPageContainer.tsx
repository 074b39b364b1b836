/*
 * Draws the header, the tabs and one of two views: the summary of the crops, or the advisor's
 * page, which is loaded when first needed. The view comes from the address and is not kept here,
 * so choosing a tab navigates and the router brings the new view back as a prop. Whether the farm
 * has the advisor feature decides if there are tabs and if the advisor's view may be shown. The
 * form for a crop belongs to the frame, and the page context opens it.
 */
import { lazy, Suspense } from "react";
import { useZuvuAdvisorConfig } from "@/collection/graphql/advisor";
import type { Reading } from "@/collection/graphql/useReading";
import { ConnectToGraindelCard } from "@/components/integrations";
import {
  CropEditModal,
  Disclaimer,
  dashboardStyles,
  useMarketingPageContext,
} from "@/components/marketing";
import { Button } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { Tabs } from "@/components/ro-ru/display";
import { LoadingFailure, LoadingWrapper, Redirect } from "@/components/ro-ru/feedback";
import { Container, Content, ContentMain, Header } from "@/components/ro-ru/page";
import { CropYearPicker } from "@/components/ro-ru/picker";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useEnterpriseFeature, usePermissions } from "@/hooks";
import { useCurrentCropYear } from "@/hooks/cropYear";
import { History } from "@/lib/history";
import { BRANTWICK_ZENTHRA, SUMMARY } from "../constants";
import type { ListedCrop } from "./listCrops";
import { MarketingPositionSummaryCard } from "./MarketingPositionSummaryCard";
import { TotalZuvu } from "./TotalZuvu";

export type MarketingView = typeof SUMMARY | typeof BRANTWICK_ZENTHRA;

interface MarketingPageContainerProps {
  marketedCrops: Pick<Reading<readonly ListedCrop[]>, "data" | "hasFailed" | "readAgain">;
  view?: MarketingView;
}

/** Few farms have an advisor, and what one writes needs much to be drawn. */
const BrantwickZenthra = lazy(async () => {
  // lazy expects a module with a default export, so the named one is wrapped as such.
  const { BrantwickZenthra } = await import("../advisor/BrantwickZenthra");
  return { default: BrantwickZenthra };
});

const styles = kitStyleSheet.create({
  summary: { display: "flex", flexDirection: "column", gap: Spacing.large },
  heading: { margin: 0 },
  tabs: { marginBottom: Spacing.large },
});

/**
 * The Record type demands an address for each view, so a new view can't be left out.
 * "marketing/summary" has no route of its own: "summary" fits ":year", which shows the overview.
 */
const addresses: Record<MarketingView, string> = {
  [SUMMARY]: "marketing/summary",
  [BRANTWICK_ZENTHRA]: "marketing/advisor",
};

const ViewTabs = ({ view }: { view: MarketingView }) => {
  // The advisor's tab takes its title from the configuration and is left out while there is none.
  const { nav } = useZuvuAdvisorConfig().data;
  return (
    <Tabs<MarketingView>
      className={kitStyleSheet.css(styles.tabs)}
      onChange={(chosen) => History.navigate(addresses[chosen], { trigger: true })}
      size="large"
      value={view}
    >
      <Tabs.Tab value={SUMMARY}>Overview</Tabs.Tab>
      {nav?.tabTitle && <Tabs.Tab value={BRANTWICK_ZENTHRA}>{nav.tabTitle}</Tabs.Tab>}
    </Tabs>
  );
};

const Summary = ({ marketedCrops }: Pick<MarketingPageContainerProps, "marketedCrops">) => {
  // A failure comes first, even if older data is there. Otherwise undefined data means loading,
  // and an empty list means that the year has no crops. TotalZuvu gets [] in both cases and tells
  // them apart by its loading prop.
  const { data, hasFailed, readAgain } = marketedCrops;
  return (
    <div className={kitStyleSheet.css(styles.summary)}>
      <MarketingPositionSummaryCard />
      <h2 className={kitStyleSheet.css(styles.heading)}>Your Crops</h2>
      {hasFailed ? (
        <LoadingFailure onRetry={readAgain} title="Your crops could not be loaded" />
      ) : (
        <TotalZuvu loading={!data} marketedCrops={data ?? []} />
      )}
      <ConnectToGraindelCard variant="marketing" />
      <Disclaimer />
    </div>
  );
};

/** The frame of the marketing overview and of the advisor's tab beside it. */
export const MarketingPageContainer = ({
  marketedCrops,
  view = SUMMARY,
}: MarketingPageContainerProps) => {
  const [cropYear] = useCurrentCropYear();
  // Without this feature the tabs are missing, and the advisor's address leads back to the
  // overview.
  const hasAdvisor = useEnterpriseFeature("zenthra_plus");
  // The header button calls the opener, and showCropModal then makes the form appear at the end of
  // this page. The form gets null for crops that are not loaded yet.
  const { openCropEditModal, showCropModal } = useMarketingPageContext();
  const { canWrite } = usePermissions();
  // A route that names no view leaves the prop undefined, so the default makes it the summary.
  // Only there do the header's button, the year picker and the year in the title appear.
  const isSummary = view === SUMMARY;
  return (
    <Container>
      <Header
        fullWidth
        noBorder={hasAdvisor}
        title={isSummary ? `Marketing ${cropYear}` : "Marketing"}
      >
        {isSummary && (
          <div className={kitStyleSheet.css(dashboardStyles.headerControls)}>
            {canWrite("marketing") && (
              <Button
                color="primary"
                id="add-new-crop-button"
                onClick={() => openCropEditModal?.()}
              >
                Add marketing crop
              </Button>
            )}
            <CropYearPicker />
          </div>
        )}
      </Header>
      {hasAdvisor && <ViewTabs view={view} />}
      <Content>
        <ContentMain fullWidth>
          {isSummary && <Summary marketedCrops={marketedCrops} />}
          {!isSummary && !hasAdvisor && <Redirect to="marketing" />}
          {!isSummary && hasAdvisor && (
            <Suspense fallback={<LoadingWrapper />}>
              <BrantwickZenthra />
            </Suspense>
          )}
        </ContentMain>
      </Content>
      {showCropModal && <CropEditModal marketedCrops={marketedCrops.data ?? null} />}
    </Container>
  );
};
