/*
 * Selects a recording with its totals and its frames, each a timed position; the activity detail
 * spreads it too.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { AARRecordingFragment } from "@/collection/graphql/generated";

export const AARRecording: TypedDocumentNode<AARRecordingFragment> = gql`
  fragment AARRecording on AARRecording {
    id
    start
    last
    duration
    inProgress
    averageSpeed
    frames {
      lat
      lng
      time
      speed
      ha
    }
  }
`;
