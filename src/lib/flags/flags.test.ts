/*
 * Tests the flag client from `openFlagClient` down, with the LaunchDarkly SDK, the settings and
 * the error report replaced by mocks. `serviceWith` must run before a client is opened, since it
 * decides what `initialize` returns. `openFlags` then loads fresh modules, because the open client
 * is kept in a module variable and would pass from one test to the next. An id in
 * `build.flagClientId` selects the service, an empty one the local file.
 */
import { beforeEach, expect, it, vi } from "vitest";

const build = vi.hoisted(() => ({ flagClientId: "" }));
const report = vi.hoisted(() => ({ captureException: vi.fn() }));
const service = vi.hoisted(() => ({ initialize: vi.fn() }));
vi.mock("@/lib/settings", () => ({ settings: build }));
vi.mock("@/lib/errors/report", () => report);
vi.mock("launchdarkly-js-client-sdk", () => service);

/** The flag service's client, started with these values, or failing. */
const serviceWith = (flags: object, start: () => Promise<void> = async () => {}) => {
  const listeners: (() => void)[] = [];
  const client = {
    waitForInitialization: start,
    allFlags: () => flags,
    on: (_: string, listener: () => void) => listeners.push(listener),
    identify: vi.fn(async () => ({})),
    close: vi.fn(async () => {}),
  };
  service.initialize.mockReturnValue(client);
  const change = (changes: object) => {
    // `allFlags` reads this variable when called, so it must be replaced before the listeners run,
    // or they would publish the former values.
    flags = { ...flags, ...changes };
    for (const listener of listeners) listener();
  };
  return { client, change };
};

const openFlags = async () => {
  vi.resetModules();
  return import("./index");
};

beforeEach(() => {
  build.flagClientId = "client-id";
  report.captureException.mockClear();
  service.initialize.mockClear();
});

const ruth = { key: "7", name: "Ruth", email: "ruth@example.com" };

it("starts the service once a person, and follows its values", async () => {
  const { client, change } = serviceWith({ "manual-import": true });
  const { openFlagClient } = await openFlags();
  const flags = openFlagClient(ruth);
  // A copy with the same key and equal fields gets the same client, and no `identify` call.
  expect(openFlagClient({ ...ruth })).toBe(flags);
  // The service is loaded by a dynamic import, so the status can't have changed yet.
  expect(flags.getStatus()).toBe("pending");
  await vi.waitFor(() => expect(flags.getStatus()).toBe("ready"));
  expect(service.initialize.mock.calls).toEqual([
    ["client-id", { kind: "user", ...ruth }, expect.anything()],
  ]);

  const onChange = vi.fn();
  flags.onChange(onChange);
  change({ debug: { enabled: true } });
  expect(onChange).toHaveBeenCalledOnce();
  expect(flags.getFlags()).toEqual({ "manual-import": true, debug: { enabled: true } });

  const renamed = { ...ruth, name: "Ruth Lind" };
  // The key is still "7", so the client stays and only `identify` hears of the new name.
  expect(openFlagClient(renamed)).toBe(flags);
  await vi.waitFor(() =>
    expect(client.identify.mock.calls).toEqual([[{ kind: "user", ...renamed }]]),
  );
  expect(client.close).not.toHaveBeenCalled();

  // A visitor has no key, and undefined differs from "7", so Ruth's client is closed and another
  // takes its place.
  openFlagClient(null);
  await vi.waitFor(() => expect(client.close).toHaveBeenCalledOnce());
});

it("goes on without flags when the service doesn't start, and reports it once", async () => {
  serviceWith({ "manual-import": true }, () =>
    Promise.reject(Object.assign(new Error("no network"), { code: 503 })),
  );
  const { openFlagClient } = await openFlags();
  const flags = openFlagClient(null);
  await vi.waitFor(() => expect(flags.getStatus()).toBe("disabled"));
  // The start fails before `publish` is called, so the flags are still the empty record that the
  // client began with.
  expect(flags.getFlags()).toEqual({});
  expect(report.captureException.mock.calls).toEqual([
    [
      new Error("LaunchDarkly error: no network (code: 503)"),
      { extra: { logger: "LaunchDarklyFlagLoader", phase: "initialization" } },
    ],
  ]);
});

// A list or broken JSON gives no flags, yet the status becomes "ready": `readFile` falls back to
// an empty record and doesn't reject.
it.each([
  ["a record", '{"debug":{"enabled":true}}', { debug: { enabled: true } }],
  ["a list", "[1]", {}],
  ["no JSON", "<!doctype html>", {}],
])("without the service reads the local file: %s", async (_, body, expected) => {
  build.flagClientId = "";
  vi.spyOn(console, "warn").mockImplementation(() => {});
  vi.spyOn(window, "fetch").mockResolvedValue(new Response(body));
  const { openFlagClient } = await openFlags();
  const flags = openFlagClient(null);
  await vi.waitFor(() => expect(flags.getStatus()).toBe("ready"));
  expect(flags.getFlags()).toEqual(expected);
  expect(service.initialize).not.toHaveBeenCalled();
});
