/*
 * Selects a goal's due date and status, with its target and marketed amounts in bushels and in
 * percent.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { MarketedCropGoalFragment } from "@/collection/graphql/generated";

export const MARKETED_CROP_GOAL_FRAGMENT: TypedDocumentNode<MarketedCropGoalFragment> = gql`
  fragment MarketedCropGoal on MarketedCropGoal {
    bushelsMarketed
    bushelsRemaining
    dueDate
    percentMarketed
    status
    targetBushelsMarketed
    targetPercentMarketed
  }
`;
