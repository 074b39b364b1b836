import { setTimeout } from "node:timers/promises";

/** Counts milliseconds: time for what has arrived meanwhile, and for its answers to leave. */
const BREAK = 20;

/** Between two pieces of long work the other farms have their turn. */
export const letOthersGoFirst = () => setTimeout(BREAK);
