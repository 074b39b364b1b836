/*
 * Measures how long the processor is busy for the sign-in page and for the list of fields. The
 * second begins only when the first is done, since each is awaited in its place.
 */
import { toMilliseconds } from "./support/format.ts";
import { measureBusyTime } from "./support/measureBusyTime.ts";
import type { Measure } from "./support/openBench.ts";

const signIn = { signedIn: false, address: "/#login", content: "input[type=password]" };
const fieldList = { signedIn: true, address: "/#fields", content: "#main article a" };

export const busyTime: Measure = async (bench) => [
  {
    name: "Sign-in, processor busy (4 times slower)",
    value: toMilliseconds(await measureBusyTime(bench, signIn)),
  },
  {
    name: "1,200 fields, processor busy (4 times slower)",
    value: toMilliseconds(await measureBusyTime(bench, fieldList)),
  },
];
