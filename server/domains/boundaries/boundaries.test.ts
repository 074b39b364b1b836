/*
 * Exports the farm's field boundaries and imports files over HTTP, as somebody signed in. What
 * became of an import is read from the user's alerts and not from the response, so importFile
 * waits for a new alert before the tests go on.
 */
import { beforeEach, describe, expect, it } from "vitest";
import { type Farm, openFarm } from "../../../test/farm.ts";
import type { FieldRecord } from "../fields/fieldRules.ts";

let farm: Farm;
// A new farm for each test, as the first one removes fields.
beforeEach(async () => {
  farm = await openFarm();
  await farm.signIn();
});

const download = async () => {
  const response = await fetch("/v2.0/export/field_boundaries");
  return new Uint8Array(await response.arrayBuffer());
};

/**
 * Takes two requests: the first stores the file, the second imports it by its handle. The last
 * response is given back unchecked, so that a refusal can be tested too.
 */
const upload = async (name: string, content: Uint8Array | string) => {
  const stored = await fetch(`/v2.0/files?name=${name}`, {
    method: "POST",
    body: content as Uint8Array<ArrayBuffer>,
  });
  const { handle } = await stored.json();
  const body = new URLSearchParams({ filepicker: handle, name, strict: "true" });
  return fetch("/v2.0/import/fields", { method: "POST", body });
};

const listAlerts = () =>
  farm
    .records()
    .list("UserNotification", { user: farm.visit().person.id })
    .map(({ body, title }) => `${title}: ${body}`);

/** Imports the file, and gives the alert that tells the outcome. */
const importFile = async (name: string, content: Uint8Array | string) => {
  // Counted before the upload, as the alert may be there by the time the response is.
  const before = listAlerts();
  expect((await upload(name, content)).status).toBe(200);
  await expect.poll(() => listAlerts().length, { timeout: 15_000 }).toBe(before.length + 1);
  return listAlerts().at(-1);
};

describe("the farm's boundaries", () => {
  it("come back from another program as they have left, holes and parts included", async () => {
    const archive = await download();
    // Sorting by name lets the fields be compared pair by pair, even if the import stores them in
    // another order.
    const list = () =>
      farm
        .records()
        .list<FieldRecord>("Field")
        .filter(({ geometry }) => geometry && geometry.type !== "Point")
        .sort((a, b) => String(a.name).localeCompare(String(b.name)));
    const before = list();
    expect(await importFile("again.zip", archive)).toBe(
      `Your field boundary import is complete: 0 new fields from again.zip. ${before.length} boundaries were left out, as you have that land already.`,
    );

    // With the land gone, the same archive must now bring all of it back.
    for (const { id } of before) farm.visit().remove("Field", id);
    expect(await importFile("again.zip", archive)).toBe(
      `Your field boundary import is complete: ${before.length} new fields from again.zip.`,
    );
    // Ids are left out of the comparison, and shapes are compared by their number of parts or
    // rings, not point by point.
    const describeField = ({ acreage, geometry, name }: FieldRecord) => ({
      acreage,
      name,
      parts: Object(geometry).coordinates.length,
    });
    expect(list().map(describeField)).toEqual(before.map(describeField));
  });

  it("are told to be broken by an alert", async () => {
    // The upload itself still has to answer 200, as importFile demands.
    expect(await importFile("photo.png", "\x89PNG")).toBe(
      "Your field boundary import failed: photo.png is neither a zip file nor a KML file.",
    );
  });

  it("are for those who may see and change them", async () => {
    await farm.signIn("contributor");
    expect((await fetch("/v2.0/export/field_boundaries")).status).toBe(403);
    expect((await upload("fields.zip", "PK")).status).toBe(403);
  });
});
