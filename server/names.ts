// The whole library takes half a second to load, in every test file again.
import camelCase from "lodash-es/camelCase.js";
import snakeCase from "lodash-es/snakeCase.js";

/** All records together have some hundreds. Others may send whatever they like. */
const mostRemembered = 5000;

const remembered = (convert: (name: string) => string) => {
  const known = new Map<string, string>();
  return (name: string) => {
    const converted = known.get(name) ?? convert(name);
    if (known.size < mostRemembered) known.set(name, converted);
    return converted;
  };
};

const rename = (value: unknown, convert: (name: string) => string): unknown => {
  if (Array.isArray(value)) return value.map((member) => rename(member, convert));
  if (typeof value !== "object" || value === null) return value;
  return Object.fromEntries(
    Object.entries(value)
      .filter(([name]) => name !== "__typename")
      .map(([name, member]) => [convert(name), rename(member, convert)]),
  );
};

const irregular = new Map([["s3Id", "s3_id"]]);
const toSnake = remembered((name) => irregular.get(name) ?? snakeCase(name));

/** Records travel with names_like_this over REST and are kept with namesLikeThis. */
export const toWire = (value: unknown) => rename(value, toSnake);
export const fromWire = (value: unknown) => rename(value, camelCase);
