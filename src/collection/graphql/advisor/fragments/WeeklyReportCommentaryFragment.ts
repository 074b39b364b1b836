/*
 * Selects a weekly report with its details, which come in two types. Both have files, but only a
 * commodity detail names a commodity, so a reader must tell the types apart before using it.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type { WeeklyReportCommentaryFragmentFragment } from "@/collection/graphql/generated";

export const WeeklyReportCommentaryFragment: TypedDocumentNode<WeeklyReportCommentaryFragmentFragment> = gql`
  fragment WeeklyReportCommentaryFragment on WeeklyReportCommentary {
    id
    content
    publishDate
    details {
      detail {
        ... on WeeklyReportCommodityDetail {
          assets {
            filepickerId
            type
            url
          }
          commodity {
            id
            name
            ordinal
          }
        }
        ... on WeeklyReportOtherDetail {
          assets {
            filepickerId
            type
            url
          }
        }
      }
    }
  }
`;
