/*
 * Runs the whole frame with real clients against a simulated farm, and checks what surrounds a
 * page as the session and the farm's data come, fail or end. The farm can hold back or refuse a
 * named operation, which lets a test look at the state in between before it releases or mends it.
 * The listener for "ready" and the three clients are shared by all tests, so the hooks reset them
 * around each one.
 */
import { type Farm, openFarm } from "@test/farm";
import { setWidth } from "@test/matchMedia";
import { act, render, screen, waitFor } from "@testing-library/react";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { marketingClient, notificationsClient, restClient } from "@/collection/graphql/clients";
import { GET_CURRENT_ENTERPRISE } from "@/collection/graphql/enterprise";
import { GET_CURRENT_USER } from "@/collection/graphql/users";
import { Header } from "@/components/ro-ru/header";
import { ajax } from "@/lib/ajax";
import { EventChannel, notify } from "@/lib/channel";
import { setLocalFlags } from "@/lib/flags";
import { AppComponent } from ".";

const ready = vi.fn();
// Subscribed once for the whole run. Each test therefore clears the recorded calls instead of
// subscribing again, which would count every event twice.
EventChannel.getChannel("app").on("ready", ready);

const Page = () => <Header title="My page" />;
const Broken = () => {
  throw new Error("no such field");
};
const findPage = () => screen.findByRole("heading", { name: "My page" });
const openPage = () =>
  render(
    <AppComponent>
      <Page />
    </AppComponent>,
  );

let farm: Farm;

beforeEach(async () => {
  farm = await openFarm();
  setWidth(1280);
  setLocalFlags({});
  ready.mockClear();
});

afterEach(async () => {
  const clients = [marketingClient, restClient, notificationsClient];
  // Answers left in a cache would be served to the next test without a request, and its held or
  // failing operations would have no effect.
  await Promise.all(clients.map((client) => client.clearStore()));
  vi.restoreAllMocks();
});

it("is ready at once for a visitor, without menus and alerts", async () => {
  openPage();
  await findPage();
  // A visitor has no farm to wait for, so the event comes without any sign-in.
  expect(ready).toHaveBeenCalledOnce();
  expect(screen.queryByRole("navigation")).toBeNull();
  expect(farm.requests.map(({ operation }) => operation)).not.toContain("getUserNotifications");
});

it("holds the page back until the farm is known, and never again for a later load", async () => {
  await farm.signIn();
  // Must come before the page is opened, or the request could be answered before the waiting state
  // is seen.
  const release = farm.hold("getCurrentEnterprise");
  openPage();
  expect(await screen.findByText("Fetching data. Please wait…")).toBeDefined();
  expect(await screen.findByRole("navigation", { name: "Main menu" })).toBeDefined();
  expect(ready).not.toHaveBeenCalled();

  release();
  await findPage();
  expect(ready).toHaveBeenCalledOnce();

  // The second load of the same farm is held as well. useIsSyncing remembers the farm it has seen,
  // so the page has to stay and "ready" must not fire again.
  const releaseAgain = farm.hold("getCurrentEnterprise");
  const refetched = marketingClient.refetchQueries({ include: [GET_CURRENT_ENTERPRISE] });
  // Gives the program 20 ms of real time to draw the loading state. Without this pause the heading
  // would be found simply because nothing had changed yet.
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  expect(screen.getByRole("heading", { name: "My page" })).toBeDefined();
  releaseAgain();
  await act(() => refetched);
  expect(ready).toHaveBeenCalledOnce();
});

it("shows that a page is to come, and another page after one that failed", async () => {
  // React reports the error thrown by the broken page on the console, which would clutter the
  // output.
  vi.spyOn(console, "error").mockReturnValue(undefined);
  const { rerender } = render(<AppComponent />);
  // Without children the frame is not syncing, so this text is not one of the two that Shell
  // passes to its own placeholder.
  expect(await screen.findByText("Loading...")).toBeDefined();

  rerender(
    <AppComponent>
      <Broken />
    </AppComponent>,
  );
  expect(await screen.findByText("Oops! Something went wrong.")).toBeDefined();

  rerender(
    <AppComponent>
      <Page />
    </AppComponent>,
  );
  // The frame stays mounted across the drawings, so the error must be cleared by the new page and
  // not by a fresh start.
  await findPage();
  expect(screen.queryByText("Oops! Something went wrong.")).toBeNull();
});

it("asks to log in again, once, when the server has ended the session", async () => {
  await farm.signIn();
  openPage();
  await findPage();
  expect(screen.queryByText("Please", { exact: false })).toBeNull();

  // From here the server refuses requests. The page learns of it twice, through the refused record
  // and through the poll, yet the dialog may appear only once.
  farm.endSessions();
  // The refusal is expected, so it is swallowed here instead of failing the test.
  const poll = () =>
    act(() => restClient.refetchQueries({ include: [GET_CURRENT_USER] }).catch(() => {}));
  // The page also learns of it when it is refused any record.
  await act(() => ajax("/api/bins").catch(() => {}));
  await waitFor(() => expect(screen.getByRole("button", { name: "refresh" })).toBeDefined());
  await poll();
  await waitFor(() => expect(screen.getAllByRole("button", { name: "refresh" })).toHaveLength(1));
  expect(screen.getByRole("dialog", { name: "Oops! Something went wrong." })).toBeDefined();
  // On a phone it would lie over the window.
  act(() => void notify("Save failed. There was a server error."));
  // Shell takes the toasts away as soon as the session is invalidated, so the message has nowhere
  // to appear.
  expect(screen.queryByText(/^Save failed/)).toBeNull();
  expect(screen.getByRole("link", { name: "support team" }).getAttribute("href")).toMatch(
    /^mailto:/,
  );
});

it("says that the farm's features are unknown, and reads the page anew when they are known", async () => {
  await farm.signIn();
  // Returns the function that ends the failure, so the test can choose the moment of recovery.
  const mend = farm.fail("getCurrentEnterprise");
  openPage();
  await findPage();
  const retry = await screen.findByRole("button", { name: "Try again" });
  // The entry for Storage depends on the farm's features, which could not be read. Its absence
  // here gives its appearance after the retry a meaning.
  expect(screen.queryByRole("link", { name: "Storage" })).toBeNull();

  mend();
  await act(async () => retry.click());
  // Once the retry succeeds, UnreadFarm removes its alert and asks the active queries again.
  expect(await screen.findAllByRole("link", { name: "Storage" })).toHaveLength(1);
  expect(screen.queryByRole("alert")).toBeNull();
});
