/*
 * Drives Crud through a small editor for bins, with fetch replaced by a stub. A test queues the
 * statuses the server is to answer with, opens an editor, and then checks the model, the
 * collection and the notices. These queues and the collection are shared by the tests, so they are
 * emptied or built anew around each one.
 */
import { screen, waitFor } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { EventChannel } from "@/lib/channel";
import { Collection, Model, rules } from "@/model/base";
import { Crud } from ".";

class Bin extends Model {
  override urlRoot = "/api/bins";
  /**
   * Attributes without a rule here, such as rented, make Crud warn on the console; beforeEach
   * silences that.
   */
  override validation = { name: [rules.required], capacity: [rules.pattern("digits")] };
}
class Bins extends Collection<Bin> {
  override name = "bins";
  override url = "/api/bins";
}
class BinEditor extends Crud {
  override render() {
    this.el.innerHTML = `
      <div class="control-group"><input name="name" title="Name"><i class="js-help-inline"></i></div>
      <input name="capacity" type="number" title="Capacity">
      <input name="rented" type="radio" value="true" title="Rented">
      <input title="Nameless">`;
    document.body.append(this.el);
    return this;
  }
}

const answers: number[] = [];
/**
 * Takes the queued statuses in order, and 200 once none are left. The body has the same name each
 * time, so a record called "From the server" shows that an answer was read into it.
 */
const fetchStub = vi.fn(async (_address: string, _request: RequestInit) =>
  Response.json({ name: "From the server" }, { status: answers.shift() ?? 200 }),
);
const notices: string[] = [];
let bins: Bins;

/**
 * A record with an id goes into the collection first, as a stored one would; a new one is left for
 * save() to add. The finish handler removes the editor as an opener does, and that removal can set
 * off Crud's restoring of the record.
 */
const open = (attributes?: object) => {
  const bin = new Bin(attributes);
  if (!bin.isNew()) bins.add(bin);
  const editor = new BinEditor({ model: bin, collection: bins }).render();
  const finish = vi.fn(() => {
    editor.remove();
    editor.el.remove();
  });
  editor.on("finish", finish);
  return { bin, editor, finish };
};

beforeEach(() => {
  // The comparator makes save() and the restoring sort the collection again, which the test of the
  // order relies on.
  bins = new Bins([], { model: Bin, comparator: "name" });
  vi.stubGlobal("fetch", fetchStub);
  vi.spyOn(console, "warn").mockReturnValue(undefined);
  Element.prototype.scrollIntoView = vi.fn();
  EventChannel.getChannel("toast").on("warn", ({ message }) => notices.push(message));
});

afterEach(() => {
  EventChannel.getChannel("toast").clear();
  fetchStub.mockClear();
  answers.length = 0;
  notices.length = 0;
  vi.unstubAllGlobals();
});

it("keeps what is typed in a draft until it is saved", async () => {
  const { bin, editor, finish } = open();
  await userEvent.type(screen.getByTitle("Capacity"), "120");
  await userEvent.click(screen.getByTitle("Rented"));
  await userEvent.type(screen.getByTitle("Nameless"), "x");
  expect(bin.toJSON()).toEqual({});

  // The missing name makes model.save() return nothing, so save() stops before it adds the record
  // or finishes.
  editor.save();
  screen.getByText("This field is required");
  expect(finish).not.toHaveBeenCalled();

  await userEvent.type(screen.getByTitle("Name"), "North bin");
  editor.save();
  expect(finish).toHaveBeenCalledWith(bin);
  expect(bins.models).toEqual([bin]);
  // The typed "120" arrives as a number and the radio's "true" as a boolean. The control without a
  // name leaves no trace.
  expect(JSON.parse(String(fetchStub.mock.calls[0]?.[1].body))).toEqual({
    capacity: 120,
    rented: true,
    name: "North bin",
  });
});

// The new record is added at once and taken out again after the 500, which leaves 0. The stored
// one stays, gets its former name back, and is then read again with the default 200.
it.each([
  ["new", { name: "A" }, 0],
  ["stored", { id: 1, name: "A" }, 1],
])("tells of a failed save; a %s record ends as the server has it", async (_, values, left) => {
  answers.push(500);
  vi.spyOn(console, "error").mockReturnValue(undefined);
  const { bin, editor } = open(values);
  editor.data.set("name", "B");
  editor.save();

  await waitFor(() => expect(notices).toEqual(["Save failed. There was a server error."]));
  expect(bins.length).toBe(left);
  if (left) await waitFor(() => expect(bin.get("name")).toBe("From the server"));
});

it("shows the former record in its place when neither saving nor reading works", async () => {
  // One 500 is for the save, the other for the read that follows the restoring.
  answers.push(500, 500);
  vi.spyOn(console, "error").mockReturnValue(undefined);
  const { bin, editor } = open({ id: 1, name: "A" });
  bins.add(new Bin({ id: 2, name: "M" }));
  editor.data.set({ capacity: 9, name: "Z" });
  editor.save();
  // The edit shows before the server answers: "Z" sorts behind "M", so record 1 comes last until
  // it is "A" again.
  expect(bins.models.map(({ id }) => id)).toEqual([2, 1]);
  await waitFor(() => expect(fetchStub).toHaveBeenCalledTimes(2));
  // Restoring sets the added capacity to undefined, which toEqual treats like a missing property.
  expect(bin.toJSON()).toEqual({ id: 1, name: "A" });
  expect(bins.models.map(({ id }) => id)).toEqual([1, 2]);
});

it("drops refused edits of a stored record when it is closed", async () => {
  const { bin, editor } = open({ id: 1, name: "A" });
  editor.data.set("name", "");
  editor.save();
  // The empty name breaks the required rule but has reached the model already. Cancelling finishes
  // the editor, whose removal finds unsaved changes and restores the record.
  expect(bin.get("name")).toBe("");
  editor.cancel();
  await waitFor(() => expect(bin.get("name")).toBe("From the server"));
});

// A 404 counts as deleted. After a 503 the record is put back, hence 1.
it.each([
  [200, 0, "Bin deleted."],
  [404, 0, "Bin deleted."],
  [503, 1, "Delete failed. There was a server error."],
])("deletes after a question, and tells the outcome (%i)", async (status, left, notice) => {
  answers.push(status);
  const { editor, finish } = open({ id: 1, name: "A" });
  const deletion = editor.delete();
  await screen.findByText(/This will delete "A" and all of its/);
  expect(fetchStub).not.toHaveBeenCalled();

  await userEvent.click(screen.getByRole("button", { name: "DELETE" }));
  // Resolves when the editor has finished, without waiting for the server, so the notice needs
  // waitFor.
  await deletion;
  expect(finish).toHaveBeenCalled();
  await waitFor(() => expect(notices).toEqual([notice]));
  expect(bins.length).toBe(left);
});

it("keeps the record when the question is cancelled", async () => {
  const { bin, editor } = open({ id: 1 });
  const deletion = editor.delete();
  // A record without a name is described by its collection: "bins" gives "this Bin".
  await screen.findByText(/This will delete this Bin and/);
  await userEvent.click(screen.getByRole("button", { name: "Cancel" }));
  await expect(deletion).rejects.toBeUndefined();
  expect(bins.models).toEqual([bin]);
});
