/*
 * Runs the note editor against a simulated farm whose records and requests the tests can read, and
 * whose answers they can lose, fail or hold. A new farm is opened and signed in before each test,
 * and navigation is spied on, so leaving the editor shows as a call with the list's address. The
 * tests render NoteContainer, act on it as a user would, and then compare the screen, the stored
 * notes or the requests sent.
 */
import { type Farm, openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { screen, waitFor, within } from "@testing-library/react";
import { beforeEach, describe, expect, it, vi } from "vitest";
import { EventChannel } from "@/lib/channel";
import { History } from "@/lib/history";
import type { NoteValues } from "../../../../server/domains/notes.ts";
import { NoteContainer } from "./NoteContainer";

let farm: Farm;

beforeEach(async () => {
  farm = await openFarm();
  await farm.signIn();
  // The reset drops calls recorded by an earlier test. Without it isListOpen, which looks at the
  // last call, could pass before the editor has navigated.
  vi.spyOn(History, "navigate").mockReset();
});

const noContent = "Please add note text unless a location is set or an image is attached.";
const text = () => screen.findByPlaceholderText("Write note here...");
/**
 * Waits for the button and returns it without clicking. The cast lets callers read disabled.
 */
const press = async (name: string) =>
  (await screen.findByRole("button", { name })) as HTMLButtonElement;
/**
 * Reads the farm's own records rather than the screen, so it shows what was really stored.
 */
const notes = () => farm.records().list<NoteValues>("Note");
const isListOpen = () =>
  waitFor(() => expect(vi.mocked(History.navigate).mock.lastCall?.[0]).toBe("scouting"));
/** The label of each control is a picture. */
const openDate = () => waitFor(() => document.querySelector("#date") ?? Promise.reject());

it("starts with the given field and who writes, and says what is missing", async () => {
  // The field is looked up by name because its id is the farm's to give.
  const [field] = farm.records().list("Field", { name: "Home Quarter" });
  const { user } = renderScreen(<NoteContainer fieldId={field.id} />);
  expect(await screen.findByText("Home Quarter")).toBeDefined();
  expect(await screen.findByText("Ruth Halvorsen")).toBeDefined();
  // The crop row is drawn only for a draft with a field, so its placeholder shows that the given
  // field has reached the draft.
  expect(screen.getByText("Choose crop․")).toBeDefined();
  expect(await openDate()).toHaveProperty("value", "");

  // Saving with neither text nor date has to mark both, put the focus in the text and send
  // nothing.
  await user.click(await press("Save"));
  expect(await screen.findByText(noContent)).toBeDefined();
  expect(document.activeElement).toBe(await text());
  expect(screen.getByText("Date is a required field")).toBeDefined();
  expect(farm.requests.map(({ operation }) => operation)).not.toContain("POST /v2.0/api/notes");

  // Typing clears the complaint about the text alone; the one about the date stays until a date is
  // given.
  await user.type(await text(), "Hail");
  expect(screen.queryByText(noContent)).toBeNull();
  expect(screen.getByText("Date is a required field")).toBeDefined();
});

it("stores a new note once, whose answers were lost, with what was typed since", async () => {
  // Counted first, since the farm may already hold notes; what matters is that the number grows by
  // exactly one.
  const before = notes().length;
  const { user } = renderScreen(<NoteContainer />);
  await user.type(await text(), "Hail");
  await user.type(await openDate(), "2026-06-12");
  // Saves while the answer to one operation gets lost. The double click checks that a second press
  // stores no second note. Save being enabled again marks the end of the attempt, which may
  // outlast the one second that waitFor grants by default, and only then is the connection
  // restored.
  const saveInVain = async (operation: string) => {
    const reconnect = farm.loseAnswer(operation);
    await user.dblClick(await press("Save"));
    const canSave = async () => expect((await press("Save")).disabled).toBe(false);
    await waitFor(canSave, { timeout: 5000 });
    reconnect();
  };
  // The farm has stored the note although the editor never heard so: the text is still in the form
  // and there is one record more.
  await saveInVain("POST /v2.0/api/notes");
  expect(await text()).toHaveProperty("value", "Hail");
  expect(notes()).toHaveLength(before + 1);

  await user.type(await text(), " and");
  // The next attempt has to be a PUT to the note that was already made, not another POST. That
  // note is taken to be the last in the list.
  await saveInVain(`PUT /v2.0/api/notes/${notes().at(-1)?.id}`);
  await user.type(await text(), " wind");
  await user.click(await press("Save"));
  await isListOpen();
  expect(notes()).toHaveLength(before + 1);
  // The text typed in three steps arrives whole in the single record.
  expect(notes().at(-1)).toMatchObject({ date: "2026-06-12", notes: "Hail and wind" });
});

describe("a note that the list of this year doesn't show", () => {
  const notices: string[] = [];
  const listen = ({ message }: { message: string }) => notices.push(message);
  beforeEach(() => {
    // Emptied in place, because listen keeps pushing to this same array.
    notices.length = 0;
    // Vitest runs a function returned from beforeEach as clean-up after the test.
    return EventChannel.getChannel("toast").on("warn", listen);
  });

  it("is told to be in the year of its day", async () => {
    const { user } = renderScreen(<NoteContainer />);
    await user.type(await text(), "Hail");
    await user.type(await openDate(), "2001-06-12");
    await user.click(await press("Save"));
    await isListOpen();
    // Comparing the whole array also proves that no second notice was given.
    await waitFor(() => expect(notices).toEqual(["You find this note under 2001."]));
  });

  it("is told to be in the year of its crop", async () => {
    const year = new Date().getFullYear() - 1;
    const [crop] = farm.records().list<{ field: number }>("Crop", { cropYear: year });
    const [note] = notes();
    // Gives the note a crop of last year and leaves its date alone, so the year in the notice has
    // to come from the crop.
    farm.visit().change("Note", note.id, { cropId: crop.id, fieldId: crop.field });
    const { user } = renderScreen(<NoteContainer noteId={note.id} />);
    await user.type(await text(), " again");
    await user.click(await press("Save"));
    await isListOpen();
    await waitFor(() => expect(notices).toEqual([`You find this note under ${year}.`]));
  });
});

it("changes a note, and keeps the form when the farm refuses", async () => {
  // A note with a geometry is needed, as the test removes its location.
  const [note] = notes().filter(({ geometry }) => geometry);
  const { user } = renderScreen(<NoteContainer noteId={note.id} />);
  await user.clear(await text());
  await user.click(await press("Remove location"));
  await user.type(await text(), "Dry again");
  // The PUT fails until mend is called. The first save must therefore leave the typed text in the
  // form, and the second must store it.
  const mend = farm.fail(`PUT /v2.0/api/notes/${note.id}`);
  await user.click(await press("Save"));
  await waitFor(async () => expect((await press("Save")).disabled).toBe(false));
  expect(await text()).toHaveProperty("value", "Dry again");

  mend();
  await user.click(await press("Save"));
  await isListOpen();
  const { date, images, people } = note;
  // Date, images and people were not touched and must survive the save; the removed location is
  // stored as null.
  expect(farm.records().get("Note", note.id)).toMatchObject({
    date,
    geometry: null,
    images,
    notes: "Dry again",
    people,
  });
});

it("leaves who has gone elsewhere alone when the note is stored at last", async () => {
  const [note] = notes();
  const { user } = renderScreen(<NoteContainer noteId={note.id} />);
  await user.type(await text(), " Still so.");
  // Holds the answer back until answer is called, which leaves time to change the address while
  // the save is under way.
  const answer = farm.hold(`PUT /v2.0/api/notes/${note.id}`);
  await user.click(await press("Save"));
  const elsewhere = vi.spyOn(History, "fragment", "get").mockReturnValue("fields");
  answer();
  // Waiting for Save to be enabled lets the answer be handled first. Checked earlier, the missing
  // navigation would prove nothing.
  await waitFor(async () => expect((await press("Save")).disabled).toBe(false));
  expect(History.navigate).not.toHaveBeenCalled();
  elsewhere.mockRestore();
});

it("deletes a note on request, and asks for it no more", async () => {
  const [{ id }] = notes();
  const { user } = renderScreen(<NoteContainer noteId={id} />);
  await user.click(await press("Delete note"));
  const question = within(await screen.findByRole("dialog", { name: "Are you sure?" }));
  await user.click(question.getByRole("button", { name: "DELETE" }));
  await isListOpen();
  expect(farm.records().get("Note", id)).toBeUndefined();
  const asked = farm.requests.filter(({ operation }) => operation === `GET /v2.0/api/notes/${id}`);
  // The one request is the reading that opened the editor; a second would mean that the deleted
  // note was asked for again.
  expect(asked).toHaveLength(1);
});

it("leads to the list when there is no such note", async () => {
  renderScreen(<NoteContainer noteId={1} />);
  await isListOpen();
});
