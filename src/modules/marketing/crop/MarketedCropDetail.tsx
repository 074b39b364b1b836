/*
 * Shows a marketed crop under two tabs, after checking access and the address. Access comes first,
 * since the crop isn't requested without it; the crop then decides whether the year and the tab in
 * the address hold. If they don't, the page redirects to the crop's own address, and with no crop
 * at all it tells why: loading, restricted, failed or gone.
 */
import type { MarketedCropFragment } from "@/collection/graphql/generated";
import { GET_MARKETED_CROP } from "@/collection/graphql/marketing";
import { useReading } from "@/collection/graphql/useReading";
import { Disclaimer } from "@/components/marketing";
import { Borders, Spacing } from "@/components/ro-ru/constants";
import { BlankSlate, Tabs } from "@/components/ro-ru/display";
import {
  ErrorBoundary,
  ErrorComponent,
  LoadingFailure,
  LoadingWrapper,
  Redirect,
  RestrictedAccessBlankslate,
} from "@/components/ro-ru/feedback";
import { BreadCrumbHeader, Container } from "@/components/ro-ru/page";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useFeatureAndPermissionAccess } from "@/hooks";
import { addressOf } from "@/lib/addressOf";
import { History } from "@/lib/history";
import { VIEW } from "../constants";
import { getBreadCrumbLinks } from "../getBreadCrumbLinks";
import { CropDetailsDashboard } from "./dashboard/CropDetailsDashboard";
import { MarketedCropFuturesAndOptions } from "./tables/MarketedCropFuturesAndOptions";
import { usePositions } from "./usePositions";

/**
 * Lower-cased, these are also the last segment of a tab's address, so renaming one changes where
 * its tab leads.
 */
export type CropView = "CONTRACTS" | "DASHBOARD";

interface MarketedCropDetailProps {
  marketedCropId: number;
  view: CropView;
  /** Of the address. */
  year: number;
}

const styles = kitStyleSheet.create({
  tabs: { borderBottom: Borders.regular },
  content: { marginTop: Spacing.xxlarge },
});

interface CropPageProps {
  crop: MarketedCropFragment;
  hasPositions: boolean;
  view: CropView;
}

/**
 * Expects a view that has been checked against hasPositions: the content follows the view alone,
 * even where the tab for it is hidden. The error boundary encloses just the content, so the header
 * and tabs survive if a dashboard or table throws.
 */
const CropPage = ({ crop, hasPositions, view }: CropPageProps) => {
  const { commodity, id, name, year } = crop;
  const links = getBreadCrumbLinks({
    action: VIEW,
    commodityName: name || commodity.name,
    contentType: view === "CONTRACTS" ? view : undefined,
    cropId: id,
    year,
  });
  // Switching tabs goes through the address instead of local state, and the view comes back as a
  // prop. CONTRACTS, for example, opens the crop's address followed by /contracts.
  const openTab = (tab: CropView) =>
    History.navigate(`${addressOf.marketedCrop(year, id)}/${tab.toLowerCase()}`, { trigger: true });
  return (
    <Container>
      <BreadCrumbHeader links={links} noBorder />
      <Tabs<CropView>
        className={kitStyleSheet.css(styles.tabs)}
        onChange={openTab}
        size="large"
        value={view}
      >
        <Tabs.Tab value="DASHBOARD">Overview</Tabs.Tab>
        {hasPositions && <Tabs.Tab value="CONTRACTS">{"Futures & Options"}</Tabs.Tab>}
      </Tabs>
      <ErrorBoundary fallback={<ErrorComponent />}>
        <div className={kitStyleSheet.css(styles.content)}>
          {view === "DASHBOARD" ? (
            <CropDetailsDashboard marketedCrop={crop} />
          ) : (
            <MarketedCropFuturesAndOptions marketedCrop={crop} />
          )}
        </div>
        {commodity.marketSymbol && <Disclaimer />}
      </ErrorBoundary>
    </Container>
  );
};

/** In place of a crop that can't be read, or has gone. */
const MissingCrop = ({ onRetry }: { onRetry: false | (() => unknown) }) =>
  onRetry ? (
    <LoadingFailure onRetry={onRetry} title="This crop could not be loaded" />
  ) : (
    <BlankSlate icon="dollar" title="This crop doesn't exist">
      <p>It may have been deleted.</p>
    </BlankSlate>
  );

/** One marketed crop: its position, or its futures and options. */
export const MarketedCropDetail = ({ marketedCropId, view, year }: MarketedCropDetailProps) => {
  const { loadingAccess, showContent, showRestricted } = useFeatureAndPermissionAccess({
    featureName: "grain_marketing",
    permissionName: "marketing",
  });
  // Skipped until access is granted, which leaves the crop undefined and leads to the branches at
  // the end.
  const { data, hasFailed, isLoading, isUnknown, readAgain } = useReading(GET_MARKETED_CROP, {
    skip: !showContent,
    variables: { id: marketedCropId },
  });
  const crop = data?.marketedCrop;
  // Called before the crop is known, because hooks must run in the same order on every render.
  const positions = usePositions(crop);
  // A crop at hand goes before the loading and failure checks below, so those matter only as long
  // as there is none.
  if (crop) {
    // The dashboard is there for every crop, the other tab only for one whose positions are shown.
    const hasTab = view === "DASHBOARD" || positions.areShown;
    if (crop.year === year && hasTab) {
      return <CropPage crop={crop} hasPositions={positions.areShown} view={view} />;
    }
    // Must come before the redirect: while positions load, the tab isn't known to be missing, and
    // a direct link to it would be thrown back to the crop's address. A wrong year needs no such
    // wait.
    if (crop.year === year && positions.areLoading) return <LoadingWrapper />;
    // The address names another year, or a tab that the crop doesn't have.
    return <Redirect to={addressOf.marketedCrop(crop.year, crop.id)} />;
  }
  // Waits for access as well as for the crop, or the page would briefly claim that the crop
  // doesn't exist.
  if (loadingAccess || isLoading) return <LoadingWrapper />;
  // A retry is offered only if the reading failed without the crop being reported unknown.
  // Otherwise onRetry is false, and the crop is said not to exist.
  return (
    <Container>
      <BreadCrumbHeader links={getBreadCrumbLinks({ year })} noBorder />
      {showRestricted && <RestrictedAccessBlankslate />}
      {showContent && <MissingCrop onRetry={hasFailed && !isUnknown && readAgain} />}
    </Container>
  );
};
