/*
 * Creates, reads and updates an activity for its form. A created activity is put into the cached
 * lists by hand, while an update names the queries that show activities.
 */
import type {
  ActivityDetailFragment,
  ActivityListFragmentFragment,
  CreateActivityInput,
} from "@/collection/graphql/generated";
import type { RecordRequests } from "@/lib/saving";
import { prepareMutation } from "../../prepareMutation";
import { readCurrent } from "../../readCurrent";
import { showInLists, withRecord } from "../../showInLists";
import { addListedActivity } from "../changeListedActivities";
import { createActivity } from "../mutations/createActivity";
import { updateActivity } from "../mutations/updateActivity";
import { GET_ACTIVITY } from "../queries/getActivity";
import { getActivityList } from "../queries/getActivityList";

/**
 * No queries are named here, since `create` below adds the new record to the lists itself.
 */
const create = prepareMutation(createActivity, [], {
  failureMessage: "An error occurred: one or more activities were not created successfully",
});

const update = prepareMutation(updateActivity, [
  "getActivityById",
  "getActivityList",
  "getFieldCropsAndActivities",
  "getMinimalActivityList",
  "getPlantedCropsForField",
]);

/** As a list holds it, or as its own page does. */
export type StoredActivity = ActivityListFragmentFragment | ActivityDetailFragment;

/** Serves the form of an activity. After creations the lists are to be read again. */
export const activityRequests: RecordRequests<CreateActivityInput, StoredActivity> = {
  type: "Activity",
  create: async (activity, change) => {
    const created = (await create({ activity }, change)).data?.createActivity?.activity;
    // An answer without a record adds nothing to the year's list.
    if (created) addListedActivity(created);
    return showInLists(created, getActivityList, ({ activities }, stored, { cropYear, fields }) => {
      // An activity of 2024 on field 7 enters a list of 2024 with `fields` of [7] or none, but not
      // one with [8]. Wrapping and `flat` let a lone 7 count as [7].
      const isListed =
        stored.crop.cropYear === cropYear && (!fields || [fields].flat().includes(stored.field.id));
      return { activities: activities && isListed ? withRecord(activities, stored) : activities };
    });
  },
  read: async (id) => (await readCurrent(GET_ACTIVITY, { id })).activity,
  update: async (id, activity, change) => {
    // The server keeps a shape that it isn't told of.
    const { geometricCircumference = null, geometry = null } = activity;
    // The defaults turn a missing shape into an explicit null. They and the `id` follow the
    // spread, so they win over what the form holds.
    const changed = { ...activity, geometricCircumference, geometry, id };
    return (await update({ activity: changed }, change)).data?.updateActivity?.activity;
  },
};
