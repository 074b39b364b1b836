/*
 * Drives the router by hash changes and outside links, and checks the screen, the address, the
 * history and the notices that follow. The shell, the sign-in screens and two modules are replaced
 * by small ones that show little more than their names. The tests share one loaded page, so their
 * order matters: those for visitors come before the sign-in, and the later ones build on the user
 * and the history left behind.
 */
import { type Farm, openFarm } from "@test/farm";
import { screen, waitFor } from "@testing-library/react";
import type { ReactNode } from "react";
import { beforeAll, beforeEach, expect, it, vi } from "vitest";
import { authentication } from "@/context/auth";
import { EventChannel } from "@/lib/channel";
import { History } from "@/lib/history";
import { router, startRouting } from "./router";
import { determineLandingPage } from "./start/landingPage";

vi.mock("@/app/shell", () => ({
  // Drawn without children, the shell shows "Loading...", which the landing test looks for.
  AppComponent: ({ children = "Loading..." }: { children?: ReactNode }) => <main>{children}</main>,
}));
vi.mock("@/layout/auth", () => {
  // JSON leaves out undefined props, so "#invite" without a token prints the screen name alone.
  const draw = (name: string) => (props: object) => `${name} ${JSON.stringify(props)}`;
  return {
    Login: draw("Login"),
    InviteLayout: draw("Invite"),
    PasswordResetToken: draw("New password"),
  };
});
/** The screens themselves have no part in this. */
const openNamed = vi.hoisted(() => (title: string) => async () => {
  // Loaded inside the function, since hoisted code runs before the file's own imports.
  const { AppInstance } = await import("@/layout/display");
  const { SubRoute } = await import("@/lib/sub-route");
  const show = () => AppInstance.display(() => <h1>{title}</h1>);
  // The second pattern takes whatever follows the prefix, such as the 12 of "#activity/12".
  return { init: (prefix: string) => new SubRoute(prefix, { "": show, "*rest": show }) };
});
vi.mock("@/modules/activity", openNamed("Activities"));
vi.mock("@/modules/fields", openNamed("Fields"));

/** The page is loaded once: these tests are one visit, in their order. */
const open = (address: string) => {
  // The browser reports a new hash only later, so a test has to wait for the effect.
  window.location.hash = address;
};
const findText = (text: string | RegExp) => screen.findByText(text);

let farm: Farm;
const notices: string[] = [];

beforeAll(() => {
  // Tells React that updates here don't run inside act, so it doesn't warn about them.
  vi.stubGlobal("IS_REACT_ACT_ENVIRONMENT", false);
  window.scrollTo = vi.fn();
  EventChannel.getChannel("toast").on("warn", ({ message }) => notices.push(message));
});
// Only the farm is new for each test. The page keeps the user it has read, because the routes ask
// the cache alone.
beforeEach(async () => {
  farm = await openFarm();
});

it("asks a visitor at a protected address to sign in, and keeps the address", async () => {
  // The address is set before routing starts, as when a page is loaded from a link.
  open("#fields/7");
  await startRouting();
  await findText(/^Login/);
  expect(window.location.hash).toBe("#fields/7");
});

// The first case shows that the token is decoded, "a%20token" to "a token", and that the query
// stays out of the props.
it.each([
  ["#password/reset/a%20token?email=x", 'New password {"screenName":"Reset","token":"a token"}'],
  ["#invite?token=abc", 'Invite {"screenName":"Invite","token":"abc"}'],
  ["#invite", 'Invite {"screenName":"Invite"}'],
  ["#fields/7", /^Login/],
  ["#/invite", 'Invite {"screenName":"Invite"}'],
  ["", /^Login/],
])("opens %s for visitors", async (address, text) => {
  open(address);
  await findText(text);
});

it("leads a user from the sign-in address to the landing page", async () => {
  await farm.signIn();
  // Fills the cache from which the routes read the user; without it the empty address would lead
  // to the sign-in screen.
  await authentication();
  open("#");
  await waitFor(() => expect(window.location.hash).toBe("#fields"));
  expect(await findText("Loading...")).toBeDefined();

  // The mocked shell doesn't announce this itself. Notices about unknown addresses wait for it as
  // well, so the tests below need it too.
  EventChannel.getChannel("app").fire("ready");
  expect(await screen.findByRole("heading", { name: "Fields" })).toBeDefined();
});

// Keys are matched with their case, so "Fields" fails. "constructor" is inherited by plain objects
// and must not count as a module. "alerts" has a module, but its router knows no "unread".
it.each(["nope", "Fields", "constructor", "alerts/unread"])(
  "says that #%s doesn't exist and goes back",
  async (page) => {
    open("#activity");
    await screen.findByRole("heading", { name: "Activities" });
    // The history notes an address only after its route has run. Moving on sooner could leave
    // nothing to go back to.
    await waitFor(() => expect(History.crumbs.at(-1)).toBe("#activity"));
    open(`#${page}`);
    await waitFor(() => expect(window.location.hash).toBe("#activity"));
    expect(notices.at(-1)).toBe(`"#${page}" doesn't exist.`);
  },
);

it("puts the landing page in the place of an unknown address that nothing stands before", async () => {
  open("#scouting");
  await waitFor(() => expect(History.crumbs.at(-1)).toBe("#scouting"));
  const entries = window.history.length;
  // Makes the next address look like the first of the visit.
  History.crumbs = [];
  open("#nope");
  await waitFor(() => expect(History.crumbs).toEqual(["#fields"]));
  // The one new entry comes from opening "#nope". The landing page replaces it and adds none.
  expect(window.history.length).toBe(entries + 1);
});

it("opens the screen of a link from outside", async () => {
  router.reroute(new URL("https://farm.example.com/app/activity?id=12"));
  await screen.findByRole("heading", { name: "Activities" });
  // The path's "app" part is dropped and the id moves from the query into the path.
  expect(window.location.hash).toBe("#activity/12");
  await waitFor(() => expect(History.crumbs.at(-1)).toBe("#activity/12"));

  // It takes the activity's place, which gets it back.
  router.reroute(new URL("https://farm.example.com/#nope"));
  await waitFor(() => expect(notices.at(-1)).toBe('"#nope" doesn\'t exist.'));
  // Stepping back would miss the activity, whose entry was replaced, so its address is put in
  // again.
  await waitFor(() => expect(window.location.hash).toBe("#activity/12"));

  router.reroute(new URL("https://farm.example.com/app/invite?token=abc"));
  await findText(/Invite .*"token":"abc"/);
});

// A missing landing page and one without a module both end at "fields". A valid one is returned as
// written, with its "#" if it has one.
it.each([
  [null, "login"],
  [{ landingPage: null }, "fields"],
  [{ landingPage: "marketing" }, "marketing"],
  [{ landingPage: "#marketing" }, "#marketing"],
  [{ landingPage: "gone" }, "fields"],
])("lands %o on %s", (user, page) => {
  expect(determineLandingPage(user)).toBe(page);
});
