import { once } from "lodash-es";
import type { ReactElement } from "react";
import { createRoot } from "react-dom/client";
import { AppComponent } from "@/app/shell";
import { captureException, startErrorReports } from "@/lib/errors/report";
import { FailedStart } from "./FailedStart";

const openRoot = once(() => {
  const layout = document.getElementById("layout");
  if (!layout) throw new Error("The page has no element #layout");
  layout.addEventListener("click", ({ target }) => {
    if (target instanceof Element && target.closest(".js-print")) window.print();
  });
  // Without this a failing shell would leave an empty page.
  return createRoot(layout, { onUncaughtError: (error) => renderFailure(error) });
});

let isDrawn = false;
let hasEnded = false;
/** Whether the app shell stands on the page. */
export const isPageDrawn = (): boolean => isDrawn;

/** Draws the app shell around the page; without one it shows that it waits. */
export const renderPage = (page?: ReactElement): void => {
  if (hasEnded) {
    window.location.reload();
    return;
  }
  isDrawn = true;
  openRoot().render(<AppComponent>{page}</AppComponent>);
};

/** Says that the program could not start, why, and how to go on. */
export const renderFailure = (error: unknown): void => {
  captureException(error);
  startErrorReports();
  const reason = error instanceof Error ? error.message : String(error);
  openRoot().render(<FailedStart reason={reason} />);
};

/**
 * Takes the place of the whole page, menus and all, when nobody is signed in any more. Whoever then goes
 * to another address starts afresh.
 */
export const renderLastPage = (page: ReactElement): void => {
  hasEnded = true;
  openRoot().render(page);
};
