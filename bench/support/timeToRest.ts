import type { Locator, Page } from "playwright-core";

declare global {
  interface Window {
    /** Milliseconds from the next click until the page shows all that follows from it. */
    timeToRest: Promise<number>;
  }
}

/** Runs in the page. */
const watchNextClick = () => {
  window.timeToRest = new Promise((resolve) => {
    let clicked = 0;
    let changed = 0;
    const note = () => {
      changed = performance.now();
    };
    // The frame is on the screen when the next task begins.
    const watcher = new MutationObserver(() => requestAnimationFrame(() => setTimeout(note)));
    const look = () => {
      // Further down a page loads when it is scrolled to.
      const isLoading = [...document.querySelectorAll("#main [role=status]")].some(
        (element) => element.getBoundingClientRect().top < window.innerHeight,
      );
      // A long drawing leaves no idle moment, though the page changes only at its end.
      if (isLoading || performance.now() - Math.max(changed, clicked) < 500) {
        setTimeout(() => requestIdleCallback(look), 100);
        return;
      }
      watcher.disconnect();
      resolve(changed - clicked);
    };
    const start = ({ timeStamp }: Event) => {
      clicked = timeStamp;
      // Figures that count up to their value change a text, and nobody waits for them.
      watcher.observe(document.body, { childList: true, subtree: true });
      requestIdleCallback(look);
    };
    addEventListener("click", start, { capture: true, once: true });
  });
};

/** Milliseconds from a click until the page shows all that follows from it. */
export const timeToRest = async (page: Page, target: Locator): Promise<number> => {
  await page.evaluate(watchNextClick);
  await target.click();
  return page.evaluate(() => window.timeToRest);
};
