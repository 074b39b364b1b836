/*
 * Plays two dealings with partners at phone width: enrolling a field in a program, and answering a
 * consent request opened by a link. Both tests look behind the page as well, one at the mails the
 * program has gathered, the other at requests, console and session storage.
 */
import { beforeAll, expect, it } from "vitest";
import { openProgram } from "./support/openProgram.ts";

let program: Awaited<ReturnType<typeof openProgram>>;
beforeAll(async () => {
  program = await openProgram();
  return program.close;
});

it("shares a field on a phone, though the user went back in between and has a new name", async () => {
  const page = await program.visit({ email: "ruth@example.com", width: 375 });
  // This visit puts a page into the history, so that goBack below has somewhere to go.
  await page.goto("/#equipment");
  await page.getByRole("heading", { name: "Equipment" }).waitFor();
  await page.goto("/#program_enrollment/ostrand");
  const firstName = page.getByLabel("First name");
  await firstName.fill("Ruth Marie");
  await page.getByRole("button", { name: "Select Nelson East" }).click();
  await page.goBack();
  await page.getByRole("button", { name: "Keep Editing" }).click();
  expect(await firstName.inputValue()).toBe("Ruth Marie");

  await page.getByLabel("Maya Lindqvist").click();
  await page.getByLabel("By clicking Confirm below").click();
  // Two quick clicks must count as one: the list of mails below holds a single entry.
  await page.getByRole("button", { name: "Confirm" }).dblclick();
  await page.getByText("Fields successfully enrolled").waitFor();
  expect(new URL(page.url()).hash).toBe("#fields");
  expect(program.mails.map(({ text }) => text)).toEqual([
    "These field boundaries are shared: Nelson East",
  ]);
});

it("tells the secret of a partner's link to nobody but the one who asks for it", async () => {
  const page = await program.visit({ email: "ruth@example.com", width: 375 });
  const told: string[] = [];
  // The listeners are in place before the link is opened, so they hear its first request too.
  page.on("request", (request) => {
    const sent = [request.url(), JSON.stringify(request.headers()), request.postData()].join();
    if (sent.includes("one-time")) told.push(new URL(request.url()).pathname);
  });
  page.on("console", (entry) => entry.text().includes("one-time") && told.push("console"));
  // Browsers don't send what follows "#" to the server, so the token travels when the page itself
  // passes it on.
  await page.goto("/#zenthra_plus/consent?token=one-time");
  await page.getByLabel("I ACCEPT").click();
  await page.getByRole("button", { name: "Submit" }).click();
  await page.getByText("This request is unknown.").waitFor();
  await page.goto("/#fields");
  await page.getByRole("heading", { name: "Fields" }).waitFor();
  expect(await page.evaluate(() => JSON.stringify(sessionStorage))).not.toContain("one-time");
  // The exact list proves that one request carried the token, once, and that the console never
  // showed it.
  expect(told).toEqual(["/v2.0/users/zenthra_plus/consent"]);
});
