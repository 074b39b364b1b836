import { fetchScript } from "./fetchScript";

/** Most people begin there. */
const LANDING_PAGE = "fields";

/** Fetches the scripts of an address's first screen, beside those of the program. */
export const fetchScreen = (address: string): void => {
  // The build writes into the page what each screen needs (scripts/scriptLoading.ts).
  const list = document.getElementById("screen-scripts")?.textContent;
  if (!list) return;
  const [screen] = /\w+/.exec(address) ?? [LANDING_PAGE];
  const filesByScreen: Record<string, string[]> = JSON.parse(list);
  // The address may name anything, as "#constructor".
  const files = Object.hasOwn(filesByScreen, screen) ? filesByScreen[screen] : [];
  // Whoever loads the screen tells of a failure.
  for (const file of files) fetchScript(file).catch(() => {});
};
