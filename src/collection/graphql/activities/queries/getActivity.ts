/*
 * Fetches one activity by its id in full detail. The alias `activity` is the key under which the
 * answer is read.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetActivityByIdQuery,
  GetActivityByIdQueryVariables,
} from "@/collection/graphql/generated";
import { ActivityDetail } from "../fragments/ActivityDetail";

export const GET_ACTIVITY: TypedDocumentNode<GetActivityByIdQuery, GetActivityByIdQueryVariables> =
  gql`
  query getActivityById($id: Int!) {
    activity: getActivity(id: $id) {
      ...ActivityDetail
    }
  }
  ${ActivityDetail}
`;
