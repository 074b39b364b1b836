/*
 * Checks that a failing launch step in the phone app leaves the others running, and that outside
 * it no step is taken.
 */
import { expect, it, vi } from "vitest";
import { mobileAppConfigureOnLaunch } from "./mobileAppConfigureOnLaunch";

/**
 * Hoisted, because the mock below is set up before ordinary constants exist.
 */
const app = vi.hoisted(() => ({
  isFullWeb: vi.fn(async () => true),
  oneSignalConfigure: vi.fn(),
  hideSplashScreen: vi.fn(async () => {}),
  onAppUrlOpen: vi.fn(async (listener: (url: string) => void) => {
    // Both addresses arrive as soon as the listener is registered. The second can't be read as a
    // URL and must be dropped without a call.
    listener("graindel://app/activity?id=4");
    listener("no address");
  }),
}));
vi.mock("@/mobile", () => app);

it("hears links and hides the splash screen, also when push notifications fail", async () => {
  vi.spyOn(console, "warn").mockImplementation(() => {});
  app.oneSignalConfigure.mockImplementationOnce(() => {
    throw new Error("no push service");
  });
  const openLink = vi.fn();
  await mobileAppConfigureOnLaunch(openLink);
  expect(app.hideSplashScreen).toHaveBeenCalledOnce();
  expect(openLink.mock.calls).toEqual([[new URL("graindel://app/activity?id=4")]]);
});

it("does nothing in a browser and in older apps", async () => {
  // Forgets the calls of the first test, which would otherwise count against this one.
  vi.clearAllMocks();
  app.isFullWeb.mockResolvedValueOnce(false);
  await mobileAppConfigureOnLaunch(() => {});
  expect(app.oneSignalConfigure).not.toHaveBeenCalled();
  expect(app.onAppUrlOpen).not.toHaveBeenCalled();
});
