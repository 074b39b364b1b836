import type { Page } from "playwright-core";
import { settle } from "./support/fieldList.ts";
import { toMilliseconds } from "./support/format.ts";
import type { Measure } from "./support/openBench.ts";

/** The search box waits for a pause in the typing. */
const PAUSE = 600;

/** Milliseconds from the end of the pause until the page shows the matches. */
const search = async (page: Page, text: string): Promise<number> => {
  const time = page.evaluate(
    (pause) =>
      new Promise<number>((resolve) => {
        const count = [...document.querySelectorAll("#main div")].find(
          ({ children, textContent }) => !children.length && / of 1200$/.test(textContent ?? ""),
        );
        if (!count) throw new Error("The list tells no count");
        let typed = 0;
        document.addEventListener("input", () => {
          typed = performance.now();
        });
        const answer = () =>
          requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - typed - pause)));
        new MutationObserver(answer).observe(count, {
          characterData: true,
          childList: true,
          subtree: true,
        });
      }),
    PAUSE,
  );
  await page.getByRole("textbox", { name: "Search" }).fill(text);
  return time;
};

export const fieldSearch: Measure = async ({ visit }) => {
  const page = await visit();
  await page.goto("/#fields");
  await settle(page);
  // Most names have one, so most fields stay.
  const found = await search(page, "e");
  await settle(page);
  const cleared = await search(page, "");
  await page.context().close();
  return [
    { name: "Typed search over 1,200 fields", value: toMilliseconds(found), aim: "100 ms" },
    { name: "Back to all 1,200 fields", value: toMilliseconds(cleared), aim: "100 ms" },
  ];
};
