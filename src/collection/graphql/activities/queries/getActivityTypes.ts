/*
 * Fetches the kinds of work together with their categories, which come from an enum of the server
 * as pairs of `data` and `display`. Mutations name this query as `getActivityTypes`.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetActivityTypesQuery,
  GetActivityTypesQueryVariables,
} from "@/collection/graphql/generated";
import { ACTIVITY_TYPE } from "../fragments/ActivityType";

export const GET_ACTIVITY_TYPES_AND_CATEGORIES: TypedDocumentNode<
  GetActivityTypesQuery,
  GetActivityTypesQueryVariables
> = gql`
  query getActivityTypes {
    activityTypes: getActivityTypes {
      ...ActivityType
    }
    categories: getEnum(enum: "ActivityTypeCategory") {
      data
      display
    }
  }
  ${ACTIVITY_TYPE}
`;
