import { isEqual, isPlainObject, pick } from "lodash-es";

/** A record as a form shows it: what the form said when it was last stored, and how the farm held that. */
export interface Held<Values> {
  sent: Values;
  stored: Values;
}

/**
 * Parts of a record have ids, and files those of the file service. Of some there is one for each crop
 * or category. Plain values, such as the ids of chosen fields, name themselves.
 */
const nameOf = (entry: unknown): unknown => {
  if (!isPlainObject(entry)) return entry;
  const { __typename = "", category, commodityId, filepickerId, ...part } = Object(entry);
  const id = part.id ?? filepickerId ?? commodityId ?? category;
  // A tractor and an implement may share an id.
  return id == null ? undefined : `${__typename} ${id}`;
};

/** Without names of their own nobody can tell which entry became which. */
const areNamed = (list: readonly unknown[]) => {
  const names = list.map(nameOf).filter((name) => ["number", "string"].includes(typeof name));
  return new Set(names).size === list.length;
};

const has = (list: readonly unknown[], name: unknown) =>
  name !== undefined && list.some((entry) => nameOf(entry) === name);

const find = (list: readonly unknown[], entry: unknown) =>
  list.find((other) => nameOf(other) === nameOf(entry));

/** The user's list, with what somebody else has added, changed and taken out meanwhile. */
const mergeList = (before: unknown[], mine: unknown[], current: unknown[]): unknown[] => {
  const kept = mine.flatMap((entry) => {
    const name = nameOf(entry);
    if (name == null || !has(before, name)) return [entry];
    const old = find(before, entry);
    if (has(current, name)) return [mergeValue(old, entry, find(current, entry))];
    return isEqual(entry, old) ? [] : [entry];
  });
  const added = current.filter((entry) => !has(before, nameOf(entry)) && !has(mine, nameOf(entry)));
  return [...kept, ...added];
};

/** "amount", "amountUnit" and "amountRate" say one thing: 900 bu are no 900 lb. */
const nameFigure = (name: string) => name.replace(/(Unit|Rate|_unit|_rate)$/, "");

const read = (record: unknown, name: string): unknown => Object(record)[name];

/** Names what the user has changed, and with each figure its unit. */
const listChanges = (before: object, mine: object): string[] => {
  const names = Object.keys(mine);
  const changed = names.filter((name) => !isEqual(read(mine, name), read(before, name)));
  const figures = new Set(changed.map(nameFigure));
  return names.filter((name) => figures.has(nameFigure(name)));
};

const mergeValue = (before: unknown, mine: unknown, current: unknown): unknown => {
  if (isEqual(mine, before)) return current;
  if (Array.isArray(before) && Array.isArray(mine) && Array.isArray(current)) {
    return areNamed(before) && areNamed(current) ? mergeList(before, mine, current) : mine;
  }
  const isPart = [before, mine, current].every(
    (part) => nameOf(part) != null && isPlainObject(part),
  );
  if (!isPart || nameOf(before) !== nameOf(mine)) return mine;
  const held = { sent: Object(before), stored: Object(before) };
  return pick(layChanges(held, Object(mine), Object(current)), Object.keys(Object(mine)));
};

/**
 * Lays what the user has changed over the record as the farm holds it now. All else stays as it is
 * there: somebody may have changed it since the form was opened.
 */
export const layChanges = <Values extends object>(
  { sent, stored }: Held<Values>,
  values: Values,
  current: Values,
): Values => {
  const merge = (name: string) => {
    const value = read(values, name);
    const isUnitAlone = isEqual(value, read(sent, name));
    return isUnitAlone ? value : mergeValue(read(stored, name), value, read(current, name));
  };
  const changes = listChanges(sent, values).map((name) => [name, merge(name)]);
  return { ...current, ...Object.fromEntries(changes) };
};
