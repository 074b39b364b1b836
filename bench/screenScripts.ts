/*
 * Weighs the scripts that each listed screen downloads when it is opened directly in a fresh
 * browser. An entry with a link is first resolved to a real address in one visit, and that address
 * is then opened in another, where the sizes are added up. The screens are measured one after
 * another, and those with a map or chart get the higher aim.
 */
import { settle } from "./support/fieldList.ts";
import { toKilobytes } from "./support/format.ts";
import { measureScripts } from "./support/measureScripts.ts";
import type { Bench, Measure } from "./support/openBench.ts";

interface Screen {
  name: string;
  address: string;
  /** Leads from there to the screen, such as the first record of a list. */
  link?: string;
  /** Or a chart. */
  hasMap?: boolean;
}

const screens: Screen[] = [
  { name: "the field list", address: "/#fields" },
  { name: "one field", address: "/#fields", link: "#main article a", hasMap: true },
  { name: "the farm map", address: "/#map", hasMap: true },
  { name: "satellite imagery", address: "/#imagery", hasMap: true },
  { name: "scouting", address: "/#scouting", hasMap: true },
  { name: "the activity list", address: "/#activity" },
  { name: "one activity", address: "/#activity?sortCriteria=date", link: "#main tbody a" },
  { name: "equipment", address: "/#equipment" },
  { name: "inputs", address: "/#products" },
  { name: "storage", address: "/#inventory" },
  { name: "loads", address: "/#loads" },
  { name: "the marketing overview", address: "/#marketing" },
  { name: "one marketed crop", address: "/#marketing", link: "#main a[href^='#marketing/']" },
  { name: "the advisor's tab", address: "/#marketing/advisor" },
  { name: "contracts", address: "/#contracts" },
  { name: "land costs", address: "/#land_costs" },
  { name: "the account", address: "/#settings" },
  { name: "the people of the farm", address: "/#settings/users" },
  { name: "market prices", address: "/#prices", hasMap: true },
];

/**
 * Reads the link's address without following it. The visit of its own keeps the scripts of the
 * list out of the figure, and out of the cache of the measured page.
 */
const findAddress = async ({ visit }: Bench, { address, link }: Screen) => {
  if (!link) return address;
  const page = await visit();
  await page.goto(address);
  const target = await page.locator(link).first().getAttribute("href");
  await page.context().close();
  return String(target);
};

const measure = async (bench: Bench, screen: Screen) => {
  const address = await findAddress(bench, screen);
  const page = await bench.visit();
  const size = await measureScripts(page, async () => {
    await page.goto(address);
    await page.locator("#main h1, #main .leaflet-container").first().waitFor();
    // The listener stays on until this step ends, so scripts that are only asked for after the
    // first quiet moment are counted too.
    await settle(page);
  });
  await page.context().close();
  return {
    name: `JavaScript of ${screen.name} (Brotli)`,
    value: toKilobytes(size),
    aim: screen.hasMap ? "400 kB" : "300 kB",
  };
};

export const screenScripts: Measure = async (bench) => {
  const figures = [];
  for (const screen of screens) figures.push(await measure(bench, screen));
  return figures;
};
