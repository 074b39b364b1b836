/*
 * Hands readRecords to workForCaller as soon as it is loaded.
 */
import { workForCaller } from "../../../elsewhere.ts";
import { readRecords } from "./readRecords.ts";

workForCaller(readRecords);
