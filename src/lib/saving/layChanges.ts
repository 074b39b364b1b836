import { isEqual, isPlainObject, mapValues } from "lodash-es";

/** A record as a form shows it: what the form said when it was last stored, and how the farm held that. */
export interface Held<Values> {
  sent: Values;
  stored: Values;
}

/**
 * Parts of a record have ids, and files those of the file service. Plain values, such as the ids of
 * chosen fields, name themselves.
 */
const nameOf = (entry: unknown): unknown => {
  if (!isPlainObject(entry)) return entry;
  const { __typename = "", filepickerId, id = filepickerId } = Object(entry);
  // A tractor and an implement may share an id.
  return id == null ? undefined : `${__typename} ${id}`;
};

/** Without names nobody can tell which entry became which. */
const areNamed = (list: readonly unknown[]) =>
  list.every((entry) => ["number", "string"].includes(typeof nameOf(entry)));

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

const mergeValue = (before: unknown, mine: unknown, current: unknown): unknown => {
  if (isEqual(mine, before)) return current;
  if (Array.isArray(before) && Array.isArray(mine) && Array.isArray(current)) {
    return areNamed([...before, ...current]) ? mergeList(before, mine, current) : mine;
  }
  const isPart = [before, mine, current].every(
    (part) => nameOf(part) != null && isPlainObject(part),
  );
  if (!isPart || nameOf(before) !== nameOf(mine)) return mine;
  return mapValues(Object(mine), (value, name) =>
    mergeValue(Object(before)[name], value, Object(current)[name]),
  );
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
  const read = (record: object, name: string): unknown => Object(record)[name];
  const names = Object.keys(values).filter(
    (name) => !isEqual(read(values, name), read(sent, name)),
  );
  const changes = names.map((name) => [
    name,
    mergeValue(read(stored, name), read(values, name), read(current, name)),
  ]);
  return { ...current, ...Object.fromEntries(changes) };
};
