/*
 * Runs the saving of tractor forms against a test farm whose answers can be lost, held back,
 * refused or made to fail. A test opens a form, disturbs one kind of request, saves, and then
 * looks at the farm's own records rather than at what the form was told. The first group is about
 * creating a record once and no more, the second about changing a stored one beside other people
 * and other forms. The function that a disturbance returns ends it, so the order of these calls
 * decides what each request meets.
 */
import type { Farm } from "@test/farm";
import { openSignedInFarm } from "@test/openSignedInFarm";
import { afterEach, beforeEach, describe, expect, it } from "vitest";
import { marketingClient } from "@/collection/graphql/clients";
import { tractorRequests } from "@/collection/graphql/equipment";
import type { TractorDetailFragment } from "@/collection/graphql/generated";
import { settleGivenUp } from "@/lib/ajax";
import { runUntilCancelled } from "./cancelling";
import { openSaving } from "./openSaving";

let farm: Farm;
beforeEach(async () => {
  farm = await openSignedInFarm();
});
// Every test has a farm of its own, so nothing cached from the last one may remain.
afterEach(() => marketingClient.clearStore());

/**
 * Without a tractor this gives what a new form starts with. Opened, stored and freshly read
 * tractors all pass through it, so that the merge compares like with like.
 */
const toValues = (tractor?: TractorDetailFragment) => ({
  name: tractor?.name ?? "",
  horsepower: tractor?.horsepower ?? null,
  notes: tractor?.notes ?? "",
});
type Values = ReturnType<typeof toValues>;

const openForm = (record?: TractorDetailFragment) => {
  const saving = openSaving({ record, requests: tractorRequests, toValues });
  return { ...saving, save: (values: Values) => saving.save(values, (input) => input) };
};

const tractors = () => farm.records().list<Values>("Tractor");
const named = (name: string) => tractors().filter((tractor) => tractor.name === name);

describe("a new record", () => {
  const red = { name: "Red", horsepower: 90, notes: "" };

  // The second save first asks about the lost change and learns that it was made. With the same
  // words it ends there; with other words it goes on to update that record instead of creating
  // another.
  it.each([
    ["the same words", red],
    ["other words", { ...red, name: "Old Red", horsepower: null }],
  ])("is stored once when the answer is lost and it is saved again with %s", async (_, words) => {
    const before = tractors().length;
    const form = openForm();
    const relent = farm.loseAnswer("createTractor");
    await expect(form.save(red)).rejects.toThrow("not saved");
    relent();
    await form.save(words);
    expect(tractors()).toHaveLength(before + 1);
    expect(named(words.name)).toMatchObject([words]);
  });

  // Here the question about the first try finds nothing made, so the second save creates the
  // tractor from its own values.
  it("is stored as it was last typed when the first try never came through", async () => {
    const form = openForm();
    const relent = farm.disconnect("createTractor");
    await expect(form.save(red)).rejects.toThrow("not saved");
    relent();
    await form.save({ ...red, notes: "Leaks" });
    expect(named("Red")).toMatchObject([{ notes: "Leaks" }]);
  });

  // The first tractor was stored and only its answer was lost, and giving up doesn't take it back.
  // The second form knows nothing of that change, hence two.
  it("is another one for each form, whatever became of the last", async () => {
    const first = openForm();
    const relent = farm.loseAnswer("createTractor");
    await expect(first.save(red)).rejects.toThrow("not saved");
    first.giveUp();
    relent();
    await openForm().save(red);
    expect(named("Red")).toHaveLength(2);
  });

  it("is not stored once its form is closed, though the request still arrives", async () => {
    const arrive = farm.hold("createTractor");
    const form = openForm();
    const saving = form.save(red);
    await expect.poll(() => farm.requests.at(-1)?.operation).toBe("createTractor");
    form.giveUp();
    await expect(saving).rejects.toThrow("not saved");
    // The farm has to hear that the change is given up before the held request gets through.
    await settleGivenUp();
    arrive();
    // Checked at once, the list would be empty even if the late request were still to store
    // something.
    await new Promise((resolve) => setTimeout(resolve, 50));
    expect(named("Red")).toEqual([]);
  });

  it("is stored once though the server breaks down when it is asked about the lost answer", async () => {
    const form = openForm();
    const relent = farm.loseAnswer("createTractor");
    await expect(form.save(red)).rejects.toThrow("not saved");
    relent();
    const mend = farm.fail("createTractor");
    // A breakdown doesn't tell whether the tractor was made, so the form must remember the change
    // and ask again at the third save. If it forgot, that save would create a second one.
    await expect(form.save(red)).rejects.toThrow("not saved");
    mend();
    await form.save({ ...red, notes: "Leaks" });
    expect(named("Red")).toMatchObject([{ notes: "Leaks" }]);
  });

  it("is given up by the next page when this one is left before the answer", async () => {
    const arrive = farm.hold("createTractor");
    // The form itself isn't told to give up here, only the page is left. Nobody awaits this save,
    // so its failure is caught.
    openForm()
      .save(red)
      .catch(() => {});
    await expect.poll(() => farm.requests.at(-1)?.operation).toBe("createTractor");
    window.dispatchEvent(new Event("pagehide"));
    await settleGivenUp();
    arrive();
    await new Promise((resolve) => setTimeout(resolve, 50));
    expect(named("Red")).toEqual([]);
  });

  it("can be tried again after a refusal", async () => {
    const form = openForm();
    const relent = farm.refuse("createTractor");
    await expect(form.save(red)).rejects.toThrow("not saved");
    relent();
    await form.save(red);
    expect(named("Red")).toHaveLength(1);
  });
});

