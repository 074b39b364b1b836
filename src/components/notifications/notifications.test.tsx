/*
 * Tests the alert components in two ways. Some cases render a single component with an alert made
 * in memory and check the link, text or address that comes of it. The others plant records in a
 * farm, which is opened and signed in to before each test, and render screens that load them. Ages
 * are given in seconds before now, because what pops up depends on them.
 */
import { type Farm, openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { act, render, screen, waitFor, within } from "@testing-library/react";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { notificationsClient } from "@/collection/graphql/clients";
import type { UserNotification } from "@/collection/graphql/notifications";
import { getCurrentCropYear } from "@/hooks/cropYear";
import { ALERTS_ALERT_DISMISSED } from "@/lib/metrics";
import { NotificationList, NotificationMenu, NotificationPopoverContainer } from ".";
import { NotificationActions } from "./NotificationActions";
import { NotificationItem } from "./NotificationItem";

let farm: Farm;

beforeEach(async () => {
  farm = await openFarm();
  await farm.signIn();
  // The hash outlasts a test: the buttons write it, and getActionText reads it.
  window.location.hash = "";
});
afterEach(async () => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  // Empties the client's cache, so that the next test doesn't start with this one's alerts.
  await notificationsClient.clearStore();
});

/**
 * The given fields come last and replace the defaults, even with null, as one rainfall case needs.
 */
const alert = (given: Partial<UserNotification>): UserNotification => ({
  id: "1",
  type: "news",
  title: "A title",
  body: "A text",
  created: new Date().toISOString(),
  data: {},
  user: { id: 7 },
  ...given,
});

const year = getCurrentCropYear();
// The 7 in the address for work orders is the default user's id. Rainfall without data names no
// field and leads to the list of fields.
it.each([
  ["market-prices", { marketedCrops: [12, 15] }, "View Marketing", `#marketing/${year}`],
  ["market-prices", { marketedCrops: [12] }, "View Crop Details", `#marketing/${year}/12`],
  ["rainfall", { fieldId: 3 }, "View Recent Rain", "#fields/3/rainfall"],
  ["rainfall", null, "View Recent Rain", "#fields"],
  ["work-orders", {}, "View activities", "#activity?people[0]=7&sortCriteria=status"],
])("leads from a %s alert about %j by %j to %s", (type, data, text, hash) => {
  render(<NotificationActions notification={alert({ type, data })} />);
  act(() => screen.getByRole("button", { name: text }).click());
  expect(window.location.hash).toBe(hash);
});

it.each([
  ["news", { url: "https://example.com/a" }, "https://example.com/a"],
  ["news", { url: "javascript:alert(1)" }, undefined],
  ["news", { url: "data:text/html,a" }, undefined],
  ["news", {}, undefined],
  ["imagery", {}, undefined],
  ["market-prices", {}, undefined],
  ["unheard-of", { url: "https://example.com/a" }, undefined],
])("gives a %s alert with %j the link %s", (type, data, address) => {
  const { container } = render(<NotificationActions notification={alert({ type, data })} />);
  // A missing link gives undefined through the optional chaining, whereas a link without an
  // address would give null and fail.
  expect(container.querySelector("a")?.getAttribute("href")).toBe(address);
  expect(container.querySelector("button")).toBeNull();
});

it("tells an alert's age by the minute", () => {
  vi.useFakeTimers({ now: new Date("2024-05-01T12:00:50Z") });
  // The alert is 10 minutes and 50 seconds old, which is rounded up to 11. After 50 seconds more
  // it is 11:40, hence 12.
  render(<NotificationItem notification={alert({ created: "2024-05-01T11:50:00Z" })} />);
  expect(screen.getByText("11 minutes ago")).toBeDefined();
  act(() => vi.advanceTimersByTime(50_000));
  expect(screen.getByText("12 minutes ago")).toBeDefined();
});

/**
 * Alerts of one call share their creation time, and the titles count from 1 in each call.
 */
const plant = (count: number, ageInSeconds: number) => {
  const created = new Date(Date.now() - ageInSeconds * 1000).toISOString();
  const records = farm.records();
  const user = records.list("Person", { role: "admin" })[0]?.id;
  for (let number = 1; number <= count; number += 1)
    records.create("UserNotification", alertValues(`Alert ${number}`, created, user));
};
const alertValues = (title: string, created: string, user: unknown) => ({
  ...{ type: "imagery", title, body: "", data: {} },
  ...{ created, user },
});
/**
 * Removes whatever alerts the farm already holds, so that the counts below are exact.
 */
const clearAlerts = () => {
  for (const { id } of farm.records().list("UserNotification"))
    farm.records().remove("UserNotification", id);
};

