/*
 * Calls `startMonitoring` with a mocked Datadog library, first without and then with a client
 * token, and takes the callbacks out of the options that `init` received to try them directly.
 */
import type { RumEvent, RumInitConfiguration } from "@datadog/browser-rum";
import { expect, it, vi } from "vitest";

const build = vi.hoisted(() => ({
  monitoringApplicationId: "application",
  monitoringClientToken: "",
  tracedDomain: "example.com",
}));
const datadog = vi.hoisted(() => ({ init: vi.fn<(options: RumInitConfiguration) => void>() }));
vi.mock("@/lib/settings", () => ({ settings: build }));
vi.mock("@/lib/afterFirstScreen", () => ({ afterFirstScreen: async () => {} }));
vi.mock("@datadog/browser-rum", () => ({ datadogRum: datadog }));

it("starts with both keys only, and sends no one-time secret", async () => {
  const { startMonitoring } = await import("./index");
  await startMonitoring();
  expect(datadog.init).not.toHaveBeenCalled();

  // No new import is needed: `startMonitoring` reads the settings on each call, and `build` is
  // that same object.
  build.monitoringClientToken = "token";
  await startMonitoring();
  const [{ allowedTracingUrls, beforeSend, ...options }] = datadog.init.mock.lastCall!;
  expect(options).toMatchObject({ service: "rozu-vov-ovo", sessionSampleRate: 100 });

  const event = {
    type: "resource",
    view: { url: "https://farm.test/#password/reset/secret", referrer: "" },
    resource: { url: "/v2.0/users/password/reset/secret" },
  } as unknown as RumEvent;
  // The return value doesn't matter here, because the callback changes the event itself.
  beforeSend?.(event, {} as never);
  expect(JSON.stringify(event)).not.toContain("secret");

  const isTraced = allowedTracingUrls?.[0] as (url: string) => boolean;
  // A subdomain passes; the second fails for its protocol, the third because it merely ends in the
  // same letters.
  const addresses = ["https://api.example.com/x", "http://example.com/", "https://badexample.com/"];
  expect(addresses.map(isTraced)).toEqual([true, false, false]);
});
