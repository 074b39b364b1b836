const STORAGE_KEY = "historyStack";

const isListOfTexts = (value: unknown): value is string[] =>
  Array.isArray(value) && value.every((entry) => typeof entry === "string");

/** The crumbs from before a reload, or none. A browser that keeps nothing must still start. */
export const takeStoredCrumbs = (): string[] | null => {
  try {
    const stored = sessionStorage.getItem(STORAGE_KEY);
    sessionStorage.removeItem(STORAGE_KEY);
    const crumbs: unknown = JSON.parse(stored ?? "null");
    return isListOfTexts(crumbs) ? crumbs : null;
  } catch {
    return null;
  }
};

export const storeCrumbs = (crumbs: string[]): void => {
  try {
    sessionStorage.setItem(STORAGE_KEY, JSON.stringify(crumbs));
  } catch {
    // Only the way back from before a reload is lost.
  }
};
