/*
 * Counts the cards that are drawn again when the question about deleting a field appears. The
 * question is only opened and never answered, so the field stays.
 */
import { settle } from "./support/fieldList.ts";
import type { Measure } from "./support/openBench.ts";
import { watchRedraws } from "./support/watchRedraws.ts";

export const fieldQuestion: Measure = async ({ visit }) => {
  const page = await visit();
  await page.addInitScript(watchRedraws);
  await page.goto("/#fields");
  await settle(page);
  const card = page.locator("#main article").first();
  await card.getByRole("button", { name: "More options" }).click();
  // Emptied after the card's own menu is open, so that neither loading nor that menu counts.
  await page.evaluate(() => window.redrawnCards.clear());
  await page.getByRole("button", { name: "Delete field" }).click();
  await page.getByRole("dialog").waitFor();
  const redrawn = await page.evaluate(() => window.redrawnCards.size);
  await page.context().close();
  return [
    { name: "Cards redrawn by a question about one field", value: String(redrawn), aim: "1" },
  ];
};
