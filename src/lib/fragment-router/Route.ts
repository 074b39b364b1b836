/*
 * Turns address patterns into regular expressions and runs the callback of the first route that
 * fits. A fragment is cut at its first question mark, and just the path before it is matched. The
 * captured segments go to the callback in the pattern's order, with the parsed query last.
 */
import { parse, type QueryParams } from "@/lib/query-string";

export type RouteArguments = (string | QueryParams | undefined)[];

export interface Route {
  expression: RegExp;
  run: (args: RouteArguments) => void;
}

const expressions: Record<string, string> = {
  "(": "(?:",
  ")": ")?",
  ":": "([^/]+)",
  "*": "(.*?)",
};

const toRegExp = (pattern: string) => {
  // Escaping comes first, so that it can't touch the signs put in afterwards: "fields(/:id)"
  // becomes "fields(?:/([^/]+))?".
  const source = pattern
    .replace(/[.+?^$|{}[\]\\]/g, "\\$&")
    .replace(/[()]|[:*]\w+/g, ([sign = ""]) => expressions[sign] ?? "");
  return new RegExp(`^${source}$`);
};

export const createRoute = (pattern: string, run: Route["run"]): Route => ({
  expression: toRegExp(pattern),
  run,
});

/** An address with a broken escape keeps it as written. */
const decode = (segment: string) => {
  try {
    return decodeURIComponent(segment);
  } catch {
    return segment;
  }
};

const split = (fragment: string) => {
  const [, path = "", query] = /^([^?]*)\??(.*)$/s.exec(fragment) ?? [];
  return { path, query };
};

export const hasMatch = (routes: Route[], fragment: string): boolean =>
  routes.some(({ expression }) => expression.test(split(fragment).path));

/** Runs the first route that fits the fragment; false when none does. */
export const runFirstMatch = (routes: Route[], fragment: string): boolean => {
  const { path, query } = split(fragment);
  for (const { expression, run } of routes) {
    const match = expression.exec(path);
    if (!match) continue;
    // Decoding after the match keeps an escaped slash, "%2F", inside its segment. An optional
    // segment that is missing stays undefined.
    const segments = match.slice(1).map((segment) => segment && decode(segment));
    run([...segments, query ? parse(query) : undefined]);
    return true;
  }
  return false;
};
