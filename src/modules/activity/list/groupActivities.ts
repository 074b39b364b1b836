import { groupBy, orderBy, sumBy, uniqBy } from "lodash-es";
import { roundDecimal } from "@/lib/decimal";
import type { ListedActivity } from "./useAugmentedActivities";

export type ActivityGroups = [name: string, activities: readonly ListedActivity[]][];

type Activities = readonly ListedActivity[];

/** Groups by name, in the order of the names. Numbers among them are not sorted first. */
const groupByKey = (
  activities: Activities,
  getKey: (activity: ListedActivity) => string,
): ActivityGroups => {
  const groups = Object.entries(groupBy(activities, getKey));
  return orderBy(groups, ([name]) => name.toLowerCase());
};

const newestFirst = (activities: Activities) => orderBy(activities, "date", "desc");
/** Of one day, the last one in the list comes first. */
const latestFirst = (activities: Activities) => newestFirst([...activities].reverse());

/** The list as it is drawn, for each way to sort it. */
export const groupActivities = (activities: Activities, sortCriteria: string): ActivityGroups => {
  if (!activities.length) return [];
  switch (sortCriteria) {
    case "cropName":
      return groupByKey(activities, ({ crop }) => crop.commodity.name);
    case "fieldName":
      return groupByKey(activities, ({ field }) => field.name);
    case "date":
      return [["Date", newestFirst(activities)]];
    case "dateAsc":
      return [["Date", orderBy(activities, "date")]];
    case "status":
      return groupByKey(latestFirst(activities), ({ statusText }) => statusText);
    default: {
      const typed = activities.filter(({ type }) => type);
      const untyped = activities.filter(({ type }) => !type);
      const groups = groupByKey(latestFirst(typed), ({ type }) => String(type?.category));
      return untyped.length ? [...groups, ["Unknown", latestFirst(untyped)]] : groups;
    }
  }
};

/** The acres of all crops or fields that were worked, each once. */
export const sumActivityAcreageBy = (activities: Activities, property: "crop" | "field"): number =>
  sumBy(
    uniqBy(
      activities.map((activity) => activity[property]),
      "id",
    ),
    ({ acreage }) => acreage ?? 0,
  );

/** What the work cost, spread over the acres. Land without acres costs nothing an acre. */
export const perAcreActivityCost = (
  activities: readonly Pick<ListedActivity, "acreage" | "totalCostTotal">[],
  totalAcreage = sumBy(activities, ({ acreage }) => acreage ?? 0),
): number => {
  if (!totalAcreage) return 0;
  return roundDecimal(
    sumBy(activities, (each) => Number(each.totalCostTotal ?? 0)) / totalAcreage,
    2,
  );
};
