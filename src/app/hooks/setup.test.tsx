/*
 * Runs the set-up hooks, alone or in small components, with the outside services replaced by mocks
 * and, where a person matters, a test farm behind them. The mocks are shared by all tests, so
 * their calls are cleared before each one. Where timing matters, a test holds back an answer or
 * waits for a call before it checks the others.
 */
import { openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { act, renderHook, screen } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { EventChannel } from "@/lib/channel";
import { useAnalyticsSetup, useDocumentTitle, useMobileListeners, useSentrySetup } from "./index";

/**
 * Hoisted, since the mock factories below are moved above the imports and need these objects.
 */
const services = vi.hoisted(() => {
  const segment = { identify: vi.fn(), group: vi.fn() };
  const pendo = { initialize: vi.fn() };
  return {
    segment,
    pendo,
    // Resolves to an object that holds `segment`, whereas the next one resolves to `pendo` itself,
    // just as `useAnalyticsSetup` unpacks them.
    isReady: async () => ({ segment }),
    isPendoReady: async () => pendo,
  };
});
const app = vi.hoisted(() => ({
  isNative: vi.fn(() => false),
  mobileNotificationLogIn: vi.fn(async () => {}),
  requestNotificationPermission: vi.fn(async () => {}),
}));
const report = vi.hoisted(() => ({ setUser: vi.fn(), startErrorReports: vi.fn() }));
// The real module is spread first, so only the functions named in the mock are replaced. The two
// mocks below work alike.
vi.mock("@/lib/metrics", async (load) => ({ ...(await load<object>()), ...services }));
vi.mock("@/mobile", async (load) => ({ ...(await load<object>()), ...app }));
vi.mock("@/lib/errors/report", async (load) => ({ ...(await load<object>()), ...report }));

beforeEach(() => {
  // Forgets the calls but keeps the implementations: what `mockReturnValue` sets for `isNative`
  // lasts until a later row sets its own.
  vi.clearAllMocks();
});

it("shows the screen's name in the browser's title", () => {
  const titles = EventChannel.getChannel("documentTitle");
  const { unmount } = renderHook(useDocumentTitle);
  titles.fire("update", "Fields");
  expect(document.title).toBe("Graindel Zuvu - Fields");
  // An empty name is filtered out before the parts are joined, so no dash is left behind.
  titles.fire("update", "");
  expect(document.title).toBe("Graindel Zuvu");
  // From here on the hook no longer listens, so "Notes" must not reach the title.
  unmount();
  titles.fire("update", "Notes");
  expect(document.title).toBe("Graindel Zuvu");
});

const Identity = () => {
  useAnalyticsSetup();
  useSentrySetup();
  return null;
};

it("tells the services who uses the program, once all about the farm is known", async () => {
  const farm = await openFarm();
  await farm.signIn();
  const person = farm.records().list("Person", { role: "admin" })[0];
  const [enterprise] = farm.records().list("Enterprise");
  // Forces both fallbacks that are checked below: the farm is named after the person, and the
  // county fields become empty strings.
  farm.records().update("Enterprise", enterprise?.id, { name: null, county: null });
  // Until `release` is called the person is known but the farm isn't.
  const release = farm.hold("getCurrentEnterprise");
  renderScreen(<Identity />);

  // Error reports need just the person, so this call comes while analytics still waits for the
  // farm.
  await vi.waitFor(() => expect(report.setUser).toHaveBeenCalled());
  expect(report.setUser.mock.lastCall?.[0]).toMatchObject({ id: person?.id, platform: "web" });
  expect(services.segment.identify).not.toHaveBeenCalled();
  release();

  await vi.waitFor(() => expect(services.pendo.initialize).toHaveBeenCalled());
  const farmName = `${person?.firstName} ${person?.lastName}'s Zuvu`;
  expect(services.segment.identify).toHaveBeenCalledExactlyOnceWith(
    person?.id,
    expect.objectContaining({
      email: person?.email,
      createdAt: expect.stringMatching(/^\d{4}-\d\d-\d\d$/),
    }),
    { context: { app: { version: "dev" } } },
  );
  expect(services.segment.group).toHaveBeenCalledExactlyOnceWith(
    enterprise?.id,
    expect.objectContaining({
      name: farmName,
      industry: "FARMING",
      address: expect.objectContaining({ county: "", countyFips: "" }),
    }),
  );
  expect(services.pendo.initialize).toHaveBeenCalledExactlyOnceWith({
    visitor: expect.objectContaining({ id: person?.uuid, enterpriseId: enterprise?.uuid }),
    account: expect.objectContaining({ id: enterprise?.uuid, name: farmName, county: "" }),
  });
});

const Listeners = () => {
  useMobileListeners();
  return <p>Shell</p>;
};

// Each row holds a name for the test's title, whether the app is native, whether somebody is
// signed in, and the calls expected of both functions.
it.each([
  ["a browser", false, true, 0],
  ["the phone app without a person", true, false, 0],
  ["the phone app", true, true, 1],
])("signs in to push notifications in %s", async (_, isNative, isSignedIn, times) => {
  const farm = await openFarm();
  if (isSignedIn) await farm.signIn();
  app.isNative.mockReturnValue(isNative);
  renderScreen(<Listeners />);
  await screen.findByText("Shell");
  // Lets pending promises settle, since permission is requested only after the log-in has
  // resolved.
  await act(async () => {});
  expect(app.mobileNotificationLogIn).toHaveBeenCalledTimes(times);
  expect(app.requestNotificationPermission).toHaveBeenCalledTimes(times);
});
