/*
 * Selects what the page of one activity needs: all that the lists hold, and the field's shape,
 * inputs and recordings besides. `ActivityInputDetail` is spread by name alone, while the
 * definitions of the other two fragments are appended.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { ActivityDetailFragment } from "@/collection/graphql/generated";
import { AARRecording } from "./AARRecording";
import { ActivityListFragment } from "./ActivityListFragment";

export const ActivityDetail: TypedDocumentNode<ActivityDetailFragment> = gql`
  fragment ActivityDetail on Activity {
    ...ActivityListFragment
    depth
    inputCostPerAcre
    inputCostTotal
    moistureLevel
    notes
    operationalCostPerAcre
    speed
    field {
      id
      centroid
      name
      geometry
      geometricCircumference
      group {
        id
        name
      }
    }
    images {
      filepickerId
      s3Id
    }
    inputs {
      ...ActivityInputDetail
    }
    recordings {
      ...AARRecording
    }
  }
  ${AARRecording}
  ${ActivityListFragment}
`;
