/*
 * Measures stepping through the pictures of one field with the arrow keys, and then the memory
 * that many openings of its map leave. The field is found on the same page that is measured, so
 * watching for blocks starts only once the map has settled.
 */
import type { Page } from "playwright-core";
import { takeLongestBlock, watchBlocks } from "./support/blocks.ts";
import { findField, settle } from "./support/fieldList.ts";
import { toKilobytes } from "./support/format.ts";
import { measureKeptMemory } from "./support/measureKeptMemory.ts";
import type { Measure } from "./support/openBench.ts";

const OPENINGS = 50;

const step = async (page: Page) => {
  for (let turn = 0; turn < 10; turn += 1) {
    // Turn 0 goes left and turn 1 right, so the ten presses go back and forth between neighbouring
    // pictures.
    await page.keyboard.press(turn % 2 ? "ArrowRight" : "ArrowLeft");
    await page.waitForTimeout(200);
  }
};

/** Steps through the pictures of a field, and opens and closes its map many times. */
export const layerExplorer: Measure = async ({ visit }) => {
  const page = await visit();
  const field = await findField(page);
  // Takes the last part of the field's address: one that ends in "/123" gives
  // "/#map/123/layers?type=imagery".
  const address = `/#map/${field.split("/").at(-1)}/layers?type=imagery`;
  await page.goto(address);
  await settle(page);
  await page.evaluate(watchBlocks);
  await step(page);
  const stepping = await takeLongestBlock(page);

  const content = "#map-wrapper .leaflet-image-layer";
  const kept = await measureKeptMemory(page, { address, content }, OPENINGS);
  await page.context().close();

  return [
    { name: "Longest block while stepping through pictures", value: stepping, aim: "50 ms" },
    { name: `Memory kept by ${OPENINGS} openings of it`, value: toKilobytes(kept) },
  ];
};
