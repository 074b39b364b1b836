/*
 * Packs the tables that accountData.ts hands over into one archive.
 */
import { workForCaller } from "../../elsewhere.ts";
import { writeTables } from "./writeTables.ts";

workForCaller(writeTables);
