/*
 * Checks the list of visited hashes, the return to a scroll position and the translation of old
 * addresses. One shared History object serves all the tests, so its state is set back before each
 * of them. Most tests change the address with replaceState, which fires no hashchange event, and
 * then call handleRouteChange themselves. That way each step is finished before the next one
 * begins.
 */
import { setWidth } from "@test/matchMedia";
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { fragmentRouter } from "@/lib/fragment-router";
import { History, optionallyReplaceState, translateUrl } from ".";

const site = "https://farm.example.com";

beforeEach(() => {
  window.scrollTo = vi.fn();
  // With the router's start replaced, initialize runs no route, and its calls can be counted.
  vi.spyOn(fragmentRouter, "start").mockReturnValue(undefined);
  window.history.replaceState(null, "", "/");
  sessionStorage.clear();
  History.crumbs = [];
  // Without this, initialize would return at once in every test after the first that calls it.
  History.initialized = false;
});
afterEach(() => {
  vi.restoreAllMocks();
});

describe("the crumbs", () => {
  const visit = (hash: string) => {
    window.history.replaceState(null, "", `/${hash}`);
    History.handleRouteChange();
  };

  // The last number counts scrolls to the top. A new screen makes one, a dialog such as
  // "#resources/bins" keeps the place beneath it, and an unchanged hash does nothing. Going back
  // to "#fields" finds no remembered position, so nothing scrolls there either.
  it.each([
    ["#fields", ["#fields"], 0],
    ["#activity", ["#fields", "#fields/12", "#activity"], 1],
    ["#resources/bins", ["#fields", "#fields/12", "#resources/bins"], 0],
    ["#fields/12", ["#fields", "#fields/12"], 0],
  ])("after a change to %s are %o", (hash, crumbs, scrolls) => {
    History.crumbs = ["#fields", "#fields/12"];
    visit(hash);
    expect(History.crumbs).toEqual(crumbs);
    expect(window.scrollTo).toHaveBeenCalledTimes(scrolls);
  });

  // A narrow screen takes the stored list and removes it, even when it is unusable; then the
  // current hash is the only crumb. A wide screen neither reads nor removes it.
  it.each([
    [400, '["#fields","#fields/12"]', ["#fields", "#fields/12"], null],
    [400, "no JSON", ["#map"], null],
    [400, '{"length":1}', ["#map"], null],
    [1280, '["#fields"]', ["#map"], '["#fields"]'],
  ])("start at %i px with the stored %s as %o", (width, stored, crumbs, left) => {
    setWidth(width);
    window.history.replaceState(null, "", "/#map");
    sessionStorage.setItem("historyStack", stored);
    History.initialize();
    // The second call must do nothing. It would find the storage already emptied and put "#map" in
    // place of the restored crumbs.
    History.initialize();
    expect(History.crumbs).toEqual(crumbs);
    expect(sessionStorage.getItem("historyStack")).toBe(left);
    expect(fragmentRouter.start).toHaveBeenCalledOnce();
  });

  it("forget an address whose place another has taken, as the browser does", () => {
    History.crumbs = ["#fields"];
    History.navigate("#activity/4", { replace: true });
    // Navigating with replace has set a flag, which makes this call drop "#fields" before it adds
    // the new hash. The flag is then used up, so the visit to "#map" below just adds.
    History.handleRouteChange();
    expect(History.crumbs).toEqual(["#activity/4"]);
    visit("#map");
    expect(History.crumbs).toEqual(["#activity/4", "#map"]);
  });

  it("outlive a reload on a phone", () => {
    setWidth(400);
    History.initialize();
    visit("#fields");
    expect(sessionStorage.getItem("historyStack")).toBe('["#fields"]');
    visit("#zenthra_plus/consent?token=abc");
    // Masking happens on the way into storage; the crumbs in memory keep the whole hash.
    expect(sessionStorage.getItem("historyStack")).not.toContain("abc");
  });
});

