/*
 * Tests how the program starts and how it copes when scripts, the server or an address fail it.
 * Playwright routes break one kind of request, the test reads what the page says about it, and
 * taking the route away again lets the page recover. Scripts normally come ahead of their use, so
 * tests about a late script first block the list in /scripts.json. The last tests watch the
 * browser's history, because a wrong address must not catch the user on the way back.
 */
import type { Page } from "playwright-core";
import { beforeAll, expect, it } from "vitest";
import { openProgram } from "./support/openProgram.ts";

let program: Awaited<ReturnType<typeof openProgram>>;
const email = "ruth@example.com";

beforeAll(async () => {
  program = await openProgram();
  return program.close;
});

const findPage = (page: Page, name: string) =>
  page.getByRole("heading", { name, level: 1 }).waitFor();
const readHash = (page: Page) => page.evaluate(() => location.hash);

it("says when it can't be loaded, and tries the same address again", async () => {
  const page = await program.visit({ email });
  // The document itself still arrives, only its scripts don't. The message and the button must
  // therefore work without them.
  await page.route("/assets/*.js", (route) => route.abort());
  await page.goto("/#alerts");
  await page.getByText("Graindel Zuvu could not be loaded.").waitFor();
  await page.unroute("/assets/*.js");
  await page.getByRole("button", { name: "Try again" }).click();
  await findPage(page, "Alerts");
});

it("says that its first question was not answered, and asks again", async () => {
  const page = await program.visit({ email });
  // An answer with an error, unlike the abort above: the scripts run, but the program doesn't
  // learn who the user is.
  await page.route("/v2.0/users/me", (route) => route.fulfill({ status: 503 }));
  await page.goto("/#alerts");
  await page.getByText("The server can't answer at the moment.").waitFor();
  await page.unroute("/v2.0/users/me");
  await page.getByRole("button", { name: "Try again" }).click();
  await findPage(page, "Alerts");
});

/**
 * Waits for the network to be quiet as well, so that routes set afterwards don't hit scripts the
 * page itself still needs.
 */
const showFields = async (page: Page) => {
  await page.goto("/#fields");
  await page.getByText("Both Banks").waitFor();
  await page.waitForLoadState("networkidle");
};

// The scripts come one by one, which takes its time while other tests run.
it("opens windows and pages without a connection, since their scripts came ahead", {
  timeout: 150_000,
}, async () => {
  const page = await program.visit({ email });
  // Unless told otherwise, a browser remembers 250 files.
  await page.addInitScript(() => performance.setResourceTimingBufferSize(2000));
  // The init script above only affects documents opened after it, so this must come second.
  await showFields(page);
  const countMissing = () =>
    page.evaluate(async () => {
      const scripts: string[] = await (await fetch("/scripts.json")).json();
      const fetched = performance.getEntriesByType("resource").map(({ name }) => name);
      // The list holds paths without a leading slash, while the browser records full addresses, so
      // "assets/a.js" is compared as the origin followed by "/assets/a.js".
      return scripts.filter((file) => !fetched.includes(`${location.origin}/${file}`)).length;
    });
  // Going offline before this reaches zero would leave some windows without their script. The 90
  // seconds have to fit into the 150 of the whole test.
  await expect.poll(countMissing, { timeout: 90_000 }).toBe(0);

  await page.context().setOffline(true);
  await page.getByRole("button", { name: "Filters" }).click();
  await page.getByRole("button", { name: "Apply filters" }).click();
  // Changes only the hash. Loading the document again would need the connection.
  await page.evaluate(() => location.assign("#alerts"));
  await findPage(page, "Alerts");
});

it("waits with a window whose script is lost, and opens it when the connection is back", async () => {
  const page = await program.visit({ email });
  // Without the list nothing is fetched ahead, so the window's script is first asked for by the
  // click on Filters.
  await page.route("/scripts.json", (route) => route.abort());
  await showFields(page);
  await page.route("/assets/*.js", (route) => route.abort());
  await page.getByRole("button", { name: "Filters" }).click();
  await page.getByText("Waiting for the connection").waitFor();
  // The page below must stay while the window waits.
  await page.getByText("Both Banks").waitFor();

  await page.unroute("/assets/*.js");
  // Filters isn't clicked again: the window has to open by itself, and this click waits until its
  // button is there.
  await page.getByRole("button", { name: "Apply filters" }).click();
  await page.getByText("Waiting for the connection").waitFor({ state: "detached" });
});

it("offers a reload, and keeps the page, when a newer version has replaced a script", async () => {
  const page = await program.visit({ email });
  await page.route("/scripts.json", (route) => route.abort());
  await showFields(page);
  // A 404 is an answer, so the connection works and waiting would not help. An abort, as in the
  // test before, looks like a lost connection instead.
  await page.route("/assets/*.js", (route) => route.fulfill({ status: 404 }));
  await page.getByRole("button", { name: "Filters" }).click();
  await page.getByText("could not be loaded.").waitFor();
  await page.getByRole("button", { name: "Close" }).click();
  await page.getByText("Both Banks").waitFor();

  await page.unroute("/assets/*.js");
  await page.getByRole("button", { name: "Reload" }).click();
  // The click has to be repeated here, since the reload starts the program afresh with its windows
  // closed.
  await page.getByRole("button", { name: "Filters" }).click();
  await page.getByRole("button", { name: "Apply filters" }).waitFor();
});

it("leads on from an address that only names something of the program", async () => {
  const page = await program.visit({ email });
  // Every plain JavaScript object inherits something called "constructor", so a careless lookup by
  // name would find it and take it for a page.
  await page.goto("/#constructor");
  await page.getByText('"#constructor" doesn\'t exist.').waitFor();
  await findPage(page, "Fields");
});

it("leads on from an address that doesn't exist, and never back to it", async () => {
  const page = await program.visit({ email });
  await page.goto("/#alerts/unread/7");
  await page.getByText('"#alerts/unread/7" doesn\'t exist.').waitFor();
  await expect.poll(() => readHash(page)).toBe("#fields");
  await page.goto("/#alerts");
  await findPage(page, "Alerts");
  // The history must read about:blank, #fields, #alerts. Had the wrong address kept its own entry,
  // one of the two steps back would end there.
  await page.goBack();
  await findPage(page, "Fields");
  await page.goBack();
  expect(page.url()).toBe("about:blank");
});

it("asks a visitor who comes back from signing up to sign in", async () => {
  const page = await program.visit();
  await page.goto("/#alerts");
  await page.getByText("Create an account").click();
  await page.getByLabel("Postal code").waitFor();
  await page.goBack();
  await page.getByText("Sign in to Graindel Zuvu").waitFor();
  // The address asked for stays in place behind the sign-in form, and coming back from the other
  // form must restore it.
  expect(await readHash(page)).toBe("#alerts");
});
