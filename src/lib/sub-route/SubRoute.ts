import { EventChannel } from "@/lib/channel";
import { captureException } from "@/lib/errors/report";
import {
  createRoutes,
  fragmentRouter,
  hasMatch,
  type Route,
  type RouteTable,
  runFirstMatch,
} from "@/lib/fragment-router";

interface SubRouteOptions {
  /** Each route also fits with a "/" at its end. */
  createTrailingSlashRoutes?: boolean;
}

/** Runs the callback once the app shell has the session and the farm. */
const execute = (callback: () => unknown) => {
  const app = EventChannel.getChannel("app");
  const { fragment } = fragmentRouter;
  app.after("ready", async () => {
    try {
      await callback();
    } catch (error) {
      captureException(error);
      if (fragmentRouter.fragment === fragment) app.fire("failure");
    }
  });
};

/** The screens below one prefix of the address. The present address is routed at once. */
export class SubRoute<Pattern extends string = string> {
  readonly prefix: string;
  readonly #routes: Route[];

  constructor(
    prefix: string,
    table: RouteTable<Pattern>,
    { createTrailingSlashRoutes = false }: SubRouteOptions = {},
  ) {
    this.prefix = prefix;
    const ending = createTrailingSlashRoutes ? "(/)" : "";
    const toPattern = (pattern: string) => `${prefix}${pattern && `/${pattern}`}${ending}`;
    this.#routes = createRoutes(table, { toPattern, execute });
    fragmentRouter.addRoutes(this.#routes);
    runFirstMatch(this.#routes, fragmentRouter.fragment);
  }

  /** Whether the module has a screen for the address. */
  leadsTo(fragment: string): boolean {
    return hasMatch(this.#routes, fragment);
  }
}