it("lists the latest ten under the bell and takes a dismissed one off every screen", async () => {
  const track = vi.spyOn(ALERTS_ALERT_DISMISSED, "track");
  clearAlerts();
  // Eleven is one more than the panel shows. At 60 seconds they are within the 120 allowed here,
  // so the same alerts pop up too.
  plant(11, 60);
  const { user } = renderScreen(
    <>
      <NotificationMenu />
      <NotificationPopoverContainer itemTTL={120_000} />
    </>,
  );
  await user.click(await screen.findByRole("button", { name: "Alerts" }));
  // Pop-ups are articles as well; only the items of the list have the text "Dismiss".
  const items = () =>
    screen.getAllByRole("article").filter((item) => within(item).queryByText("Dismiss"));
  await waitFor(() => expect(items()).toHaveLength(10));
  const title = within(items()[0] as HTMLElement).getByRole("heading").textContent ?? "";
  // Once in the list and once among the pop-ups.
  expect(screen.getAllByText(title)).toHaveLength(2);

  // Holds the dismissal back until release is called, so the checks in between see the screen
  // before the server has carried it out.
  const release = farm.hold("dismissNotification");
  await user.click(screen.getAllByRole("button", { name: "Dismiss" })[0] as HTMLElement);
  expect(track).toHaveBeenCalledOnce();
  await waitFor(() => expect(screen.queryByText(title)).toBeNull());
  // The server still has it when it is asked for the others meanwhile.
  await act(() => notificationsClient.refetchQueries({ include: "active" }));
  expect(screen.queryByText(title)).toBeNull();
  const countLists = () =>
    farm.requests.filter(({ operation }) => operation === "getUserNotifications").length;
  // Counted before the release, so that the wait below can only be met by a list request made
  // after it.
  const before = countLists();
  release();
  await waitFor(() => expect(countLists()).toBeGreaterThan(before));
  // One of eleven is gone: the press dismissed a single alert.
  expect(farm.records().list("UserNotification")).toHaveLength(10);
});

it("is a link to all alerts on a phone", async () => {
  renderScreen(<NotificationMenu />, { width: 375 });
  const bell = await screen.findByRole("link", { name: "Alerts" });
  expect(bell.getAttribute("href")).toBe("/#alerts");
});

it("doesn't call a list empty that could not be loaded", () => {
  const error = new Error("no answer");
  // Both renders have no list; the error alone makes the difference between the two messages.
  const data = { notifications: undefined, loading: false, error };
  const { rerender } = render(<NotificationList data={data} dismissNotification={vi.fn()} />);
  expect(screen.getByRole("alert").textContent).toMatch(/^An unexpected error/);
  expect(screen.queryByText("You're all caught up!")).toBeNull();
  rerender(<NotificationList data={{ ...data, error: undefined }} dismissNotification={vi.fn()} />);
  expect(screen.getByText("You're all caught up!")).toBeDefined();
});

/**
 * Uses queryAllByRole because getAllByRole throws when there is nothing, and the last test waits
 * for an empty list.
 */
const popovers = () =>
  screen.queryAllByRole("article").map((item) => within(item).getByRole("heading").textContent);

// Three alerts stay within the threshold of five. Seven exceed it, so the first five appear with
// an entry that counts all 27, older ones included.
it.each([
  [3, 20, ["Alert 1", "Alert 2", "Alert 3"]],
  [7, 20, ["27 new notifications", "Alert 1", "Alert 2", "Alert 3", "Alert 4", "Alert 5"]],
])("pops up %i fresh alerts among %i older ones as %j", async (fresh, older, expected) => {
  clearAlerts();
  plant(older, 60);
  plant(fresh, 1);
  renderScreen(<NotificationPopoverContainer />);
  // Both sides are sorted, so the order on the screen isn't tested; the copy keeps sort from
  // changing the table's own array.
  await waitFor(() => expect(popovers().sort()).toEqual([...expected].sort()));
});

it("takes pop-ups away when they are ten seconds old, or closed", async () => {
  clearAlerts();
  // At eight seconds old they have about two left, enough to see and close one, and they expire
  // well within the four seconds allowed below.
  plant(7, 8);
  const { user } = renderScreen(<NotificationPopoverContainer />);
  // The entry for all and five alerts.
  await waitFor(() => expect(popovers()).toHaveLength(6));
  // The first box is the entry for all. Its id is filtered out from then on, which leaves five.
  // Closing a single alert instead would leave six fresh ones, still above the threshold, so the
  // next would move up and six boxes remain.
  await user.click(screen.getAllByRole("button", { name: "Close" })[0] as HTMLElement);
  expect(popovers()).toHaveLength(5);
  await waitFor(() => expect(popovers()).toEqual([]), { timeout: 4000 });
  // Neither closing nor expiry touches the records.
  expect(farm.records().list("UserNotification")).toHaveLength(7);
});
