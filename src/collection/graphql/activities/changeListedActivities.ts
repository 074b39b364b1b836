import { pick, unionBy } from "lodash-es";
import { defaultCache } from "../cache";
import type { ListedActivities } from "./ListedActivities";

type Change = (list: ListedActivities) => ListedActivities;

/** For each list that has been asked for, the changes made since then. */
const underWay = new Set<Change[]>();

/**
 * Begins to remember changes for a list that is asked for now: its answer may tell of the time before
 * them.
 */
export const followChanges = () => {
  const changes: Change[] = [];
  underWay.add(changes);
  return {
    catchUp: (list: ListedActivities) => changes.reduce((former, change) => change(former), list),
    end: () => {
      underWay.delete(changes);
    },
  };
};

/** Changes the lists of all years that the cache holds or waits for. */
const changeLists = (change: Change) => {
  for (const changes of underWay) changes.push(change);
  defaultCache.modify<{ listedActivities: ListedActivities | null }>({
    fields: { listedActivities: (list) => list && change(list as ListedActivities) },
  });
};

/** Takes over what is known anew of some activities, as far as the lists tell it. */
export const updateListedActivities = (changed: readonly { id: number }[]): void => {
  const changes = new Map(changed.map((activity) => [activity.id, activity]));
  changeLists((list) =>
    list.map((activity) => {
      const change = changes.get(activity.id);
      return change ? { ...activity, ...pick(change, Object.keys(activity)) } : activity;
    }),
  );
};

/** A new activity stands in the list of its year, whether that can be read anew or not. */
export const addListedActivity = (activity: ListedActivities[number]): void => {
  const year = `"cropYear":${activity.crop.cropYear}`;
  defaultCache.modify<{ listedActivities: ListedActivities | null }>({
    fields: {
      listedActivities: (list, { storeFieldName }) =>
        list && storeFieldName.includes(year)
          ? unionBy(list as ListedActivities, [activity], "id")
          : list,
    },
  });
};

export const removeListedActivities = (ids: readonly number[]): void => {
  const removed = new Set(ids);
  changeLists((list) => list.filter(({ id }) => !removed.has(id)));
};
