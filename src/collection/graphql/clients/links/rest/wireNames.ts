import { camelCase, isPlainObject, memoize, snakeCase } from "lodash-es";

/** Names whose words are not where letters and digits meet. */
const irregularNames = new Map([["s3Id", "s3_id"]]);

const toWireName = memoize((name: string) => irregularNames.get(name) ?? snakeCase(name));
const toClientName = memoize((name: string) => (name === "__typename" ? name : camelCase(name)));

const renameMembers = (value: unknown, rename: (name: string) => string): unknown => {
  if (Array.isArray(value)) return value.map((entry) => renameMembers(entry, rename));
  if (!isPlainObject(value)) return value;
  return Object.fromEntries(
    Object.entries(Object(value)).map(([name, entry]) => [
      rename(name),
      renameMembers(entry, rename),
    ]),
  );
};

/** The value with every member name in snake_case, at every depth. */
export const toWire = (value: unknown): unknown => renameMembers(value, toWireName);

/** The value with every member name in camelCase, at every depth. */
export const fromWire = (value: unknown): unknown => renameMembers(value, toClientName);
