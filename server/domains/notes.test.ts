/*
 * Runs the notes API against an opened farm, through real requests rather than calls to the
 * domain. The first test follows one note from creation through change to deletion under two
 * roles, and the second checks that a refusal names the wrong field.
 */
import { expect, it } from "vitest";
import { openFarm } from "../../test/farm.ts";
import { sendJson } from "../../test/requests.ts";

it("keeps a note with its place and photos, and gives each photo", async () => {
  const farm = await openFarm();
  await farm.signIn("contributor");
  const notes = await (await fetch("/v2.0/api/notes")).json();
  const [{ images }] = notes;
  // The photo's id is borrowed from a note that the farm already has, so there is a file to fetch.
  const image = { filepicker_id: images[0].filepicker_id, name: "rows.png", s3_id: "x", size: 5 };
  const photo = await fetch(`/v2.0/files/${image.filepicker_id}`);
  expect(photo.headers.get("Content-Type")).toBe("image/png");

  const [field] = farm.records().list("Field");
  const geometry = { type: "Point", coordinates: [-93.5, 42] };
  const sent = { date: "2026-05-07", field_id: field.id, geometry, images: [image], people: [] };
  const created = await (await sendJson("/api/notes", sent)).json();
  expect(created).toMatchObject(sent);
  const changed = await sendJson(`/api/notes/${created.id}`, { ...created, notes: "Wet" }, "PUT");
  expect(await changed.json()).toMatchObject({ ...sent, notes: "Wet" });
  const address = `/v2.0/api/notes/${created.id}`;
  // A contributor may write notes but not delete them; after the switch to a manager the same
  // request succeeds.
  expect((await fetch(address, { method: "DELETE" })).status).toBe(403);
  await farm.signIn("manager");
  expect(await (await fetch(address, { method: "DELETE" })).json()).toMatchObject({
    id: created.id,
  });
});

it.each([
  [{ date: "" }, "date"],
  [{ notes: " " }, "notes"],
  [{ field_id: 7 }, "field_id"],
  [{ geometry: { type: "Polygon", coordinates: [] } }, "geometry"],
])("refuses %o", async (wrong, field) => {
  const farm = await openFarm();
  await farm.signIn();
  // Each case spoils one value of a valid note. Blank text is refused because no place or photo
  // makes up for it.
  const note = { date: "2026-05-07", notes: "Wet", people: [], ...wrong };
  expect((await (await sendJson("/api/notes", note)).json()).fields).toHaveProperty(field);
});
