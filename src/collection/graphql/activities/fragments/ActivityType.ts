/*
 * Selects a kind of work; the query of all kinds and the create and update mutations share it.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { ActivityTypeFragment } from "@/collection/graphql/generated";

export const ACTIVITY_TYPE: TypedDocumentNode<ActivityTypeFragment> = gql`
  fragment ActivityType on ActivityType {
    id
    category
    isArchived
    isDefault
    name
    operationalCost
    operationalCostRate
  }
`;
