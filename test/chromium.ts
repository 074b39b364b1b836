/*
 * Finds an installed Chromium or Chrome and starts it through Playwright's core package.
 */
import { existsSync } from "node:fs";
import { delimiter, join } from "node:path";
import { chromium, type LaunchOptions } from "playwright-core";

const names = ["chromium", "chromium-browser", "google-chrome", "google-chrome-stable"];
const usualPlaces = [
  "/Applications/Google Chrome.app/Contents/MacOS/Google Chrome",
  "C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe",
];

const { CHROMIUM_PATH, PATH = "" } = process.env;

/** The browser that CHROMIUM_PATH names, else one that is installed. */
export const findChromium = (): string | undefined => {
  if (CHROMIUM_PATH) return CHROMIUM_PATH;
  // Folders go before names: any of the four names in an earlier folder wins over all in later
  // ones.
  const onPath = PATH.split(delimiter).flatMap((folder) => names.map((name) => join(folder, name)));
  return [...onPath, ...usualPlaces].find((file) => existsSync(file));
};

/**
 * Options are spread last, so a caller's `executablePath` replaces the one found.
 */
export const launchChromium = (options?: LaunchOptions) =>
  chromium.launch({ executablePath: findChromium(), ...options });
