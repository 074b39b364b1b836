import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetMinimalActivityListQuery,
  GetMinimalActivityListQueryVariables,
} from "@/collection/graphql/generated";
import { MinimalListedActivity } from "../fragments/MinimalListedActivity";

export const GET_MINIMAL_ACTIVITY_LIST: TypedDocumentNode<
  GetMinimalActivityListQuery,
  GetMinimalActivityListQueryVariables
> = gql`
  query getMinimalActivityList($cropYear: Int!) {
    activities: getActivities(cropYear: $cropYear)
      @requiresPermission(feature: "activities", actions: ["read"]) {
      ...MinimalListedActivity
    }
  }
  ${MinimalListedActivity}
`;
