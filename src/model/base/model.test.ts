/*
 * Runs records, collections, rules and views against a stub in place of `fetch`. A test queues
 * what the server will say with `answer`, acts, and reads the request back with `sent`. The stub
 * takes one queued answer per request, in order, so answers must be queued before the request that
 * needs them. Queue and recorded calls are shared by all tests and emptied after each.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Collection, Model, rules, View } from ".";

interface Bin {
  id: number;
  name: string;
  capacity: number | string;
}

class BinModel extends Model<Bin> {
  override urlRoot = "/api/bins";
  override validation = {
    name: [rules.required, rules.maxLength(5)],
    capacity: [rules.range(0, 1e11), rules.pattern("digits")],
  };
}

class Bins extends Collection<BinModel> {
  override name = "bins";
  override url = "/api/bins";
  constructor(records?: object[]) {
    super(records, { model: BinModel, comparator: "name" });
  }
}

const answers: { status: number; body: unknown }[] = [];
const fetchStub = vi.fn(async (_address: string, _request: RequestInit) => {
  // With nothing queued the request succeeds with an empty object, so a test queues only the
  // answers that matter to it.
  const { status, body } = answers.shift() ?? { status: 200, body: {} };
  const headers = { "Content-Type": "application/json" };
  return new Response(JSON.stringify(body), { status, headers });
});
const answer = (status: number, body: unknown) => answers.push({ status, body });
const sent = (index = 0) => {
  const [address, { method, body }] = fetchStub.mock.calls[index]!;
  // A request without a body gives its empty value back unparsed, as `JSON.parse` would throw on
  // it.
  return { address, method, body: body && JSON.parse(String(body)) };
};

beforeEach(() => vi.stubGlobal("fetch", fetchStub));
afterEach(() => {
  // Clears the recorded calls but keeps the stub's behaviour for the next test.
  fetchStub.mockClear();
  answers.length = 0;
  vi.unstubAllGlobals();
});

test("a saved record takes the answer in, then clears its marks and tells", async () => {
  const bin = new BinModel({ name: "A" });
  // Returns the id as it is when the event fires: 7 shows that the answer was taken in before the
  // listeners heard.
  const complete = vi.fn(() => bin.get("id"));
  bin.on("complete", complete);
  answer(200, { id: 7, name: "A" });

  const request = bin.save();
  // Both marks are looked at before the answer arrives.
  expect(bin).toMatchObject({ saving: true, hasChangedSinceSync: true });
  await request;

  expect(sent()).toEqual({ address: "/v2.0/api/bins", method: "POST", body: { name: "A" } });
  expect(complete).toHaveReturnedWith(7);
  expect(bin).toMatchObject({ saving: false, hasChangedSinceSync: false });

  bin.set("name", "B");
  expect(bin.hasChangedSinceSync).toBe(true);
  await bin.save();
  // The id from the first answer turns the second save into a PUT to the record's own address.
  expect(sent(1)).toMatchObject({ address: "/v2.0/api/bins/7", method: "PUT" });
});

test("a failed save rejects, fires no end and stays marked", async () => {
  const bin = new BinModel({ name: "A" });
  const complete = vi.fn();
  const error = vi.fn();
  bin.on("complete", complete).on("error", error);
  answer(422, {});

  await expect(bin.save()).rejects.toMatchObject({ status: 422 });

  expect(complete).not.toHaveBeenCalled();
  expect(error).toHaveBeenCalledOnce();
  // The mark outlives the failure; `Collection.discard`, for one, takes it off itself.
  expect(bin.saving).toBe(true);
});

test("an assignment is judged by what it assigns, a save by the whole record", () => {
  // The name is missing, which breaks a rule, yet assigning the capacity alone must still succeed.
  const bin = new BinModel({ capacity: 1 });
  const invalid = vi.fn();
  bin.on("invalid", invalid);

  bin.set({ capacity: 5 }, { validate: true });
  expect(bin.get("capacity")).toBe(5);

  // "5.5" is no whole number, so the 5 from before stays.
  bin.set({ capacity: "5.5" }, { validate: true });
  expect(bin.get("capacity")).toBe(5);
  expect(invalid).toHaveBeenLastCalledWith(
    bin,
    { capacity: "This field must be a positive whole number" },
    expect.anything(),
  );

  // Without attributes the whole record is judged. The missing name stops the save, which returns
  // false and sends nothing.
  expect(bin.save()).toBe(false);
  expect(bin.validationError).toEqual({ name: "This field is required" });
  expect(fetchStub).not.toHaveBeenCalled();
});

test("a collection posts its new valid records in one request", async () => {
  // Id 1 is not new and "too long" has 8 characters where 5 are allowed. The other two remain,
  // sorted by name: B, then C.
  const bins = new Bins([{ id: 1, name: "A" }, { name: "C" }, { name: "too long" }, { name: "B" }]);
  // Answers are matched by position, so B becomes 2 and C becomes 3.
  answer(200, [{ id: 2 }, { id: 3 }]);

  const posted = await bins.post();

  expect(sent().body).toEqual([{ name: "B" }, { name: "C" }]);
  expect(posted?.map((bin) => [bin.id, bin.saving, bin.hasChangedSinceSync])).toEqual([
    [2, false, false],
    [3, false, false],
  ]);
  // "too long" is still new but not valid, so there is nothing to send.
  expect(bins.post()).toBeUndefined();
});

test("a collection is primed once, also when that fails", async () => {
  const bins = new Bins();
  answer(503, {});
  await expect(bins.prime()).rejects.toMatchObject({ status: 503 });
  // The same rejected promise again. A second request would find the queue empty and succeed.
  await expect(bins.prime()).rejects.toMatchObject({ status: 503 });
  expect(fetchStub).toHaveBeenCalledOnce();
});

test.each([
  [rules.date, "2021-02-30", "This field must be a valid date"],
  [rules.date, "2020/02/29 noon", undefined],
  [rules.date, "2020-13-01", "This field must be a valid date"],
  [rules.pattern("integers"), -3, undefined],
  [rules.pattern("integers"), "3.5", "This field must be an integer"],
  [rules.pattern("positiveNumbers"), "0.05", undefined],
  [rules.pattern("positiveNumbers"), "0.0", "This field must be a positive number"],
  [rules.pattern("phone"), "(123) 456-7890", undefined],
  [rules.pattern("phone"), "+1 123.456.7890", undefined],
  [rules.pattern("password"), "abcdef", "This field is invalid"],
  [rules.range(0, 100), 101, "This field must be between 0 and 100"],
  [rules.range(0, 100), "", undefined],
  [rules.required, " ", "This field is required"],
  [rules.withMessage("Pick one", rules.required), null, "Pick one"],
])("rule %#: %o", (rule, value, message) => {
  // Undefined means that the value passes. An empty text passes the range, as only `required`
  // objects to missing values.
  expect(rule(value, {})).toBe(message);
});

test("a view hears clicks inside it until it is removed, and leaves its element in place", () => {
  const press = vi.fn();
  class Row extends View {
    override events() {
      return { "click .delete": press };
    }
  }
  const row = new Row({ className: "row" });
  // The click falls on the icon, not the link; the view has to find the link around it. The second
  // element lies outside any link and must not count.
  row.el.innerHTML = '<a class="delete"><i></i></a><b></b>';
  document.body.append(row.el);
  const removed = vi.fn();
  row.on("removed", removed);

  row.find("i")[0]?.click();
  row.find("b")[0]?.click();
  expect(press).toHaveBeenCalledOnce();

  // The second call has to do nothing, so "removed" is heard once.
  row.remove().remove();
  expect(removed).toHaveBeenCalledOnce();
  expect(row.el.isConnected).toBe(true);
  row.el.remove();
});

test("a reading from before a change doesn't take back what was stored since", async () => {
  const bins = new Bins();
  let deliver = () => {};
  const arrival = new Promise<void>((resolve) => {
    deliver = resolve;
  });
  const headers = { "Content-Type": "application/json" };
  // Holds back the first request only; later ones are served from the queue.
  fetchStub.mockImplementationOnce(async () => {
    await arrival;
    return new Response("[]", { headers });
  });
  const reading = bins.fetch();
  answer(200, { id: 7, name: "A" });
  await bins.store(new BinModel(), { name: "A" });
  // Ready for a repeated read. The late answer is an empty list, and taking it over would remove
  // record 7.
  answer(200, [{ id: 7, name: "A" }]);
  // Released only after the record is stored, so the older reading arrives last.
  deliver();
  await reading;
  expect(bins.models.map(({ id }) => id)).toEqual([7]);
});
