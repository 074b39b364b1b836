import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetActivityTypesQuery,
  GetActivityTypesQueryVariables,
} from "@/collection/graphql/generated";

export const GET_ACTIVITY_TYPES_AND_CATEGORIES: TypedDocumentNode<
  GetActivityTypesQuery,
  GetActivityTypesQueryVariables
> = gql`
  query getActivityTypes {
    activityTypes: getActivityTypes {
      id
      category
      isArchived
      isDefault
      name
      operationalCost
      operationalCostRate
    }
    categories: getEnum(enum: "ActivityTypeCategory") {
      data
      display
    }
  }
`;
