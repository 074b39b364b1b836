/*
 * Covers the check for an outdated app, the update prompt and the context that carries the result.
 * Mocks replace the phone app and the metrics, so a case can choose platform, version and answer
 * without a device. The release flags are real and set locally.
 */
import { act, render, screen } from "@testing-library/react";
import { beforeEach, describe, expect, it, vi } from "vitest";
import { FlagClientContext, openFlagClient, setLocalFlags } from "@/lib/flags";
import {
  getMobileForcedAppUpdateState,
  MobileForcedAppUpdateContextProvider,
  showAppDeprecated,
  useMobileForcedAppUpdate,
} from "./index";

/**
 * vi.mock runs before the imports, so the objects it returns must be hoisted too, or they would
 * not exist yet.
 */
const app = vi.hoisted(() => ({
  isNative: vi.fn(() => true),
  getPlatform: vi.fn(() => "ios"),
  appVersion: vi.fn(async () => "2.0.0"),
  confirmNatively: vi.fn(async () => true),
  browserOpenUrl: vi.fn(async () => {}),
}));
const metrics = vi.hoisted(() => ({
  trackMobileForcedAppUpdatePresentation: vi.fn(),
  trackMobileForcedAppUpdateResolution: vi.fn(),
}));
vi.mock("@/mobile", () => app);
vi.mock("@/lib/metrics", () => metrics);

beforeEach(() => {
  // Drops recorded calls and unused one-time values, and brings back the defaults above, on which
  // the last test relies.
  vi.resetAllMocks();
});

const config = { android: { deprecatedRange: "<=1.1.1" }, ios: { deprecatedRange: "<=2.2.2" } };

describe("the state", () => {
  // Whatever can't be read counts as not outdated instead of throwing. A config without android
  // fails even on ios, because it is validated as a whole.
  it.each([
    ["an outdated version", "ios", "2.0.0", config, true],
    ["a newer version", "ios", "3.0.0", config, false],
    ["the other platform's range", "android", "2.0.0", config, false],
    ["a version of another form", "ios", "two", config, false],
    [
      "a range of another form",
      "ios",
      "2.0.0",
      { ...config, ios: { deprecatedRange: "??" } },
      false,
    ],
    ["a missing platform", "ios", "2.0.0", { ios: config.ios }, false],
    ["an empty range", "ios", "2.0.0", { ...config, android: { deprecatedRange: "" } }, false],
    ["another payload", "ios", "2.0.0", { message: "hello" }, false],
    ["a text", "ios", "2.0.0", JSON.stringify(config), false],
  ])("of %s", async (_, platform, version, payload, appIsDeprecated) => {
    // One-time values suffice, since the check asks for the platform and the version no more than
    // once.
    app.getPlatform.mockReturnValueOnce(platform);
    app.appVersion.mockResolvedValueOnce(version);
    expect(await getMobileForcedAppUpdateState(payload)).toEqual({ appIsDeprecated });
  });

  it("is absent in a browser and without a flag, and asks for no version", async () => {
    expect(await getMobileForcedAppUpdateState(undefined)).toBeUndefined();
    app.isNative.mockReturnValueOnce(false);
    expect(await getMobileForcedAppUpdateState(config)).toBeUndefined();
    expect(app.appVersion).not.toHaveBeenCalled();
  });
});

describe("the prompt", () => {
  it.each([
    [true, "ios", "STORE", [["https://apps.apple.com/app/id0000000000"]]],
    [
      true,
      "android",
      "STORE",
      [["https://play.google.com/store/apps/details?id=com.example.graindelzuvu"]],
    ],
    [false, "ios", "DISMISS", []],
  ])("answered %s on %s", async (answer, platform, result, opened) => {
    app.confirmNatively.mockResolvedValueOnce(answer);
    app.getPlatform.mockReturnValueOnce(platform);
    showAppDeprecated();
    // The presentation is tracked before showAppDeprecated returns, so this needs no waiting; the
    // resolution follows the answer.
    expect(metrics.trackMobileForcedAppUpdatePresentation.mock.calls).toEqual([["DEPRECATED"]]);
    await vi.waitFor(() =>
      expect(metrics.trackMobileForcedAppUpdateResolution.mock.calls).toEqual([[result]]),
    );
    // The store is opened in the same step that tracks the resolution, so the wait above covers it
    // too.
    expect(app.browserOpenUrl.mock.calls).toEqual(opened);
  });
});

/**
 * JSON leaves out undefined, so {"isLoading":false} alone means that there is no state.
 */
const State = () => <p>{JSON.stringify(useMobileForcedAppUpdate())}</p>;

it("is known to every screen, and follows the release flag", async () => {
  setLocalFlags({});
  render(
    <FlagClientContext value={openFlagClient(null)}>
      <MobileForcedAppUpdateContextProvider>
        <State />
      </MobileForcedAppUpdateContextProvider>
    </FlagClientContext>,
  );
  // The check is asynchronous even without a flag, so the first render shows it loading.
  expect(screen.getByText('{"isLoading":true}')).toBeDefined();
  await screen.findByText('{"isLoading":false}');

  // The default mocks give ios 2.0.0, which lies within "<=2.2.2", so the new flag makes the app
  // outdated.
  act(() => setLocalFlags({ "mobile-forced-app-update-config": config }));
  await screen.findByText('{"isLoading":false,"state":{"appIsDeprecated":true}}');
});
