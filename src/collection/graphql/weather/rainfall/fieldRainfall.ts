import { makeVar } from "@apollo/client";
import type {
  GetHistoricalRainfallQuery,
  GetLastDaysRainfallQuery,
} from "@/collection/graphql/generated";

type LastDays = NonNullable<GetLastDaysRainfallQuery["last24Rainfall"]>[number];
type Latest = NonNullable<GetHistoricalRainfallQuery["historicalRainfall"]>[number];

/** The hourly readings of a field's last 24 hours. */
export type Last24Rainfall = LastDays["last24"];
/** A field's latest rain. */
export type RecentRainfall = Latest["recent"];

/** The rain by the field's id. Undefined before the first answer; null when that was a failure. */
export type FieldRainfall<Rain> = ReadonlyMap<number, Rain> | null | undefined;

/** The last 24 hours of every field, the driest field first. */
export const last24Rainfall = makeVar<FieldRainfall<Last24Rainfall>>(undefined);

/** The latest rain of every field: that of the last 24 hours first, then the rest, each from least to most. */
export const historicalRainfall = makeVar<FieldRainfall<RecentRainfall>>(undefined);
