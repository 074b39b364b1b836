import { pick } from "lodash-es";
import { defaultCache } from "../cache";
import type { ListedActivities } from "./ListedActivities";

/** Changes the lists of all years that the cache holds. */
const changeLists = (change: (list: ListedActivities) => ListedActivities) => {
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

export const removeListedActivities = (ids: readonly number[]): void => {
  const removed = new Set(ids);
  changeLists((list) => list.filter(({ id }) => !removed.has(id)));
};
