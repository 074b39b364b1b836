import type { Page } from "playwright-core";

/** The search box waits for a pause in the typing. */
const PAUSE = 600;

/**
 * Milliseconds from the end of the pause until the page shows the matches. The page tells their count
 * as "7 of 1200", with the total given here.
 */
export const timeSearch = async (page: Page, text: string, total: number): Promise<number> => {
  const time = page.evaluate(
    ([pause, end]) =>
      new Promise<number>((resolve) => {
        const count = [...document.querySelectorAll("#main div")]
          .filter(({ textContent }) => textContent?.endsWith(end))
          .pop();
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
    [PAUSE, ` of ${total}`] as const,
  );
  await page.getByRole("textbox", { name: "Search" }).fill(text);
  return time;
};
