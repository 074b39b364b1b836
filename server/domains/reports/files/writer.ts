/*
 * Hands writeReport to workForCaller as soon as the module is loaded.
 */
import { workForCaller } from "../../../elsewhere.ts";
import { writeReport } from "./writeReport.ts";

workForCaller(writeReport);