describe("a stored record", () => {
  const openStored = async () => {
    const tractor = await openForm().save({ name: "Blue", horsepower: 120, notes: "" });
    return { tractor, stored: () => farm.records().get<Values>("Tractor", tractor.id) };
  };

  it("keeps what somebody else has changed meanwhile", async () => {
    const { stored, tractor } = await openStored();
    const form = openForm(tractor);
    // The form still holds 120 horsepower, but the user changed only the notes, so 140 is taken
    // from the farm. `make` isn't among the form's values at all.
    farm.visit().change("Tractor", tractor.id, { horsepower: 140, make: "Fendt" });
    await form.save({ ...toValues(tractor), notes: "New tyres" });
    expect(stored()).toMatchObject({ horsepower: 140, make: "Fendt", notes: "New tyres" });
  });

  it("keeps what somebody else changes while the change is on its way", async () => {
    const { stored, tractor } = await openStored();
    const arrive = farm.hold("updateTractor");
    const saving = openForm(tractor).save({ ...toValues(tractor), notes: "New tyres" });
    await expect.poll(() => farm.requests.at(-1)?.operation).toBe("updateTractor");
    await new Promise((resolve) => setTimeout(resolve, 5));
    // The update was prepared from a reading with 120 horsepower. The farm turns it down as
    // outdated, and the form reads again and lays the notes over the new state.
    farm.visit().change("Tractor", tractor.id, { horsepower: 140 });
    arrive();
    await saving;
    expect(stored()).toMatchObject({ horsepower: 140, notes: "New tyres" });
  });

  it("is left as it was when the question that changes it is cancelled", async () => {
    const { stored, tractor } = await openStored();
    const arrive = farm.hold("updateTractor");
    const question = new AbortController();
    // The form must be opened inside the callback: `openSaving` looks for the signal only at that
    // moment.
    const saving = runUntilCancelled(question.signal, () =>
      openForm(tractor).save({ ...toValues(tractor), notes: "New tyres" }),
    );
    await expect.poll(() => farm.requests.at(-1)?.operation).toBe("updateTractor");
    question.abort();
    await expect(saving).rejects.toMatchObject({ isGivenUp: true });
    await settleGivenUp();
    arrive();
    await new Promise((resolve) => setTimeout(resolve, 50));
    expect(stored()).toMatchObject({ notes: "" });
  });

  it("can be saved by the next form while the last one still waits for a silent server", async () => {
    const { stored, tractor } = await openStored();
    const first = openForm(tractor);
    const arrive = farm.hold("getTractorById");
    const saving = first.save({ ...toValues(tractor), name: "Bleu" });
    await expect.poll(() => farm.requests.at(-1)?.operation).toBe("getTractorById");
    // What is asked from now on is answered.
    farm.fail("getTractorById")();
    // Both forms wait in the same line, as they save the same tractor. Giving up ends the first
    // one's reading and so its turn; "Bleu" was never sent.
    first.giveUp();
    await expect(saving).rejects.toThrow();
    await openForm(tractor).save({ ...toValues(tractor), notes: "Azure" });
    arrive();
    await new Promise((resolve) => setTimeout(resolve, 50));
    expect(stored()).toMatchObject({ name: "Blue", notes: "Azure" });
  });

  it("ends as the last form says, though an earlier one that was given up arrives late", async () => {
    const { stored, tractor } = await openStored();
    const first = openForm(tractor);
    const arrive = farm.hold("updateTractor");
    const saving = first.save({ ...toValues(tractor), name: "Bleu" });
    await expect.poll(() => farm.requests.at(-1)?.operation).toBe("updateTractor");
    // What is sent from now on gets through.
    farm.fail("updateTractor")();
    first.giveUp();
    await expect(saving).rejects.toThrow("not saved");
    await openForm(tractor).save({ ...toValues(tractor), name: "Azure" });
    // The held "Bleu" now meets a tractor that has changed since it was read, and its own change
    // was given up.
    arrive();
    await new Promise((resolve) => setTimeout(resolve, 50));
    expect(stored()).toMatchObject({ name: "Azure" });
  });

  it("stays as it is when somebody else has deleted it", async () => {
    const { stored, tractor } = await openStored();
    const form = openForm(tractor);
    farm.visit().remove("Tractor", tractor.id);
    // The form has an id, so it reads the tractor first and stops there; it doesn't create it
    // anew.
    await expect(form.save({ ...toValues(tractor), name: "Gone" })).rejects.toThrow("has gone");
    expect(stored()).toBeUndefined();
  });
});
