/*
 * Runs the real report module and its Sentry client against a stubbed `fetch` or console, with
 * only the settings and the wait for the first screen replaced. Each test sets `build.sentryDsn`
 * first and imports the module afterwards, since `isReportingOn` is worked out once, as the module
 * loads. The second test leaves the DSN empty, which sends reports to the console.
 */
import { beforeEach, expect, it, vi } from "vitest";

const build = vi.hoisted(() => ({ sentryDsn: "" }));
vi.mock("@/lib/settings", () => ({ settings: build }));
vi.mock("@/lib/afterFirstScreen", () => ({ afterFirstScreen: async () => {} }));

beforeEach(() => {
  // Fresh modules give each test a new start promise and a newly read DSN.
  vi.resetModules();
});

it("sends what was reported before the start, without secrets", async () => {
  build.sentryDsn = "https://key@errors.example.com/1";
  const fetch = vi.spyOn(window, "fetch").mockResolvedValue(new Response());
  const report = await import("./index");
  // The page address now holds a one-time token, which must not show in the sent bodies.
  window.location.hash = "#password/reset/one-time";

  report.addBreadcrumb({ category: "graphql.query", message: "m", data: { password: "hunter2" } });
  report.captureMessage("Bad request to /v2.0/api/bins", {
    extra: { payload: { data: "password=hunter2&name=Bin" }, status: "500 error" },
  });
  expect(fetch).not.toHaveBeenCalled();

  report.startErrorReports();
  // The service's client is a large script of its own.
  await vi.waitFor(() => expect(fetch).toHaveBeenCalled(), { timeout: 10_000 });
  const sent = fetch.mock.calls.map(([, init]) => String(init?.body)).join();
  expect(sent).toContain("Bad request to /v2.0/api/bins");
  expect(sent).toContain("password=***&name=Bin");
  // The mocked settings hold neither value, so these are the fallbacks: the host name and "dev".
  expect(sent).toContain('"environment":"localhost","release":"dev"');
  expect(sent).not.toMatch(/hunter2|one-time/);
});

it("writes to the console without a service, with the error's own facts", async () => {
  build.sentryDsn = "";
  const log = vi.spyOn(console, "error").mockImplementation(() => {});
  const report = await import("./index");
  const error = Object.assign(new Error("refused"), {
    getContext: () => ({ extra: { farm: 3, token: "abc" } }),
  });
  report.captureException(error, { extra: { logger: "storage" } });
  expect(log).toHaveBeenCalledWith(error, { farm: 3, token: "***", logger: "storage" });
});
