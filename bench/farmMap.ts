/*
 * Measures the farm map in use: its first drawing, the longest block while it is dragged and while
 * its year changes, and the memory that many openings leave. One page serves all steps. The
 * openings come last, so that they do not disturb the blocks taken before.
 */
import type { Page } from "playwright-core";
import { takeLongestBlock, watchBlocks } from "./support/blocks.ts";
import { settle } from "./support/fieldList.ts";
import { toKilobytes, toMilliseconds } from "./support/format.ts";
import { measureKeptMemory } from "./support/measureKeptMemory.ts";
import type { Measure } from "./support/openBench.ts";
import { timeToList } from "./support/timeToList.ts";

const OPENINGS = 50;
const address = "/#map";
const content = ".map-badge";

/** To each side, further than the map is drawn ahead. */
const pan = async (page: Page) => {
  for (const [across, down] of [
    [-500, 0],
    [-500, 0],
    [0, -300],
    [0, -300],
    [500, 300],
  ]) {
    await page.mouse.move(800, 450);
    await page.mouse.down();
    // The way is cut into 20 moves, so the map follows a drag and not one jump. For -500 across,
    // that is 25 pixels a move.
    await page.mouse.move(800 + across, 450 + down, { steps: 20 });
    await page.mouse.up();
    // Gives the map time to glide to a stop and to draw before the next drag, which starts from
    // the same point of the screen.
    await page.waitForTimeout(500);
  }
};

/**
 * Clicks the named buttons in turn and returns one figure, the longest block over all of them.
 */
const changeYear = async (page: Page, steps: readonly string[]) => {
  for (const name of steps) {
    await page.getByRole("button", { name }).click();
    await page.waitForTimeout(200);
  }
  await settle(page);
  return takeLongestBlock(page);
};

/** Opens the map of the whole farm, moves it, changes its year, and opens and closes it many times. */
export const farmMap: Measure = async ({ visit }) => {
  const page = await visit();
  await page.addInitScript(watchBlocks);
  const time = await timeToList(page, address, { answer: '{"data":{"fields":', content });
  await settle(page);
  await takeLongestBlock(page);
  await pan(page);
  const panning = await takeLongestBlock(page);
  const reading = await changeYear(page, ["Previous year"]);
  // Starts in the previous year, goes forward, back and forward again, and so ends in the year in
  // which the map opened. Both years have been shown by then, which sets this figure apart from
  // the one before.
  const changing = await changeYear(page, ["Next year", "Previous year", "Next year"]);
  const kept = await measureKeptMemory(page, { address, content }, OPENINGS);
  await page.context().close();

  return [
    {
      name: "Farm map, from data to the first fields",
      value: toMilliseconds(time),
      aim: "1000 ms",
    },
    { name: "Longest block while it is moved", value: panning, aim: "50 ms" },
    { name: "Longest block when another year is read", value: reading, aim: "50 ms" },
    { name: "Longest block while its year is changed", value: changing, aim: "50 ms" },
    { name: `Memory kept by ${OPENINGS} openings of it`, value: toKilobytes(kept) },
  ];
};