it("goes back in the browser's history, or else to the landing page", () => {
  const back = vi.spyOn(window.history, "back").mockReturnValue(undefined);
  const navigate = vi.spyOn(fragmentRouter, "navigate").mockReturnValue(true);
  History.crumbs = ["#fields", "#fields/12"];
  History.back();
  expect(back).toHaveBeenCalledOnce();

  History.crumbs = ["#fields"];
  // With a single crumb there is no earlier screen to return to. The crumbs are emptied and the
  // landing page's route is triggered, hence the false from canGoBack.
  History.back();
  expect(back).toHaveBeenCalledOnce();
  expect(navigate).toHaveBeenCalledWith("", { trigger: true });
  expect(History.canGoBack()).toBe(false);
});

it("returns to where a screen was left, though the next one scrolls until its place is taken", () => {
  const layout = document.createElement("div");
  layout.id = "layout";
  document.body.append(layout);
  // Reports a change of size as soon as it is asked to observe, so the held position is applied
  // without any layout.
  class DrawnObserver {
    observe: () => void;
    disconnect = () => {};
    constructor(draw: () => void) {
      this.observe = draw;
    }
  }
  vi.stubGlobal("ResizeObserver", DrawnObserver);
  const scroll = (top: number) => {
    vi.stubGlobal("scrollY", top);
    window.dispatchEvent(new Event("scroll"));
  };
  const change = (hash: string) => window.history.replaceState(null, "", `/${hash}`);

  change("#scouting");
  History.initialize();
  // Is remembered for "#scouting", as the address and the last crumb agree.
  scroll(700);
  change("#scouting/4");
  History.handleRouteChange();
  scroll(0);
  // The browser goes back by itself, as far as the short note lets it.
  change("#scouting");
  // The address is "#scouting" again, but the last crumb is still "#scouting/4". The two differ,
  // so 369 is not remembered and 700 stays.
  scroll(369);
  History.handleRouteChange();
  expect(window.scrollTo).toHaveBeenLastCalledWith(0, 700);
  layout.remove();
  vi.unstubAllGlobals();
});

it.each(["#path?test=true", "/path?test=true", "/#path?test=true"])(
  "navigates to %s",
  (address) => {
    const navigate = vi.spyOn(fragmentRouter, "navigate").mockReturnValue(true);
    History.navigate(address);
    expect(navigate).toHaveBeenCalledWith("path?test=true", undefined);
  },
);

it.each(["#", "#/"])("reads the fragment after %s as an address", (start) => {
  const fragment = "activity?crops%5B0%5D=1&endDate=2022-03-03";
  window.history.replaceState(null, "", `/${start}${fragment}`);
  const { pathname, search } = History.parseCurrentUrl();
  expect([pathname, search]).toEqual(["/activity", "?crops%5B0%5D=1&endDate=2022-03-03"]);
});

// An id with slashes is escaped into a single segment. A bare ".." has nothing to escape and would
// be resolved as a step up, so it stays in the query.
it.each([
  ["/app/activity?id=1234&tab=a", "/activity/1234?tab=a"],
  ["/activity?id=../../users/logout", "/activity/..%2F..%2Fusers%2Flogout"],
  ["/activity?id=..", "/activity?id=.."],
  ["/app/password/reset/abc?email=a%2Bb%40c.d", "/password/reset/abc?email=a%2Bb%40c.d"],
  ["/fields?id=1", "/fields?id=1"],
])("translates %s to %s", (given, expected) => {
  expect(translateUrl(new URL(site + given)).href).toBe(site + expected);
});

// The new address is made of path and query alone, so the old "#fields" is dropped. "/apples"
// shows that the slash after "app" counts.
it.each([
  ["/app/password/reset/abc?email=x#fields", "/#password/reset/abc?email=x"],
  ["/", undefined],
  ["/apples", undefined],
])("gives %s the address %s", (given, expected) => {
  const replaceState = vi.fn();
  optionallyReplaceState(site + given, replaceState);
  expect(replaceState.mock.calls).toEqual(expected ? [[{}, "", expected]] : []);
});
