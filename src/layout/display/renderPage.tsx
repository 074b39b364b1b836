import { once } from "lodash-es";
import type { ReactElement } from "react";
import { createRoot } from "react-dom/client";
import { AppComponent } from "@/app/shell";

const openRoot = once(() => {
  const layout = document.getElementById("layout");
  if (!layout) throw new Error("The page has no element #layout");
  layout.addEventListener("click", ({ target }) => {
    if (target instanceof Element && target.closest(".js-print")) window.print();
  });
  return createRoot(layout);
});

/** Draws the app shell around the page; without one it shows that it waits. */
export const renderPage = (page?: ReactElement): void => {
  openRoot().render(<AppComponent>{page}</AppComponent>);
};
