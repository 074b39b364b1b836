import type { Page, Response } from "playwright-core";
import { beforeAll, expect, test } from "vitest";
import { sampleEmail } from "../../server/sample/people.ts";
import { openProgram } from "./support/openProgram.ts";

let program: Awaited<ReturnType<typeof openProgram>>;
beforeAll(async () => {
  program = await openProgram();
  return program.close;
});

/** Chromium forgets the answers to a page that has been left. */
const readText = (response: Response) => response.text().catch(() => "");

/** A refused question is answered with 200, and its refusal stands in the answer. */
const isRefused = async (response: Response) =>
  /^40[13]$/.test(String(response.status())) ||
  (response.url().endsWith("/graphql") && /"status":40[13]/.test(await readText(response)));

/** Notes what is refused, and tells when a page has all its answers and asks for no more. */
const watchAnswers = (page: Page) => {
  const refused: string[] = [];
  let underWay = 0;
  let lastChange = 0;
  const count = (change: number) => {
    underWay += change;
    lastChange = performance.now();
  };
  page.on("request", () => count(1));
  page.on("requestfailed", () => count(-1));
  page.on("requestfinished", async (request) => {
    const response = await request.response();
    const isOfFarm = request.url().includes("/v2.0/");
    if (isOfFarm && response && (await isRefused(response))) {
      refused.push(`${page.url()}: ${request.postData() ?? request.url()}`);
    }
    count(-1);
  });
  return { isQuiet: () => underWay === 0 && performance.now() - lastChange > 200, refused };
};

test.each(["manager", "contributor", "service_provider", "marketing_advisor"] as const)(
  "shows a %s all sections without a refusal",
  async (role) => {
    const page = await program.visit({ email: sampleEmail(role) });
    const { isQuiet, refused } = watchAnswers(page);
    await page.goto("/#fields");
    const menu = page.getByRole("navigation", { name: "Main menu" });
    await menu.getByRole("link", { name: "Loads" }).waitFor();
    // The first page also fetches the scripts of all others, which takes long on a busy machine.
    for (const entry of await menu.getByRole("link").all()) {
      await entry.click();
      await expect.poll(isQuiet, { timeout: 30_000 }).toBe(true);
    }
    expect(refused).toEqual([]);
    await page.context().close();
  },
);
