/*
 * Counts the field cards that are drawn again when new rain comes for a few of them. The page runs
 * on a clock of the bench, which is moved on to bring the next request for rain. By then a route
 * changes the answer for up to two of the cards that show rain, and the number of those is the
 * aim.
 */
import type { Page } from "playwright-core";
import { settle } from "./support/fieldList.ts";
import type { Measure } from "./support/openBench.ts";
import { watchRedraws } from "./support/watchRedraws.ts";

interface FieldRain {
  fieldId: number;
  last24: { hourly: { amount: number }[]; total: number };
}

const TEN_MINUTES = 600_000;

/** The fields whose cards show the rain by the hour. */
const findRainyFields = (page: Page) =>
  page
    .locator("#main article")
    .evaluateAll((cards) =>
      cards
        .filter((card) => card.querySelector("svg title"))
        .map((card) => Number(card.querySelector("a")?.hash.split("/")[1])),
    );

/**
 * Adds 0.1 to every hour and 2.4 to the total, which agree for 24 readings: 24 times 0.1 is 2.4.
 * Fields not chosen keep their values, so their cards have nothing new to show.
 */
const rainOn = (fieldIds: number[], { fieldId, last24 }: FieldRain): FieldRain => {
  if (!fieldIds.includes(fieldId)) return { fieldId, last24 };
  const hourly = last24.hourly.map((reading) => ({ ...reading, amount: reading.amount + 0.1 }));
  return { fieldId, last24: { hourly, total: last24.total + 2.4 } };
};

export const rainRefresh: Measure = async ({ visit }) => {
  const page = await visit();
  await page.addInitScript(watchRedraws);
  // Forecasts are renewed at the same intervals, and would draw the cards too.
  await page.route("**/forecast/graphql", (route) => route.abort());
  // Must come before the page is opened, so that the timers it sets go by this clock.
  await page.clock.install();
  await page.goto("/#fields?sortCriteria=desc");
  await settle(page);

  const rainyFields = await findRainyFields(page);
  // Fewer than two when fewer cards show rain, and the aim goes down with it.
  const changed = rainyFields.slice(0, 2);
  // Set only after the first load, so that the cards first show the rain as it was and the next
  // answer differs from it.
  await page.route("**/rain/graphql", async (route) => {
    const response = await route.fetch();
    const { data } = await response.json();
    const last24Rainfall = data.last24Rainfall.map((rain: FieldRain) => rainOn(changed, rain));
    return route.fulfill({ response, json: { data: { last24Rainfall } } });
  });
  await page.evaluate(() => window.redrawnCards.clear());
  // The wait is set up before the clock moves, as the answer may come at once.
  const refreshed = page.waitForResponse("**/rain/graphql");
  // One second over, so that a timer of ten minutes is surely due.
  await page.clock.fastForward(TEN_MINUTES + 1000);
  await refreshed;
  await settle(page);
  const redrawn = await page.evaluate(() => window.redrawnCards.size);
  await page.context().close();
  return [
    {
      name: `Cards redrawn when it rained on ${changed.length} of ${rainyFields.length} in view`,
      value: String(redrawn),
      aim: String(changed.length),
    },
  ];
};
