/*
 * Reads commentaries of five types in one request and gives them under the alias commentary. Each
 * record gets the fields of the fragment for its own type. A spread works only if its fragment is
 * defined in the same document, which is why the fragments are appended after the query; a further
 * type needs both the spread and the appended definition.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetAdvisorCommentariesQuery,
  GetAdvisorCommentariesQueryVariables,
} from "@/collection/graphql/generated";
import { ActiveRecommendationCommentaryFragment } from "../fragments/ActiveRecommendationCommentaryFragment";
import { DailyFlashCommentaryFragment } from "../fragments/DailyFlashCommentaryFragment";
import { OtherCommentaryFragment } from "../fragments/OtherCommentaryFragment";
import { USDAMarketUpdateCommentaryFragment } from "../fragments/USDAMarketUpdateCommentaryFragment";
import { WeeklyReportCommentaryFragment } from "../fragments/WeeklyReportCommentaryFragment";

export const getAdvisorCommentaries: TypedDocumentNode<
  GetAdvisorCommentariesQuery,
  GetAdvisorCommentariesQueryVariables
> = gql`
  query getAdvisorCommentaries {
    commentary: getAdvisorCommentaries {
      ...ActiveRecommendationCommentaryFragment
      ...DailyFlashCommentaryFragment
      ...OtherCommentaryFragment
      ...USDAMarketUpdateCommentaryFragment
      ...WeeklyReportCommentaryFragment
    }
  }
  ${ActiveRecommendationCommentaryFragment}
  ${DailyFlashCommentaryFragment}
  ${OtherCommentaryFragment}
  ${USDAMarketUpdateCommentaryFragment}
  ${WeeklyReportCommentaryFragment}
`;
