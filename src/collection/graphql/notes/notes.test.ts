/*
 * Checks which notes the schema lets through, and how saving and deleting them show in the cached
 * list. The later tests each open a signed-in farm, change notes through the hook's functions and
 * read the list again to compare it with what was there before. The farm can hold, fail or refuse
 * a request, which lets the tests look at the list before an answer and after a rejection.
 */
import { openSignedInFarm } from "@test/openSignedInFarm";
import { renderHook } from "@testing-library/react";
import type { Point } from "geojson";
import { expect, it, vi } from "vitest";
import { ValidationError } from "yup";
import { marketingClient } from "@/collection/graphql/clients";
import { EventChannel } from "@/lib/channel";
import { getAllNotes, getNoteById, type NoteDraft, NoteSchema, useNoteMutations } from ".";

/**
 * The hook holds no state and returns one constant pair, so a single render outside the tests
 * serves them all.
 */
const [save, destroy] = renderHook(useNoteMutations).result.current;

const readNotes = async () => (await marketingClient.query({ query: getAllNotes })).data!.notes;
const findNote = async (id: number) => (await readNotes()).find((note) => note.id === id);

/**
 * Valid as it stands; each case of the table changes only what it is about.
 */
const seen: NoteDraft = {
  date: "2026-05-07",
  enterpriseId: 1,
  fieldId: null,
  images: [],
  notes: "Wet",
  people: [],
};
const noContent = "Please add note text unless a location is set or an image is attached.";
const image = { filepickerId: "abc", s3Id: "abc" };
const geometry: Point = { type: "Point", coordinates: [-93.5, 42] };

// Pairs a change with the messages expected by path, and {} means that the note passes. A blank
// text with an empty date gives two entries, as validation doesn't stop at the first.
it.each<[change: object, wrong: Record<string, string>]>([
  [{}, {}],
  [{ fieldId: undefined }, {}],
  [{ notes: null, geometry }, {}],
  [{ notes: "", images: [image] }, {}],
  [{ notes: null, geometry: null, images: null }, { notes: noContent }],
  [
    { notes: " ", date: "" },
    { notes: noContent, date: "Date is a required field" },
  ],
  [{ fieldId: 0 }, { fieldId: "Field is invalid" }],
  [{ fieldId: 2.5 }, { fieldId: "Field is invalid" }],
  [{ people: undefined }, { people: "People is a required field" }],
  [{ geometry: { ...geometry, type: "Polygon" } }, { "geometry.type": expect.any(String) }],
  [{ images: [{ s3Id: "abc" }] }, { "images[0].filepickerId": expect.any(String) }],
])("judges a note with %o", async (change, wrong) => {
  // The same options as in a save. Strict validation fills in no defaults, which is why undefined
  // people are refused although the schema has an empty list for them.
  const failure = await NoteSchema.validate(
    { ...seen, ...change },
    { abortEarly: false, strict: true },
  ).catch((error: unknown) => error);
  // A note that passes resolves to its own value, which is no ValidationError, and so counts as no
  // failures.
  const failures = ValidationError.isError(failure) ? failure.inner : [];
  expect(Object.fromEntries(failures.map(({ path, message }) => [path, message]))).toEqual(wrong);
});

it("adds a note at the end of the list, changes it there and takes it away", async () => {
  const farm = await openSignedInFarm();
  const before = await readNotes();
  const { data } = await save({ ...seen, geometry, notes: null });
  const note = data!.note!;
  expect(await readNotes()).toEqual([...before, note]);
  expect(note).toMatchObject({ ...seen, enterpriseId: expect.any(Number), geometry, notes: null });

  // The answer is held back until the new text has been seen in the list, which proves that a
  // change shows before the server confirms it.
  const answer = farm.hold(`PUT /v2.0/api/notes/${note.id}`);
  const change = save({ ...note, notes: "Dry" });
  await expect.poll(() => findNote(note.id)).toMatchObject({ notes: "Dry" });
  answer();
  await change;
  expect(farm.records().get("Note", note.id)).toMatchObject({ geometry, notes: "Dry" });

  const { data: page } = await marketingClient.query({
    query: getNoteById,
    variables: { id: note.id },
  });
  expect(page?.note).toMatchObject({ id: note.id, notes: "Dry" });
  await destroy({ variables: { id: note.id } });
  expect(await readNotes()).toEqual(before);
  // The page's query above must have been answered from the cache, and the deletion must not have
  // made it ask again.
  expect(farm.requests.map(({ operation }) => operation)).not.toContain(
    `GET /v2.0/api/notes/${note.id}`,
  );
});

it("leaves everything as it was after a refusal", async () => {
  const farm = await openSignedInFarm();
  const before = await readNotes();
  // Needs a farm that starts with at least one note.
  const [{ id }] = before;
  for (const request of ["POST /v2.0/api/notes", `PUT /v2.0/api/notes/${id}`]) farm.fail(request);
  farm.fail(`DELETE /v2.0/api/notes/${id}`);
  await expect(save(seen)).rejects.toThrow();
  await expect(save({ ...before[0], notes: "Other" })).rejects.toThrow();
  await expect(destroy({ variables: { id } })).rejects.toThrow();
  // Only a new note goes to the bare path: with id 7, PUT and DELETE go to /v2.0/api/notes/7.
  for (const method of ["POST", "PUT", "DELETE"]) {
    farm.refuse(`${method} /v2.0/api/notes${method === "POST" ? "" : `/${id}`}`);
  }
  await expect(save(seen)).rejects.toThrow("declined");
  await expect(save({ ...before[0], notes: "Other" })).rejects.toThrow("declined");
  await expect(destroy({ variables: { id } })).rejects.toThrow("declined");
  // The changed text and the deleted note must both be back after the rejections.
  expect(await readNotes()).toEqual(before);
  // This message is the schema's own: without text, place or image the note is rejected before a
  // request is made.
  await expect(save({ ...seen, notes: "" })).rejects.toThrow(noContent);
});

it("takes the notice of a failed try back once another one has succeeded", async () => {
  const farm = await openSignedInFarm();
  const settled = vi.fn();
  EventChannel.getChannel("toast").on("settled", settled);
  const mend = farm.fail("POST /v2.0/api/notes");
  await expect(save(seen)).rejects.toThrow();
  // The next failure takes the place of the last, of which the test before may have left one.
  settled.mockClear();
  // From here on the POST succeeds, and that success must take back the notice under the message
  // it was shown with.
  mend();
  await save({ ...seen, notes: "Wet again" });
  expect(settled).toHaveBeenCalledExactlyOnceWith({ message: "An error occurred" });
});
