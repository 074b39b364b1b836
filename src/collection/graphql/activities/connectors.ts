import { pick } from "lodash-es";
import { connect } from "@/hooks/connect";
import { useActivityList } from "./hooks/useActivityList";
import { useActivityTypeMutations } from "./hooks/useActivityTypeMutations";
import { useActivityTypes } from "./hooks/useActivityTypes";
import { useWorkOrderNotification } from "./hooks/useWorkOrderNotification";

export const withActivityList = connect((scope: Parameters<typeof useActivityList>[0]) => ({
  data: useActivityList(scope),
}));

export const withActivityTypes = connect(() => ({ data: useActivityTypes() }));

export const withActivityTypeArchive = connect(() =>
  pick(useActivityTypeMutations(), "archiveActivityType"),
);

export const withActivityTypeCreate = connect(() =>
  pick(useActivityTypeMutations(), "createActivityType"),
);

export const withWorkOrderNotification = connect(() => ({
  sendWorkOrderNotification: useWorkOrderNotification(),
}));
