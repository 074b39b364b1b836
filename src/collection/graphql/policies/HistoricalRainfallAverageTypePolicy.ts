/*
 * Gives rainfall averages the `lookup` that pairs them with daily readings.
 */
import type { TypePolicy } from "@apollo/client";
import { historicalAverageFields } from "./historicalAverageFields";

export const HistoricalRainfallAverageTypePolicy: TypePolicy = { fields: historicalAverageFields };
