/*
 * Measures the page of a single field: the time from its data to the outline on its map, the
 * longest block meanwhile, and the memory that repeated openings leave. A first page serves only
 * to find the field's address, and a second one does the measuring.
 */
import { takeLongestBlock, watchBlocks } from "./support/blocks.ts";
import { findField, settle } from "./support/fieldList.ts";
import { toKilobytes, toMilliseconds } from "./support/format.ts";
import { measureKeptMemory } from "./support/measureKeptMemory.ts";
import type { Measure } from "./support/openBench.ts";
import { timeToList } from "./support/timeToList.ts";

const OPENINGS = 20;
/** The field's outline on its small map. */
const content = "#main .leaflet-container path";

/** Opens the page of one field among many, to its end, and many times. */
export const fieldPage: Measure = async ({ visit }) => {
  const first = await visit();
  const address = await findField(first);
  // Closed before the measured page opens, so that the work of finding a field neither runs beside
  // it nor counts in its figures.
  await first.context().close();

  const page = await visit();
  await page.addInitScript(watchBlocks);
  const time = await timeToList(page, address, { answer: '{"data":{"fields":', content });
  await settle(page);
  const opening = await takeLongestBlock(page);
  const kept = await measureKeptMemory(page, { address, content }, OPENINGS);
  await page.context().close();

  return [
    {
      name: "A field's page, from data to its map",
      value: toMilliseconds(time),
      aim: "1000 ms",
    },
    { name: "Longest block while it opens", value: opening },
    { name: `Memory kept by ${OPENINGS} openings of it`, value: toKilobytes(kept) },
  ];
};
