/*
 * Measures how long the field list takes from its data to its cards, for a smaller and a larger
 * farm. Each size has a page of its own, limited before it goes to the list. The larger one starts
 * when the smaller one's page is closed.
 */
import { limitFields } from "./support/fieldList.ts";
import { toMilliseconds } from "./support/format.ts";
import type { Bench, Measure } from "./support/openBench.ts";
import { timeToList } from "./support/timeToList.ts";

const list = { answer: '{"data":{"fields":', content: "#main article a" };

const measureTime = async ({ visit }: Bench, fieldCount: number) => {
  const page = await visit();
  await limitFields(page, fieldCount);
  const time = await timeToList(page, "/#fields", list);
  await page.context().close();
  return time;
};

export const fieldListTime: Measure = async (bench) => [
  { name: "300 fields, from data to list", value: toMilliseconds(await measureTime(bench, 300)) },
  {
    name: "1,200 fields, from data to list",
    value: toMilliseconds(await measureTime(bench, 1200)),
    aim: "1000 ms",
  },
];
