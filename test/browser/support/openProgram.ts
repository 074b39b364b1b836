import type { Page } from "playwright-core";
import { onTestFailed } from "vitest";
import type { Mail } from "../../../server/mail.ts";
import { startProgram } from "../../../server/program.ts";
import { samplePassword } from "../../../server/sample/people.ts";
import { launchChromium } from "../../chromium.ts";
import { createFaults } from "../../faults.ts";

/** A failed test tells what the page showed, since nobody sees it where tests run alone. */
const reportOnFailure = (page: Page) => {
  const complaints: string[] = [];
  page.on("pageerror", ({ message }) => complaints.push(message));
  page.on("console", (entry) => entry.type() === "error" && complaints.push(entry.text()));
  onTestFailed(async () => {
    const text = await page.locator("body").innerText({ timeout: 1000 });
    console.error([page.url(), text.slice(0, 1500), ...complaints].join("\n"));
  });
};

interface Visit {
  width?: number;
  /** Names who is signed in. */
  email?: string;
  /** Takes the place of the calendar's year. */
  cropYear?: number;
}

/** All of its work is done, whatever the day. */
export const lastYear = new Date().getFullYear() - 1;

/**
 * The built program with a fresh sample farm, and a browser. `visit` opens a page of its own, signed
 * in with this mail address if there is one. Return `close` from the `beforeAll` that calls this.
 */
export const openProgram = async () => {
  // In a browser an answer is lost by `page.route`.
  const { intercept, isUnheard, loseAnswer, ...faults } = createFaults();
  const mails: Mail[] = [];
  const sendMail = (mail: Mail) => {
    mails.push(mail);
  };
  const { origin, close: stop } = await startProgram({ port: 0, intercept, sendMail });
  const browser = await launchChromium();

  const visit = async ({ width = 1280, email, cropYear }: Visit = {}) => {
    const context = await browser.newContext({
      baseURL: origin,
      hasTouch: width < 500,
      viewport: { width, height: 800 },
    });
    const data = { email, password: samplePassword };
    if (email) await context.request.post("/v2.0/users/login", { data });
    const page = await context.newPage();
    reportOnFailure(page);
    if (cropYear) {
      const keepYear = (year: string) => sessionStorage.setItem("currentCropYear", year);
      await page.addInitScript(keepYear, String(cropYear));
    }
    return page;
  };

  const close = async () => {
    await browser.close();
    stop();
  };
  return { ...faults, mails, visit, close };
};
