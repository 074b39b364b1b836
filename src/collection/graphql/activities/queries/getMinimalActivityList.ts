import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetActivitiesQuery,
  GetActivitiesQueryVariables,
  ListedActivitiesQuery,
  ListedActivitiesQueryVariables,
} from "@/collection/graphql/generated";
import { MinimalListedActivity } from "../fragments/MinimalListedActivity";

/** All work of a crop year. The cache keeps it as one value, see `listedActivitiesLink`. */
export const GET_MINIMAL_ACTIVITY_LIST: TypedDocumentNode<
  ListedActivitiesQuery,
  ListedActivitiesQueryVariables
> = gql`
  query getMinimalActivityList($cropYear: Int!) {
    activities: listedActivities(cropYear: $cropYear)
      @requiresPermission(feature: "activities", actions: ["read"])
  }
`;

/** What the server is asked for in its place. */
export const minimalActivityListRequest: TypedDocumentNode<
  GetActivitiesQuery,
  GetActivitiesQueryVariables
> = gql`
  query getMinimalActivityList($cropYear: Int!) {
    activities: getActivities(cropYear: $cropYear) {
      ...MinimalListedActivity
    }
  }
  ${MinimalListedActivity}
`;
