/*
 * Fetches a recording with its frames by id. The operation's name starts with a capital, which
 * counts wherever a query is named by a string.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetActivityRecordingQuery,
  GetActivityRecordingQueryVariables,
} from "@/collection/graphql/generated";
import { AARRecording } from "../fragments/AARRecording";

export const GET_ACTIVITY_RECORDING: TypedDocumentNode<
  GetActivityRecordingQuery,
  GetActivityRecordingQueryVariables
> = gql`
  query GetActivityRecording($id: Int!) {
    recording: getActivityRecording(id: $id) {
      ...AARRecording
    }
  }
  ${AARRecording}
`;
