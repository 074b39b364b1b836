import { EventChannel } from "@/lib/channel";
import { captureException } from "@/lib/errors/report";
import {
  createRoute,
  fragmentRouter,
  type RouteTable,
  type RunnableTable,
  runFirstMatch,
} from "@/lib/fragment-router";

interface SubRouteOptions {
  /** Each route also fits with a "/" at its end. */
  createTrailingSlashRoutes?: boolean;
}

/** A failing screen must not pass unseen only because it waited. */
const runReported = (callback: () => void) => {
  try {
    callback();
  } catch (error) {
    captureException(error);
  }
};

/** Runs the callback once the app shell has the session and the farm. */
const execute = (callback: () => void) => {
  EventChannel.getChannel("app").after("ready", () => runReported(callback));
};

/** The screens below one prefix of the address. */
export class SubRoute<Pattern extends string = string> {
  readonly prefix: string;

  constructor(
    prefix: string,
    table: RouteTable<Pattern>,
    { createTrailingSlashRoutes = false }: SubRouteOptions = {},
  ) {
    this.prefix = prefix;
    const callbacks: RunnableTable = table;
    const ending = createTrailingSlashRoutes ? "(/)" : "";
    const routes = Object.entries(callbacks).map(([pattern, callback]) =>
      createRoute(`${pattern ? `${prefix}/${pattern}` : prefix}${ending}`, (args) =>
        execute(() => callback(...args)),
      ),
    );
    fragmentRouter.addRoutes(routes);
    runFirstMatch(routes, fragmentRouter.fragment);
  }
}
