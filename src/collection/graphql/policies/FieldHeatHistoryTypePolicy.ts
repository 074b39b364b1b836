/*
 * Gives heat readings the date parts that pair them with averages.
 */
import type { TypePolicy } from "@apollo/client";
import { dailyReadingFields } from "./dailyReadingFields";

export const FieldHeatHistoryTypePolicy: TypePolicy = { fields: dailyReadingFields };
