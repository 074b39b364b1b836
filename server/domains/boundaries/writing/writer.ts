/*
 * Runs writeShapefile for the jobs that exportBoundaries sends here by path.
 */
import { workForCaller } from "../../../elsewhere.ts";
import { writeShapefile } from "./writeShapefile.ts";

workForCaller(writeShapefile);
