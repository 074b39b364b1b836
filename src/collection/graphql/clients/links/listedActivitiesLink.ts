import { ApolloLink } from "@apollo/client";
import { OperationTypeNode } from "graphql";
import { uniqBy } from "lodash-es";
import { asyncScheduler, finalize, map, observeOn, tap } from "rxjs";
import {
  followChanges,
  removeListedActivities,
  updateListedActivities,
} from "../../activities/changeListedActivities";
import type { ListedActivities } from "../../activities/ListedActivities";
import { defaultCache } from "../../cache";
import { DetailedProduct } from "../../products/fragments/DetailedProduct";

/** The form for work looks for the products of a copied activity in the cache. */
const keepProducts = (activities: ListedActivities) => {
  const products = activities.flatMap(({ inputs }) => inputs.map(({ product }) => product));
  defaultCache.batch({
    update: (cache) => {
      for (const data of uniqBy(products, "id")) {
        cache.writeFragment({ data, fragment: DetailedProduct, id: cache.identify(data) });
      }
    },
  });
};

/** The answers to changes of activities hold them as `activity` or `activities`. */
const getChangedActivities = (answers: object) =>
  Object.values(answers)
    .flatMap((answer) => [answer?.activity, answer?.activities].flat())
    .filter((record) => record?.__typename === "Activity");

/** Somebody has deleted it. The cache would go on answering with what it knows. */
const forgetActivity = (id: number) => {
  const record = defaultCache.identify({ __typename: "Activity", id });
  defaultCache.evict({ broadcast: false, id: record });
  removeListedActivities([id]);
};

/** The cache keeps a year's activities as one value, so changed activities are told to the lists here. */
export const listedActivitiesLink = new ApolloLink((operation, forward) => {
  if (operation.operationType === OperationTypeNode.MUTATION) {
    return forward(operation).pipe(
      tap(({ data }) => {
        const changed = getChangedActivities(data ?? {});
        if (changed.length) updateListedActivities(changed);
      }),
    );
  }
  // A form that asks anew stays open on its record, with all that was typed.
  if (operation.operationName === "getActivityById" && !operation.getContext().isAskedAnew) {
    return forward(operation).pipe(
      tap(({ data, errors }) => {
        if (data?.activity === null && !errors) forgetActivity(operation.variables.id);
      }),
    );
  }
  if (operation.operationName !== "getMinimalActivityList") return forward(operation);
  const { catchUp, end } = followChanges();
  return forward(operation).pipe(
    // To parse thousands of activities has kept the page busy long enough.
    observeOn(asyncScheduler),
    map((result) => {
      const activities: ListedActivities | undefined = result.data?.activities;
      if (!activities) return result;
      keepProducts(activities);
      return { ...result, data: { activities: catchUp(activities) } };
    }),
    finalize(end),
  );
});
