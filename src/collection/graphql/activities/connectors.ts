/*
 * Builds the module's connectors: each callback passed to connect returns the props that the
 * wrapped component gets, read from a hook or handed on as a request function.
 */
import { connect } from "@/hooks/connect";
import { useActivityList } from "./hooks/useActivityList";
import { useActivityTypes } from "./hooks/useActivityTypes";
import { sendWorkOrderNotification } from "./utils/activityChanges";
import { archiveActivityType, createActivityType } from "./utils/activityTypeRequests";

export const withActivityList = connect((scope: Parameters<typeof useActivityList>[0]) => ({
  data: useActivityList(scope),
}));

export const withActivityTypes = connect(() => {
  // The hook's isLoading is passed on as loading, the name that components read from data.
  const { activityTypes, categories, isLoading } = useActivityTypes();
  return { data: { activityTypes, categories, loading: isLoading } };
});

export const withActivityTypeArchive = connect(() => ({ archiveActivityType }));

export const withActivityTypeCreate = connect(() => ({ createActivityType }));

export const withWorkOrderNotification = connect(() => ({ sendWorkOrderNotification }));
