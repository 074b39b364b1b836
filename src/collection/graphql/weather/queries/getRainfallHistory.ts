import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetRainfallHistoryQuery,
  GetRainfallHistoryQueryVariables,
} from "@/collection/graphql/generated";

/** The daily rain of a place, and what is usual there. */
export const getRainfallHistory: TypedDocumentNode<
  GetRainfallHistoryQuery,
  GetRainfallHistoryQueryVariables
> = gql`
  query getRainfallHistory($geometry: String!, $startDate: String!, $endDate: String!) {
    daily: getFieldRainHistory(geometry: $geometry, start: $startDate, end: $endDate)
      @rest(type: "FieldRainfallHistory", path: "/rain/observations?{args}") {
      amount
      date
      day @client
      lookup @client
      month @client
    }
    averages: getHistoricalRainfallAverages(geometry: $geometry)
      @rest(type: "HistoricalRainfallAverage", path: "/rain/averages?{args}") {
      amount
      day
      lookup @client
      month
    }
  }
`;
