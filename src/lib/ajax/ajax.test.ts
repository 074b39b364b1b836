/*
 * Runs `ajax` against a stubbed `fetch` and looks at both directions: the address, headers and
 * body that go out, and how the promise settles for different answers. Reports of errors are
 * mocked so that they can be counted.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { captureMessage } from "@/lib/errors/report";
import { ajax, mergeHeaders } from ".";

vi.mock("@/lib/errors/report", () => ({ captureMessage: vi.fn() }));

const fetchStub = vi.fn<typeof fetch>();
/**
 * Flattens the two arguments of the last `fetch` into one object, so that one match covers address
 * and options.
 */
const lastRequest = () => {
  const [address, init] = fetchStub.mock.lastCall!;
  return { address, ...init };
};

beforeEach(() => {
  vi.stubGlobal("fetch", fetchStub);
  // A function makes a new `Response` for each call, because a body can be read only once.
  fetchStub.mockImplementation(async () => Response.json({ ok: true }));
});
afterEach(() => {
  vi.clearAllMocks();
  vi.unstubAllGlobals();
});

it("reads below the API version, past every cache", async () => {
  expect(await ajax("/api/tractors")).toEqual({ ok: true });
  expect(lastRequest()).toMatchObject({
    address: expect.stringMatching(/^\/v2\.0\/api\/tractors\?_=\d+$/),
    headers: { "X-Client-Name": "Web" },
  });

  // An address that has a query already is continued with "&". The digits after `_` vary, hence
  // the pattern.
  await ajax({ url: "/list?all=1", data: { name: "a b" }, noVersion: true });
  expect(lastRequest().address).toMatch(/^\/list\?all=1&name=a\+b&_=\d+$/);
  expect(mergeHeaders({ "X-Client-Name": "Mine", Accept: "text" })).toEqual({
    Accept: "text",
    "X-Client-Name": "Web",
  });
});

// Null is written as an empty value, a string goes out untouched, and the method "post" is sent in
// capitals.
it.each([
  [{ data: { name: "a b", strict: true, note: null } }, "name=a+b&strict=true&note=", /urlencoded/],
  [{ data: { name: "a b" }, contentType: "application/json" }, '{"name":"a b"}', /json/],
  [{ data: "as it is" }, "as it is", /urlencoded/],
])("writes %o", async (settings, body, type) => {
  await ajax({ url: "/import", type: "post", ...settings });
  const headers = { "Content-Type": expect.stringMatching(type) };
  expect(lastRequest()).toMatchObject({ address: "/v2.0/import", method: "POST", body, headers });
});

// The second number is how many reports are expected: a 500 is reported, a 404 is only passed to
// the caller.
it.each([
  [500, 1],
  [404, 0],
])("rejects an answer with status %i, and reports %i", async (status, reports) => {
  fetchStub.mockResolvedValue(new Response("no", { status, statusText: "Bad" }));
  await expect(ajax("/bins?name=A")).rejects.toMatchObject({ status, responseText: "no" });
  expect(captureMessage).toHaveBeenCalledTimes(reports);
  if (!reports) return;
  expect(captureMessage).toHaveBeenCalledWith("Bad request to /v2.0/bins", {
    extra: { payload: expect.anything(), status: "500 Bad", response: "no" },
  });
});

// Status 0 means that no answer came; broken JSON keeps the 200 that it arrived with, yet rejects
// too.
it.each([
  ["a dead network", () => Promise.reject(new TypeError("Failed to fetch")), 0],
  [
    "broken JSON",
    async () => new Response("{", { headers: { "Content-Type": "application/json" } }),
    200,
  ],
])("rejects after %s", async (_, answer, status) => {
  fetchStub.mockImplementation(answer);
  await expect(ajax("/bins")).rejects.toMatchObject({ status });
});

it.each([
  ["no content", new Response(null, { status: 204 })],
  ["an empty page", new Response("", { headers: { "Content-Type": "text/html" } })],
])("takes %s as nothing", async (_, answer) => {
  fetchStub.mockResolvedValue(answer);
  expect(await ajax({ url: "/api/bins/1", type: "DELETE" })).toBeUndefined();
});
