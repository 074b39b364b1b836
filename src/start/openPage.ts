import { prefetch } from "@/collection/graphql/prefetch";
import { AppInstance as App } from "@/layout/display";
import { settleGivenUp } from "@/lib/ajax";
import { EventChannel } from "@/lib/channel";
import { captureException } from "@/lib/errors/report";
import { History } from "@/lib/history";
import type { SubRoute } from "@/lib/sub-route";
import { type Module, ROUTES } from "@/routes";
import { getCurrentUser } from "./landingPage";
import { showLogin } from "./sessionScreens";

const openModules = new Map<string, Promise<SubRoute>>();

/** Loads the page's module and creates its router, once. */
const openModule = (page: string, load: () => Promise<Module>): Promise<SubRoute> => {
  const opening = openModules.get(page) ?? load().then(({ init }) => init(page));
  openModules.set(page, opening);
  return opening;
};

/** Back to where the user came from, or else to the landing page. */
const leave = () => {
  const hasReplaced = History.fragment === History.replacement;
  if (History.length > 1 && !hasReplaced) {
    History.back();
    return;
  }
  History.navigate(hasReplaced ? History.replaced : "", { trigger: true, replace: true });
};

const refuse = () => {
  const message = `"${window.location.hash}" doesn't exist.`;
  // On a page that has just been loaded nobody shows notices yet.
  EventChannel.getChannel("app").after("ready", () => App.notify(message));
  // The history learns of this address only after its route has run.
  setTimeout(leave);
};

/** Its editors open over the screen that the user came from, if there is one. */
const opensDialog = (page: string) => page === "resources";

/** Hands the address over to the module of its first segment. Visitors are asked to sign in. */
export const openPage = async (page: string): Promise<void> => {
  const { fragment } = History;
  const hasLeft = () => History.fragment !== fragment;
  const user = await getCurrentUser();
  if (hasLeft()) return;
  if (!user) return showLogin();
  const load = Object.hasOwn(ROUTES, page) ? ROUTES[page] : undefined;
  if (!load) return refuse();

  // The last page may have been left, or loaded anew, while a change hung on a bad line.
  settleGivenUp().catch(() => {});
  if (!opensDialog(page) || !App.isDrawn()) App.render();
  prefetch();
  try {
    const module = await openModule(page, load);
    if (!hasLeft() && !module.leadsTo(fragment)) refuse();
  } catch (error) {
    captureException(error);
    if (!hasLeft()) EventChannel.getChannel("app").fire("failure");
  }
};
