/*
 * Sends the changes an activity type can undergo and packs creating, reading and updating into the
 * object a form saves through. Archiving and unarchiving are started and left alone: they return
 * nothing and swallow a rejection, whereas creating and updating hand their promise to the caller.
 * A created type goes to showInLists together with the query of types and categories, the same
 * query that reading a single type searches.
 */
import type { ActivityTypeFragment, CreateActivityTypeInput } from "@/collection/graphql/generated";
import type { Change, RecordRequests } from "@/lib/saving";
import { prepareMutation } from "../../prepareMutation";
import { readCurrent } from "../../readCurrent";
import { showInLists, withRecord } from "../../showInLists";
import { archiveActivityType as archiving } from "../mutations/archiveActivityType";
import { createActivityType as creation } from "../mutations/createActivityType";
import { unarchiveActivityType as unarchiving } from "../mutations/unarchiveActivityType";
import { updateActivityType as updating } from "../mutations/updateActivityType";
import { GET_ACTIVITY_TYPES_AND_CATEGORIES } from "../queries/getActivityTypes";

/**
 * The four mutations below share this array, so a name added here reaches all of them.
 */
const lists = ["getActivityTypes"];
const archive = prepareMutation(archiving, lists);
const create = prepareMutation(creation, lists);
const unarchive = prepareMutation(unarchiving, lists);
const update = prepareMutation(updating, lists);

/** Nobody waits for an archive, and the data client tells of its failure. */
const ignoreFailure = () => {};

export const archiveActivityType = (id: number): void => {
  archive({ id }).catch(ignoreFailure);
};

export const unarchiveActivityType = (id: number): void => {
  unarchive({ id }).catch(ignoreFailure);
};

export const createActivityType = (activityType: CreateActivityTypeInput, change?: Change) =>
  create({ activityType }, change);

/** For the form of a kind of work. */
export const activityTypeRequests: RecordRequests<CreateActivityTypeInput, ActivityTypeFragment> = {
  type: "ActivityType",
  create: async (activityType, change) => {
    const { data } = await createActivityType(activityType, change);
    // The updater spreads the query's other fields back in; without that, its result would hold
    // the activity types alone.
    return showInLists(
      data?.createActivityType?.activityType,
      GET_ACTIVITY_TYPES_AND_CATEGORIES,
      ({ activityTypes, ...others }, created) => ({
        ...others,
        activityTypes: withRecord(activityTypes, created),
      }),
    );
  },
  read: async (id) => {
    const { activityTypes } = await readCurrent(GET_ACTIVITY_TYPES_AND_CATEGORIES, {});
    // Searches the whole list, so an id that isn't in it gives undefined.
    return activityTypes.find((activityType) => activityType.id === id);
  },
  // The id comes after the values, so the one passed in wins.
  update: async (id, activityType, change) =>
    (await update({ activityType: { ...activityType, id } }, change)).data?.updateActivityType
      ?.activityType,
};
