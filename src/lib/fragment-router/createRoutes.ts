import { createRoute, type Route } from "./Route";
import type { RouteTable, RunnableTable } from "./RouteTable";

interface RouteOptions {
  /** The whole pattern of one that the table names by its end. */
  toPattern?: (pattern: string) => string;
  /** Decides when and how a screen's callback runs. */
  execute?: (callback: () => unknown) => void;
}

export const createRoutes = <Pattern extends string>(
  table: RouteTable<Pattern>,
  { toPattern = (pattern) => pattern, execute = (callback) => callback() }: RouteOptions = {},
): Route[] => {
  const callbacks: RunnableTable = table;
  return Object.entries(callbacks).map(([pattern, callback]) =>
    createRoute(toPattern(pattern), (args) => execute(() => callback(...args))),
  );
};
