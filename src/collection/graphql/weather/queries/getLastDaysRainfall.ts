/*
 * Reads hourly rain and the total of the last 24 hours. `$fieldId` may be left out, as
 * `refreshLast24Rainfall` does to get all fields in one answer.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetLastDaysRainfallQuery,
  GetLastDaysRainfallQueryVariables,
} from "@/collection/graphql/generated";

export const getLastDaysRainfall: TypedDocumentNode<
  GetLastDaysRainfallQuery,
  GetLastDaysRainfallQueryVariables
> = gql`
  query getLastDaysRainfall($fieldId: Int) {
    last24Rainfall: getFieldRain(fieldId: $fieldId) {
      fieldId: id
      last24 {
        hourly {
          amount
          endTime
          startTime
          __typename
        }
        total
        __typename
      }
    }
  }
`;
