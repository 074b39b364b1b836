import type { Page } from "playwright-core";
import { toMilliseconds } from "./support/format.ts";
import { type Bench, type Measure, openBench } from "./support/openBench.ts";

declare global {
  interface Window {
    /** When the page last began to show all that it has, in milliseconds of its life. */
    completeSince?: number;
  }
}

const VISITS = 3;
const phoneWidth = 375;
/** 1.6 Mbit/s down and 0.75 up, in bytes a second, with 150 ms to the server and back. */
const weakLine = {
  offline: false,
  latency: 150,
  downloadThroughput: 200_000,
  uploadThroughput: 93_750,
};
/** How many times slower than this machine a phone's processor is taken to be. */
const SLOWNESS = 4;

const slowDown = async (page: Page) => {
  const devtools = await page.context().newCDPSession(page);
  await devtools.send("Network.emulateNetworkConditions", weakLine);
  await devtools.send("Emulation.setCPUThrottlingRate", { rate: SLOWNESS });
};

/** Runs in the page, ahead of its own scripts. */
const watchLoading = () => {
  const look = () => {
    const hasPage = document.querySelector("#main h1, #main .leaflet-container");
    // Further down a page loads when it is scrolled to.
    const isLoading = [...document.querySelectorAll("#main [role=status]")].some(
      (element) => element.getBoundingClientRect().top < window.innerHeight,
    );
    if (!hasPage || isLoading) window.completeSince = undefined;
    else window.completeSince ??= performance.now();
    requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
};

/** Milliseconds until the screen shows what it has, and no part of it is loading. */
const timeVisit = async (page: Page, address: string) => {
  await page.addInitScript(watchLoading);
  await slowDown(page);
  await page.goto(address);
  const isComplete = () =>
    window.completeSince && performance.now() - window.completeSince > 1000
      ? window.completeSince
      : undefined;
  const time = await page.waitForFunction(isComplete);
  return Number(await time.jsonValue());
};

const visitTwice = async ({ visit }: Bench, address: string) => {
  const page = await visit({ width: phoneWidth });
  const first = await timeVisit(page, address);
  const nextPage = await page.context().newPage();
  await page.close();
  const next = await timeVisit(nextPage, address);
  await nextPage.context().close();
  return { first, next };
};

const listMenu = async ({ visit }: Bench) => {
  const page = await visit();
  await page.goto("/");
  const links = page.getByRole("navigation", { name: "Main menu" }).getByRole("link");
  await links.first().waitFor();
  const addresses = await links.evaluateAll((all) => all.map((link) => link.getAttribute("href")));
  await page.context().close();
  return addresses.flatMap((address) => (address?.includes("#") ? `/${address}` : []));
};

/** Opens every screen of the menu on a slow phone with a weak line, for the first time and again. */
export const phone: Measure = async () => {
  const { close, ...bench } = await openBench("small");
  const figures = [];
  for (const address of await listMenu(bench)) {
    const visits = [];
    for (let count = 0; count < VISITS; count += 1) visits.push(await visitTwice(bench, address));
    const first = Math.min(...visits.map((times) => times.first));
    const next = Math.min(...visits.map((times) => times.next));
    figures.push(
      { name: `${address} on a slow phone`, value: toMilliseconds(first), aim: "4000 ms" },
      { name: `${address} there again`, value: toMilliseconds(next), aim: "2000 ms" },
    );
  }
  await close();
  return figures;
};
