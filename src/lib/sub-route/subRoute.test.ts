/*
 * Drives SubRoute and the fragment router through the page's hash, with logging functions as
 * screens. The tests share one router and one "app" channel: the first registers the "fields"
 * screens and fires "ready", on which the later ones rely, so their order matters.
 */
import { beforeAll, beforeEach, expect, it, vi } from "vitest";
import { EventChannel } from "@/lib/channel";
import { createRoutes, fragmentRouter } from "@/lib/fragment-router";
import { SubRoute } from ".";

const calls: unknown[][] = [];
const log =
  (name: string) =>
  (...args: unknown[]) =>
    calls.push([name, ...args]);
const fragment = () => window.location.hash.slice(1);

beforeAll(() => {
  // Fits an address of one or more parts, so a logged "top" shows that no SubRoute screen took it.
  fragmentRouter.addRoutes(createRoutes({ ":page(/*rest)": log("top") }));
  window.location.hash = "fields/12?tab=rain";
  fragmentRouter.start();
});
beforeEach(() => {
  calls.length = 0;
});

it("routes the present address, but shows nothing before the app is ready", () => {
  new SubRoute(
    "fields",
    { "": log("list"), add: log("add"), ":id": log("field"), ":id/:aspect": log("aspect") },
    { createTrailingSlashRoutes: true },
  );
  fragmentRouter.navigate("fields", { trigger: true });
  expect(calls).toEqual([]);

  EventChannel.getChannel("app").fire("ready");
  // Both screens waited for "ready": the first comes from the constructor, which routes the
  // address already present, the second from navigate.
  expect(calls).toEqual([
    ["field", "12", { tab: "rain" }],
    ["list", undefined],
  ]);
});

// "fields/add" fits ":id" as well, so its row shows that "add" wins. A malformed escape reaches
// the screen undecoded, and "fields/1/2/3" has one part too many for ":id/:aspect".
it.each([
  ["fields/add", [["add", undefined]]],
  ["/fields/add/", [["add", undefined]]],
  ["fields/north%20east/soil?a=1", [["aspect", "north east", "soil", { a: "1" }]]],
  ["fields/%E0%A4%A", [["field", "%E0%A4%A", undefined]]],
  ["fields/1/2/3", [["top", "fields", "1/2/3", undefined]]],
  ["fieldsmen", [["top", "fieldsmen", undefined, undefined]]],
])("leads %s to its screen", (address, expected) => {
  fragmentRouter.navigate(address, { trigger: true });
  expect(calls).toEqual(expected);
  fragmentRouter.navigate(address, { trigger: true });
  expect(calls).toHaveLength(1);
});

it("changes the address alone without a trigger, and runs each address once", async () => {
  fragmentRouter.navigate("fields/add");
  expect(fragment()).toBe("fields/add");
  // The browser sends this event after the hash has changed. Waiting for it shows that the router
  // doesn't run a screen for its own silent change.
  await new Promise((resolve) => window.addEventListener("hashchange", resolve, { once: true }));
  expect(calls).toEqual([]);

  window.location.hash = "fields/9";
  await vi.waitFor(() => expect(calls).toEqual([["field", "9", undefined]]));
});

it("says when the screen of the present address can't be opened", async () => {
  const report = vi.spyOn(console, "error").mockImplementation(() => {});
  const failure = vi.fn();
  EventChannel.getChannel("app").on("failure", failure);
  new SubRoute("loads", { "": () => Promise.reject(new Error("no network")), ":id": log("load") });
  fragmentRouter.navigate("loads", { trigger: true });
  await vi.waitFor(() => expect(failure).toHaveBeenCalledOnce());
  expect(report).toHaveBeenCalledWith(new Error("no network"), {});

  // This screen fails too, but when its rejection is handled the address is already "loads/7", so
  // the error is reported without a second "failure".
  fragmentRouter.navigate("loads?again=1", { trigger: true });
  fragmentRouter.navigate("loads/7", { trigger: true });
  await vi.waitFor(() => expect(report).toHaveBeenCalledTimes(2));
  expect(failure).toHaveBeenCalledOnce();
});
