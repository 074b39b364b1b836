/*
 * Gives rainfall readings the date parts that pair them with averages.
 */
import type { TypePolicy } from "@apollo/client";
import { dailyReadingFields } from "./dailyReadingFields";

export const FieldRainfallHistoryTypePolicy: TypePolicy = { fields: dailyReadingFields };
