import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetHeatHistoryQuery,
  GetHeatHistoryQueryVariables,
} from "@/collection/graphql/generated";

/** The daily growing degree days of a place, and what is usual there. */
export const getHeatHistory: TypedDocumentNode<GetHeatHistoryQuery, GetHeatHistoryQueryVariables> =
  gql`
  query getHeatHistory(
    $geometry: String!
    $tbase: Int
    $tceil: Int
    $startDate: Date!
    $endDate: Date!
  ) {
    daily: getFieldHeatHistory(
      start: $startDate
      end: $endDate
      geometry: $geometry
      tbase: $tbase
      tceil: $tceil
    ) @rest(type: "FieldHeatHistory", path: "/heat/gdd?{args}") {
      amount
      date
      day @client
      lookup @client
      month @client
    }
    averages: getHistoricalHeatAverages(geometry: $geometry, tbase: $tbase, tceil: $tceil)
      @rest(type: "HistoricalGDDAverage", path: "/heat/gdd/averages?{args}") {
      amount
      day
      lookup @client
      month
    }
  }
`;
