import { prefetchMenus } from "@/app/shell";
import { prefetch } from "@/collection/graphql/prefetch";
import { ErrorComponent } from "@/components/ro-ru/feedback";
import { AppInstance as App } from "@/layout/display";
import { captureException } from "@/lib/errors/report";
import { History } from "@/lib/history";
import type { SubRoute } from "@/lib/sub-route";
import { ROUTES } from "@/routes";
import { getCurrentUser } from "./landingPage";

const openModules = new Map<string, Promise<SubRoute>>();

/** Loads the page's module and creates its router, once; a module that failed to load may try again. */
const openModule = async (page: string): Promise<void> => {
  const opening = openModules.get(page) ?? ROUTES[page]?.().then(({ init }) => init(page));
  if (!opening) return;
  openModules.set(page, opening);
  try {
    await opening;
  } catch (error) {
    openModules.delete(page);
    captureException(error);
    App.display(ErrorComponent);
  }
};

const refuse = () => {
  App.notify(`"${window.location.hash}" doesn't exist.`);
  // The history learns of this address only after its route has run.
  setTimeout(() => History.back());
};

/** Its editors open over the screen that the user came from, if there is one. */
const opensDialog = (page: string) => page.includes("log") || page.includes("resources");

/** Hands the address over to the module of its first segment. */
export const openPage = async (page: string): Promise<void> => {
  if (!(await getCurrentUser())) return;
  if (!Object.hasOwn(ROUTES, page)) {
    refuse();
    return;
  }
  if (!opensDialog(page) || !App.isDrawn()) App.render();
  prefetch();
  prefetchMenus();
  await openModule(page);
};
