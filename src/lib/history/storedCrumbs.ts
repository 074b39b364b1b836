import { maskText } from "@/lib/secrets";
import { tabStorage } from "@/lib/tabStorage";

const storageKey = "historyStack";

const isListOfTexts = (value: unknown): value is string[] =>
  Array.isArray(value) && value.every((entry) => typeof entry === "string");

/** The crumbs from before a reload, or none. */
export const takeStoredCrumbs = (): string[] | null => {
  const stored = tabStorage.read(storageKey) ?? "null";
  tabStorage.remove(storageKey);
  try {
    const crumbs: unknown = JSON.parse(stored);
    return isListOfTexts(crumbs) ? crumbs : null;
  } catch {
    return null;
  }
};

/** The way back needs no secrets: the browser knows the addresses themselves. */
export const storeCrumbs = (crumbs: string[]): void => {
  tabStorage.write(storageKey, JSON.stringify(crumbs.map(maskText)));
};
