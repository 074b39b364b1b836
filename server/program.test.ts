/*
 * Starts the whole program once, on a free port and with a tiny built page in a temporary folder,
 * and sends it real HTTP requests. All tests share that server and folder, which are closed and
 * removed at the end. They cover how the page is served, compression, odd paths, which requests go
 * to the farm, and the names the server answers to.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { request } from "node:http";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { brotliDecompressSync } from "node:zlib";
import { afterAll, beforeAll, expect, test } from "vitest";
import { startProgram } from "./program.ts";
import { sampleEmail, samplePassword } from "./sample/people.ts";

const folder = mkdtempSync(join(tmpdir(), "program-"));
const script = `console.log("${"grain ".repeat(500)}")`;
let program: Awaited<ReturnType<typeof startProgram>>;

beforeAll(async () => {
  mkdirSync(join(folder, "dist/assets"), { recursive: true });
  writeFileSync(join(folder, "dist/index.html"), "<title>Farm</title>");
  writeFileSync(join(folder, "dist/assets/main-1a2b.js"), script);
  // Lies beside `dist`, not in it, where a path that climbs out of the page's folder would end.
  writeFileSync(join(folder, "secret.txt"), "secret");
  // Comes after the files are written, because `openPage` reads the folder once, at the start.
  program = await startProgram({ port: 0, page: join(folder, "dist") });
});

afterAll(() => {
  program.close();
  rmSync(folder, { recursive: true });
});

/** Sends the path as it is; `fetch` would tidy it up. */
const ask = (path: string, headers = {}, method = "GET") =>
  new Promise<{ status?: number; headers: Record<string, unknown>; body: Buffer }>(
    (resolve, reject) => {
      const { port } = new URL(program.origin);
      const sent = request({ host: "127.0.0.1", port, path, headers, method }, async (answer) => {
        const body = Buffer.concat(await answer.toArray());
        resolve({ status: answer.statusCode, headers: answer.headers, body });
      });
      sent.on("error", reject).end();
    },
  );

test("serves the page, and scripts compressed for a year", async () => {
  const page = await ask("/");
  expect(page.body.toString()).toBe("<title>Farm</title>");
  expect(page.headers).toMatchObject({
    "content-type": "text/html; charset=utf-8",
    "cache-control": "no-cache",
  });
  // The tag is a hash of the content, so sending it back for an unchanged file brings no body.
  expect((await ask("/", { "If-None-Match": page.headers.etag })).status).toBe(304);
  expect((await ask("/app/invite?token=x")).body.toString()).toBe("<title>Farm</title>");

  const asset = await ask("/assets/main-1a2b.js", { "Accept-Encoding": "gzip, br" });
  expect(asset.headers).toMatchObject({ "content-encoding": "br" });
  expect(asset.headers["cache-control"]).toContain("immutable");
  expect(brotliDecompressSync(asset.body).toString()).toBe(script);
});

// `new URL` folds "/../" and "/%2e%2e/" away, while "%2f" and "%5c" are only decoded afterwards;
// no result is a key in the map of files. "/%zz" cannot be decoded and is looked up as it stands.
// The address without a leading slash gets its 400 before any lookup.
test.each([
  ["/../secret.txt", 404],
  ["/%2e%2e/secret.txt", 404],
  ["/..%2fsecret.txt", 404],
  ["/assets/..%5c..%5csecret.txt", 404],
  ["/%zz", 404],
  ["/%00", 404],
  ["//evil.example/", 404],
  ["http://evil.example/secret.txt", 400],
  ["/assets/", 404],
])("finds nothing at %s", async (path, status) => {
  const answer = await ask(path);
  expect(answer.status).toBe(status);
  expect(answer.body.toString()).not.toContain("secret");
});

test("compresses the farm's answers for browsers that take it", async () => {
  const { headers } = await fetch(`${program.origin}/v2.0/users/login`, {
    body: JSON.stringify({ email: sampleEmail("admin"), password: samplePassword }),
    headers: { "Content-Type": "application/json", Origin: program.origin },
    method: "POST",
  });
  // Only the name and value go back to the server, without attributes such as the path.
  const Cookie = headers.getSetCookie().map((cookie) => cookie.split(";")[0]);
  // `readBody` leaves answers of up to 1,400 bytes uncompressed, so the test needs a list longer
  // than that.
  const plain = await ask("/v2.0/list/units", { Cookie });
  const packed = await ask("/v2.0/list/units", { "Accept-Encoding": "gzip, br", Cookie });
  expect(packed.headers).toMatchObject({ "content-encoding": "br" });
  expect(brotliDecompressSync(packed.body)).toEqual(plain.body);
});

test("passes the farm's requests on", async () => {
  // The 403 comes from the farm; the page would answer 404 to this path.
  expect((await ask("/v2.0/users/me")).status).toBe(403);
  expect((await ask("/", {}, "POST")).status).toBe(405);
  // Turned away before either handler, since `Request` throws on this method.
  expect((await ask("/", {}, "TRACE")).status).toBe(400);
});

// The pattern covers the whole Host, so a longer name that merely begins like this machine's
// fails. The port is not compared with the real one.
test.each([
  ["localhost", 200],
  ["LOCALHOST:3000", 200],
  ["127.0.0.1:3000", 200],
  ["[::1]:3000", 200],
  ["farm.example:3000", 403],
  ["localhost.farm.example", 403],
  ["127.0.0.1.farm.example:3000", 403],
])("answers under the names of this machine alone: %s", async (Host, status) => {
  // One path for the page and one for the farm: the name is checked before the two part.
  for (const path of ["/", "/v2.0/list/units"])
    expect((await ask(path, { Host })).status).toBe(status);
});
