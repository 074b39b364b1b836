/*
 * Puts the activities page together: a permission gate, the providers through which its parts
 * share state, and the header, filters, figures and list. The nesting has an order to keep. The
 * list and the selection both read the filters, so ActivityFiltersProvider stands around them, and
 * the editor stands outside the ErrorBoundary because the header in the fallback needs it as well.
 * ListArea picks what stands in the list's place: a loading text, a failure, a blank state or the
 * activities.
 */
import { AccessGate } from "@/components/access";
import { ActivityEditorProvider, useActivityEditor } from "@/components/activity/list";
import { Button } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { BlankSlate } from "@/components/ro-ru/display";
import {
  ErrorBoundary,
  ErrorComponent,
  LoadingFailure,
  LoadingWrapper,
} from "@/components/ro-ru/feedback";
import { Container, Stack } from "@/components/ro-ru/page";
import { useConnectivityChange } from "@/hooks";
import { useCurrentCropYear } from "@/hooks/cropYear";
import type { QueryParams } from "@/lib/query-string";
import { ActivityFilterBar } from "../filters/ActivityFilterBar";
import { ActivityFiltersProvider } from "../filters/useActivityFilters";
import { ActivityBulkActions } from "./ActivityBulkActions";
import { ActivityIndexBody } from "./ActivityIndexBody";
import { ActivityPageHeader } from "./ActivityPageHeader";
import { ActivitySummary } from "./ActivitySummary";
import { ActivityListProvider, useActivitiesProvider } from "./useActivitiesProvider";
import { ActivityBulkSelectionProvider } from "./useActivityBulkSelection";

const BlankState = ({ totalActivities }: { totalActivities: number }) => {
  const { open } = useActivityEditor();
  const isOffline = !useConnectivityChange();
  // Here activities exist, but the filters let none through. With a total of 0 the crop year
  // itself is empty.
  if (totalActivities > 0) {
    return (
      <BlankSlate icon="activities" title="No matching activities">
        <p>Refine your filters to see activities.</p>
      </BlankSlate>
    );
  }
  return (
    <BlankSlate icon="activities" title="Log an activity">
      <p>
        Easily log and review all your field work in one place to keep your records organized,
        secure, and accessible from any desktop or mobile device.
      </p>
      <Button
        color="primary"
        disabled={isOffline}
        onClick={() => open({ defaults: { isWorkOrder: false } })}
      >
        Log activity
      </Button>
    </BlankSlate>
  );
};

const ListArea = () => {
  const { hasFailed, loading, readAgain, totalActivities, totalFilteredActivities } =
    useActivitiesProvider();
  const [cropYear] = useCurrentCropYear();
  // Both loading and hasFailed are set only while there is no list, so a list from the cache stays
  // up during a new reading. They have to be checked before the total, which is 0 in these states
  // too and would bring up the blank state.
  if (loading) return <LoadingWrapper loadingText={`Loading activities for ${cropYear}…`} />;
  if (hasFailed) {
    return <LoadingFailure onRetry={readAgain} title="Your activities could not be loaded" />;
  }
  if (!totalFilteredActivities) return <BlankState totalActivities={totalActivities} />;
  return (
    <>
      <ActivityBulkActions />
      <ActivityIndexBody />
    </>
  );
};

const ActivityIndex = () => {
  // The count stays undefined until a list is read, and the header then leaves it out. A list that
  // was read but is empty gives 0, which is shown.
  const { allActivities, totalFilteredActivities } = useActivitiesProvider();
  return (
    <Container>
      <ActivityPageHeader count={allActivities && totalFilteredActivities} />
      <Stack space={Spacing.large}>
        <ActivityFilterBar />
        <ActivitySummary />
        <div>
          <ListArea />
        </div>
      </Stack>
    </Container>
  );
};

/**
 * Stands in for the providers of filters, list and selection too, so it can't call
 * useActivitiesProvider and gives the header no count.
 */
const Fallback = () => (
  <Container>
    <ActivityPageHeader />
    <ErrorComponent />
  </Container>
);

/** All work of the crop year. */
export const ActivityIndexPage = ({ params = {} }: { params?: QueryParams }) => (
  <AccessGate featureName="activities" permissionName="activities" title="Activities">
    <ActivityEditorProvider>
      <ErrorBoundary fallback={<Fallback />}>
        <ActivityFiltersProvider params={params}>
          <ActivityListProvider>
            <ActivityBulkSelectionProvider>
              <ActivityIndex />
            </ActivityBulkSelectionProvider>
          </ActivityListProvider>
        </ActivityFiltersProvider>
      </ErrorBoundary>
    </ActivityEditorProvider>
  </AccessGate>
);
