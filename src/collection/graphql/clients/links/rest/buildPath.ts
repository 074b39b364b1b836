import { get } from "lodash-es";

const toSegment = (value: unknown, template: string): string => {
  const segment = encodeURIComponent(String(value ?? ""));
  // Any of these would lead to another resource.
  if (segment === "" || segment === "." || segment === "..") {
    throw new Error(`"${value}" can't stand in the path ${template}`);
  }
  return segment;
};

const toQuery = (args: Record<string, unknown>): string => {
  const given = Object.entries(args).filter(([, value]) => value !== undefined && value !== null);
  return new URLSearchParams(given.map(([name, value]) => [name, String(value)])).toString();
};

/** Fills "{args}" with all arguments as a query string, "{args.id}" with one of them. */
export const buildPath = (template: string, args: Record<string, unknown>): string =>
  template.replace(/\{args(?:\.([\w.]+))?\}/g, (_, name?: string) =>
    name ? toSegment(get(args, name), template) : toQuery(args),
  );
