/*
 * Shows the latest picture of each field as cards, filtered and sorted in the browser from a
 * single list of layers. Pictures holds the filters, the order and the kind of picture. The bar
 * above the cards and the filter modal both change that same state, so they agree with each other.
 * Layers pass through the filters, then the sorting, then a deferred copy from which the cards are
 * drawn.
 */
import { useDeferredValue, useMemo, useState } from "react";
import { useLatestImagery } from "@/collection/graphql/fieldLayers";
import type { FieldLayerFragment } from "@/collection/graphql/generated";
import { AccessGate } from "@/components/access";
import { ImageryBlankSlate } from "@/components/field/ImageryBlankSlate";
import { GroupedButtons } from "@/components/ro-ru/button";
import { Borders, Spacing } from "@/components/ro-ru/constants";
import { Well } from "@/components/ro-ru/display";
import { LoadingFailure, LoadingWrapper } from "@/components/ro-ru/feedback";
import { Filters, filterBarStyles, RefineFilters } from "@/components/ro-ru/filter-bar";
import { loadModal } from "@/components/ro-ru/modal";
import { Container, Header } from "@/components/ro-ru/page";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { GroupedLayers } from "./cards/GroupedLayers";
import { ImageryList } from "./cards/ImageryList";
import { getFilteredLayers } from "./filters/getFilteredLayers";
import { getSortedLayers, type LayerGroup } from "./filters/getSortedLayers";
import { noFilters } from "./filters/ImageryFilters";
import { imageTypes, sortOptions } from "./filters/options";

/**
 * The dynamic import keeps the modal's code out of the page's own bundle.
 */
const FilterModal = loadModal(async () => (await import("./filters/FilterModal")).FilterModal);

const styles = kitStyleSheet.create({
  controls: {
    alignItems: "center",
    borderBottom: Borders.regular,
    display: "flex",
    gap: Spacing.regular,
    marginBottom: Spacing.regular,
    paddingBottom: Spacing.regular,
    // Beside the menu there is hardly room for all: the free places go first.
    "> :last-child": { flexShrink: 1000 },
  },
  types: { flexBasis: "18rem", minWidth: "max-content" },
});

interface DashboardProps {
  screenName: string;
}

/**
 * Either a flat list of layers or a list of groups that hold layers, depending on the sort
 * criteria.
 */
type Sorted = ReturnType<typeof getSortedLayers<FieldLayerFragment>>;

/**
 * Tells the two shapes apart by the "layers" key, which groups have. An empty list counts as flat.
 */
const isGrouped = (sorted: Sorted): sorted is LayerGroup<FieldLayerFragment>[] =>
  sorted.some((each) => "layers" in each);

/**
 * Kept apart from Dashboard so that its hooks, and with them the query, run only once AccessGate
 * renders it.
 */
const Pictures = ({ screenName }: DashboardProps) => {
  const { hasFailed, isLoading, layers, readAgain } = useLatestImagery();
  const [filters, setFilters] = useState(noFilters);
  const [showFilterModal, setShowFilterModal] = useState(false);
  const [sortCriteria, setSortCriteria] = useState("group");
  const [type, setType] = useState("NDVI");
  // Keeps the same array until the layers change, so that opening the modal or choosing another
  // type does not make BasicFieldFilters work out its group options anew.
  const fields = useMemo(() => layers.map(({ field }) => field), [layers]);
  // Filters before sorting, so groups are built from the layers that are left. The type is no
  // dependency: it changes how pictures are coloured, not which are shown.
  const sorted = useMemo(
    () => getSortedLayers(getFilteredLayers(layers, filters), sortCriteria),
    [layers, filters, sortCriteria],
  );
  // Hundreds of cards are drawn in pauses, so that the page answers meanwhile.
  const shown = useDeferredValue<Sorted | null>(sorted, null);
  const { css } = kitStyleSheet;

  const renderPictures = () => {
    // Asks the current result, not the deferred one, so filters that match nothing say so at once.
    if (!sorted.length) return <RefineFilters filterType="Satellite Imagery" icon="imagery" />;
    // The deferred copy lags behind. It is null at first, and it may still be the empty list from
    // before the layers came or from filters that matched nothing. There are pictures to come in
    // these cases, so this waits instead of showing an empty page.
    if (!shown?.length) return <LoadingWrapper />;
    if (!isGrouped(shown)) return <ImageryList layers={shown} type={type} />;
    return shown.map(({ group, layers }) => (
      <GroupedLayers key={group} group={group} layers={layers} type={type} />
    ));
  };

  const renderBody = () => {
    // Checked before the empty list, because a failed read may leave no layers either, and that
    // must not look like a farm without imagery.
    if (hasFailed) {
      return (
        <LoadingFailure onRetry={readAgain} title="Your satellite imagery could not be loaded" />
      );
    }
    // Looks at the unfiltered layers: no imagery at all is another matter than filters that match
    // none.
    if (!layers.length) {
      return (
        <Well>
          <ImageryBlankSlate />
        </Well>
      );
    }
    return (
      <>
        <div className={css(styles.controls)}>
          <div className={css(styles.types, filterBarStyles.hide_on_mobile)}>
            <GroupedButtons
              borderless
              onClick={({ value }) => setType(value)}
              options={imageTypes}
              selected={imageTypes.find(({ value }) => value === type)}
            />
          </div>
          <Filters
            filters={filters}
            setShowFilterModal={setShowFilterModal}
            setSortCriteria={setSortCriteria}
            sortCriteria={sortCriteria}
            sortOptions={sortOptions}
          />
        </div>
        {renderPictures()}
      </>
    );
  };

  // Has to stay below the hooks, which React needs to run in the same order on every render.
  if (isLoading) {
    return (
      <Container>
        <LoadingWrapper />
      </Container>
    );
  }
  // The modal asks for the crops of this year and the next: in 2030 that is 2030 and 2031.
  const year = new Date().getFullYear();
  return (
    <Container>
      <Header title={screenName} />
      {renderBody()}
      {showFilterModal && (
        <FilterModal
          fields={fields}
          filters={filters}
          imageType={type}
          onClose={() => setShowFilterModal(false)}
          setFilters={setFilters}
          setImageType={setType}
          setSortCriteria={setSortCriteria}
          sortCriteria={sortCriteria}
          years={[year, year + 1]}
        />
      )}
    </Container>
  );
};

/** The latest satellite picture of every field, side by side. */
export const Dashboard = ({ screenName }: DashboardProps) => (
  <AccessGate featureName="crop_health_enterprise" permissionName="imagery" title={screenName}>
    <Pictures screenName={screenName} />
  </AccessGate>
);
