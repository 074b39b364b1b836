/*
 * Asks for the daily and weekly forecast of one field, which must be given, while the start may be
 * left out. The forecast tests count and break requests by this operation's name, so a new name
 * has to reach them too.
 */
import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
  GetWeatherForecastQuery,
  GetWeatherForecastQueryVariables,
} from "@/collection/graphql/generated";

export const getWeatherForecast: TypedDocumentNode<
  GetWeatherForecastQuery,
  GetWeatherForecastQueryVariables
> = gql`
  query getWeatherForecast($fieldId: Int!, $startDateTime: String) {
    forecast: getWeatherForecast(fieldId: $fieldId, startDateTime: $startDateTime) {
      dailyForecast {
        isBeforeSunset
        rainStartIntensity
        rainStartProbability
        rainStartTime
        rainEndTime
        temperatureMaxF
        temperatureMinF
        windDirection
        windGust
        windGustTime
      }
      weeklyForecast {
        date
        windGust
        windGustTime
      }
    }
  }
`;
