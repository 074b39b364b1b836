/*
 * Runs the form made by `ConnectModel` against a small collection and a mocked `fetch`. `BinForm`
 * hands its latest properties to the variable `form`, through which the tests change, save, reset
 * and delete as a user would, and prints data and errors as JSON for `shows` to compare. The tests
 * then look at the collection itself, which may change only after the server has agreed.
 */
import { act, render, screen } from "@testing-library/react";
import { beforeEach, expect, it, onTestFinished, vi } from "vitest";
import { EventChannel } from "@/lib/channel";
import { followRefusals } from "@/lib/saving/refusals";
import { Collection, Model, rules } from "@/model/base";
import { ConnectModel, type ModelForm } from ".";

interface Bin {
  id?: number;
  name?: string;
  capacity?: number | string;
}

class BinModel extends Model<Bin> {
  override urlRoot = "/api/bins";
  override validation = {
    name: [rules.required],
    capacity: [rules.pattern("digits")],
  };
}

class Bins extends Collection<BinModel> {
  override url = "/api/bins";
}

/**
 * Reading gives the stored bin. Anything else echoes what was sent, with the id 9 unless the body
 * brings its own, since the body is spread last.
 */
const server = vi.fn(async (_address: string, { body, method }: RequestInit) => {
  if (method === "GET") return Response.json({ id: 1, name: "North bin" });
  return Response.json({ id: 9, ...JSON.parse(String(body ?? "{}")) });
});
/**
 * Holds for the next request only; after that the usual answers return.
 */
const refuse = () => server.mockResolvedValueOnce(new Response("{}", { status: 422 }));

let bins: Collection<BinModel>;
let form: ModelForm<BinModel>;

beforeEach(() => {
  vi.stubGlobal("fetch", server);
  server.mockClear();
  // Sorted by name, so the tests can see whether a saved record lands in its place.
  bins = new Bins([{ id: 1, name: "North bin" }], {
    model: BinModel,
    comparator: "name",
  });
  return () => vi.unstubAllGlobals();
});

const BinForm = ({ label, ...props }: ModelForm<BinModel> & { label: string }) => {
  form = props;
  return <output aria-label={label}>{JSON.stringify([props.data, props.error])}</output>;
};

/**
 * Gives back a check that reads the screen anew at each call, so one `open` serves a whole test.
 */
const open = (id?: number, data?: Bin) => {
  const Editor = ConnectModel<BinModel, { label: string }>(bins, BinForm);
  expect(Editor.collection).toBe(bins);
  render(<Editor id={id} data={data} label="Bin" />);
  return (...expected: object[]) =>
    expect(JSON.parse(screen.getByLabelText("Bin").textContent)).toEqual(expected);
};
const names = () => bins.models.map((bin) => bin.get("name"));
const stored = () => bins.get(1);

it("saves a new record once, in its place", async () => {
  const shows = open(undefined, { capacity: "many" });
  shows({ capacity: "many" }, {});
  expect(await act(() => form.onSave())).toBeUndefined();
  shows({ capacity: "many" }, { name: expect.any(String), capacity: expect.any(String) });
  expect(server).not.toHaveBeenCalled();

  act(() => form.onChange({ name: "East bin" }));
  // An emptied value is falsy, so `onChange` doesn't count the field as settled: the old message
  // stays until the next save judges the whole draft.
  act(() => form.onChange({ capacity: "" }));
  shows({ capacity: "", name: "East bin" }, { capacity: expect.any(String) });
  // The first call sets `isSaving` before it waits for anything, so the second one finds it set
  // and gives undefined without sending.
  const [first, second] = await act(() => Promise.all([form.onSave(), form.onSave()]));
  expect([first, second]).toEqual([bins.get(9), undefined]);
  expect(names()).toEqual(["East bin", "North bin"]);
  shows({ id: 9, capacity: "", name: "East bin" }, {});
});

it("marks what the server refuses, and tells of all else that stands in the way", async () => {
  const notices: string[] = [];
  const listen = ({ message }: { message: string }) => notices.push(message);
  onTestFinished(EventChannel.getChannel("toast").on("warn", listen));
  const shows = open(1);
  const refuseField = (name: string) =>
    server.mockResolvedValueOnce(
      Response.json({ fields: { [name]: "max-length" } }, { status: 400 }),
    );
  // The two answers are used up in the order they are queued, so the refusal meets the change and
  // not the reading.
  const saveInVain = (name: string) =>
    act(async () => {
      // The record is read before it is changed.
      server.mockResolvedValueOnce(Response.json({ id: 1, name: "North bin" }));
      refuseField(name);
      await form.onSave();
    });
  act(() => form.onChange({ name: "East bin" }));
  await saveInVain("name");
  shows({ id: 1, name: "East bin" }, { name: "This is too long" });
  // The form has a `name`, so the message stands beside it and no toast is needed.
  expect(notices).toEqual([]);

  act(() => form.onChange({ name: "East" }));
  // The form's data has no `owner` to carry the message, so a toast must tell of it.
  await saveInVain("owner");
  expect(notices).toEqual(["This can't be saved: one of its texts is too long."]);

  // The form's rows may know a value that the record lacks.
  onTestFinished(followRefusals(Object.keys));
  await saveInVain("owner");
  // Still the one notice from before: the follower claims each refused name, so the form stays
  // silent.
  expect(notices).toHaveLength(1);
});

it("leaves a stored record as it is until the server agrees", async () => {
  const shows = open(1);
  // A form opened with an id starts with this mark, which the first change removes.
  shows({ id: 1, name: "North bin" }, { dataNeedsToChange: true });
  act(() => form.onChange({ name: "Zone bin" }));
  refuse();
  expect(await act(() => form.onSave())).toBeUndefined();
  shows({ id: 1, name: "Zone bin" }, {});
  expect(names()).toEqual(["North bin"]);

  await act(() => form.onSave());
  expect(stored()?.get("name")).toBe("Zone bin");

  refuse();
  // Unlike `onSave`, `onDelete` lets the failure through to its caller, and the record stays in
  // the collection.
  await act(() => expect(form.onDelete()).rejects.toMatchObject({ status: 422 }));
  expect(names()).toEqual(["Zone bin"]);
  // A reset binds the form to a new record and leaves the stored one alone.
  act(() => form.onReset());
  shows({}, {});
  expect(names()).toEqual(["Zone bin"]);
});
