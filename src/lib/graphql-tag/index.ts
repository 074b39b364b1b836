/**
 * Takes the place of the package of this name, wherever `gql` is imported from (vite.config.ts). Most
 * documents of the program are never asked for in one visit. So each is parsed when it is first used,
 * and not when its file loads.
 */
import { type DefinitionNode, type DocumentNode, Kind, parse } from "graphql";

const texts = new WeakMap<object, () => string>();

/** A fragment may be put in by several others. */
const withoutRepeats = (definitions: readonly DefinitionNode[]): DefinitionNode[] => {
  const fragments = new Set<string>();
  return definitions.filter((definition) => {
    if (definition.kind !== Kind.FRAGMENT_DEFINITION) return true;
    const isNew = !fragments.has(definition.name.value);
    fragments.add(definition.name.value);
    return isNew;
  });
};

const readPart = (part: unknown) =>
  typeof part === "object" && part !== null ? (texts.get(part)?.() ?? "") : String(part);

/** A document, written as a template. Other documents may be put in for their fragments. */
export const gql = (
  strings: string | readonly string[],
  ...parts: readonly unknown[]
): DocumentNode => {
  const [first = "", ...rest] = typeof strings === "string" ? [strings] : strings;
  const getText = () =>
    rest.reduce((text, string, index) => text + readPart(parts[index]) + string, first);

  const document: DocumentNode = {
    kind: Kind.DOCUMENT,
    get definitions() {
      const { definitions } = parse(getText(), { noLocation: true });
      const value = withoutRepeats(definitions);
      // From now on it is an ordinary property, which may be copied and replaced.
      Object.defineProperty(document, "definitions", { value, enumerable: true, writable: true });
      return value;
    },
  };
  texts.set(document, getText);
  return document;
};

// The data client hands these on. Nothing is kept here that they could change.
export const disableExperimentalFragmentVariables = (): void => {};
export const disableFragmentWarnings = (): void => {};
export const enableExperimentalFragmentVariables = (): void => {};
export const resetCaches = (): void => {};
