/*
 * Asks for the latest rain without variables, thus for all fields in one answer; `id` arrives as
 * `fieldId`, the key under which the loader files it.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetHistoricalRainfallQuery,
  GetHistoricalRainfallQueryVariables,
} from "@/collection/graphql/generated";

export const getHistoricalRainfall: TypedDocumentNode<
  GetHistoricalRainfallQuery,
  GetHistoricalRainfallQueryVariables
> = gql`
  query getHistoricalRainfall {
    historicalRainfall: getFieldRain {
      fieldId: id
      recent {
        amount
        endTime
        startTime
        state
      }
    }
  }
`;
