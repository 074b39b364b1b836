export type QueryValue = string | QueryValue[] | { [name: string]: QueryValue };
export type QueryParams = Record<string, QueryValue>;

/** Who merges the record into another must not change all objects with it. */
const reachesPrototype = (key: string) => ["__proto__", "constructor", "prototype"].includes(key);

type Branch = Map<string, string[] | Branch>;

/** "crops[0]" is the member "0" of "crops". */
const pathOf = (name: string): string[] => {
  const [, root = name, members = ""] = /^([^[]+)((?:\[[^[\]]*\])+)$/.exec(name) ?? [];
  return [root, ...members.split(/[[\]]+/).filter(Boolean)];
};

const plant = (branch: Branch, [key = "", ...rest]: string[], value: string): void => {
  const found = branch.get(key);
  if (rest.length === 0) {
    if (!(found instanceof Map)) branch.set(key, [...(found ?? []), value]);
    return;
  }
  const next: Branch = found instanceof Map ? found : new Map();
  branch.set(key, next);
  plant(next, rest, value);
};

const harvestValue = (found: string[] | Branch): QueryValue => {
  if (!(found instanceof Map)) return found.length > 1 ? found : (found[0] ?? "");
  const keys = [...found.keys()];
  if (!keys.every((key) => /^\d+$/.test(key))) return harvest(found);
  return [...found]
    .sort(([a], [b]) => Number(a) - Number(b))
    .map(([, member]) => harvestValue(member));
};

const harvest = (branch: Branch): QueryParams =>
  Object.fromEntries([...branch].map(([key, found]) => [key, harvestValue(found)]));

/** What `stringify` wrote; every value is read back as text, a repeated name as a list. */
export const parse = (queryString = ""): QueryParams => {
  const root: Branch = new Map();
  for (const [name, value] of new URLSearchParams(queryString)) {
    const path = pathOf(name);
    if (!path.some(reachesPrototype)) plant(root, path, value);
  }
  return harvest(root);
};
