/*
 * Runs readBoundaries for the jobs that importBoundaries sends here by path.
 */
import { workForCaller } from "../../../elsewhere.ts";
import { readBoundaries } from "./readBoundaries.ts";

workForCaller(readBoundaries);
