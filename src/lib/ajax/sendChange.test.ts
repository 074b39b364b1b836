/*
 * Sends changes through `ajax` and files through `farmFiles` to a farm opened before each test,
 * and mostly counts the stored notes to see how often a change was really made. Trouble comes from
 * `farm`, by operation name, or from `onTheWay`, which alters responses by replacing the global
 * `fetch`. `patience.pauses` and `longestStandstill.time` are shared by the whole file, so a test
 * that sets them must leave values that later tests can live with.
 */
import { openFarm } from "@test/farm";
import { beforeEach, expect, it, onTestFinished } from "vitest";
import { farmFiles } from "@/components/ra-di/files/farmFiles";
import { ajax, nameForm, patience, rememberSender } from ".";
import { longestStandstill } from "./sendFile";

let farm: Awaited<ReturnType<typeof openFarm>>;
beforeEach(async () => {
  farm = await openFarm();
  await farm.signIn();
});

const path = "/api/notes";
const addNote = (notes: string, signal?: AbortSignal, headers = {}) =>
  ajax({
    headers,
    signal,
    url: path,
    type: "POST",
    contentType: "application/json",
    data: { date: "2026-05-04", notes },
  });
const countNotes = (notes: string) => farm.records().list("Note", { notes }).length;

it("makes a change once when its first answer is lost", async () => {
  // The pauses give the poll time to see the note and call `relent` before the last repetition
  // goes out.
  patience.pauses = [200, 200];
  const relent = farm.loseAnswer(`POST /v2.0${path}`);
  const saving = addNote("Rust on the lower leaves");
  await expect.poll(() => countNotes("Rust on the lower leaves")).toBe(1);
  relent();
  // The running change copied its pauses when it began, so this shortens only those of later
  // changes.
  patience.pauses = [0, 0];
  expect(await saving).toMatchObject({ notes: "Rust on the lower leaves" });
  expect(countNotes("Rust on the lower leaves")).toBe(1);
});

it("takes what a form sends again after a lost answer for the same change", async () => {
  const form = nameForm("new note");
  const add = (notes: string) => addNote(notes, undefined, form);
  const relent = farm.loseAnswer(`POST /v2.0${path}`);
  // All tries end without an answer, so `unknownChanges` still holds this form's key and request.
  await expect(add("Smut")).rejects.toMatchObject({ status: 0 });
  relent();
  // Form, address and body are the same, so `sendChange` first asks about the old key and hands
  // back the answer to that change.
  const first = await add("Smut");
  expect(countNotes("Smut")).toBe(1);
  // Once it is answered, the next one is a change of its own.
  expect(await add("Smut")).not.toEqual(first);

  const reconnect = farm.disconnect(`POST /v2.0${path}`);
  await expect(add("Lodging")).rejects.toMatchObject({ status: 0 });
  reconnect();
  // If the inquiry brings 409, the first one was never made, and the note goes out under a new
  // key.
  await add("Lodging");
  // Smut counts two: the one whose answer was lost, and the one added after that was settled.
  expect([countNotes("Smut"), countNotes("Lodging")]).toEqual([2, 1]);
  const sent = farm.requests.flatMap(({ request }) => [...request.headers.keys()]);
  expect(sent).not.toContain("x-form");
});

/** Lets the test change what comes back from the server. */
const onTheWay = (change: (response: Response, address: string) => Response) => {
  const usual = globalThis.fetch;
  globalThis.fetch = async (address, init) => change(await usual(address, init), String(address));
  onTestFinished(() => {
    globalThis.fetch = usual;
  });
};

it("makes it once when the line breaks in the middle of the answer", async () => {
  let isBroken = true;
  onTheWay((response, address) => {
    if (!isBroken || !address.endsWith(path)) return response;
    // Cleared at the first broken answer, so the repetition gets a whole one.
    isBroken = false;
    const failure = new TypeError("network error");
    // Status and headers stay as they were and only the body fails. `fetchInTime` notices because
    // `whole` makes it read to the last byte, and the `TypeError` leads to a repetition.
    return new Response(new ReadableStream({ start: (body) => body.error(failure) }), response);
  });
  expect(await addNote("Aphids")).toMatchObject({ notes: "Aphids" });
  expect(countNotes("Aphids")).toBe(1);
});

it("takes a page in the farm's place for a lost answer, also to files, and makes the change once", async () => {
  const maintenance = (response: Response, address: string) => {
    // The question whether the server remembers changes must get through, or `askForRepetition`
    // would say "unreachable" and the change would be sent just once.
    if (!isDown || address.endsWith("/changes")) return response;
    return new Response("<h1>Back soon</h1>", { headers: { "Content-Type": "text/html" } });
  };
  // `maintenance` reads this at each call, so clearing it later ends the outage.
  let isDown = true;
  onTheWay(maintenance);
  const form = nameForm("new note");
  const add = () => addNote("Rootworm", undefined, form);
  await expect(add()).rejects.toMatchObject({ isUnanswered: true });
  await expect(ajax(path)).rejects.toMatchObject({ isUnanswered: true });
  const picture = new File(["worm"], "worm.png", { type: "image/png" });
  await expect(farmFiles.uploadFile(picture)).rejects.toThrow(TypeError);
  isDown = false;
  expect(await add()).toMatchObject({ notes: "Rootworm" });
  expect(countNotes("Rootworm")).toBe(1);
});

it("doesn't make it once the user has cancelled it, though it still arrives", async () => {
  const arrive = farm.hold(`POST /v2.0${path}`);
  const cancelling = new AbortController();
  const saving = addNote("Hail", cancelling.signal);
  await expect.poll(() => farm.requests.at(-1)?.operation).toBe(`POST /v2.0${path}`);
  cancelling.abort();
  await expect(saving).rejects.toThrow();
  const aMoment = () => new Promise((resolve) => setTimeout(resolve, 50));
  // Leaves time for `settleGivenUp` to name the abandoned key before the held request is let
  // through.
  await aMoment();
  arrive();
  // The late request needs time to be handled too, or a count of 0 would prove nothing.
  await aMoment();
  expect(countNotes("Hail")).toBe(0);
});

it("fails at once when the user cancels between two tries", async () => {
  // The loop looks at the signal only after its pause, so within a minute only `untilGivenUp` can
  // end the wait.
  patience.pauses = [60_000];
  onTestFinished(() => {
    patience.pauses = [0, 0];
  });
  farm.disconnect(`POST /v2.0${path}`);
  const cancelling = new AbortController();
  const saving = addNote("Drought", cancelling.signal);
  await expect.poll(() => farm.requests.at(-1)?.operation).toBe(`POST /v2.0${path}`);
  // Lets the first try fail, so that the cancellation falls into the pause.
  await new Promise((resolve) => setTimeout(resolve, 50));
  cancelling.abort();
  await expect(saving).rejects.toThrow();
});

it("does not repeat it to a server that remembers no changes", async () => {
  // Without `remembered: true` the answer counts as "unsafe", and the loop ends with the failure
  // of the first try.
  onTheWay((response, address) => (address.endsWith("/changes") ? Response.json({}) : response));
  farm.loseAnswer(`POST /v2.0${path}`);
  await expect(addNote("Frost")).rejects.toMatchObject({ status: 0 });
  expect(countNotes("Frost")).toBe(1);
  expect(farm.requests.filter(({ operation }) => operation.startsWith("POST"))).toHaveLength(1);
});

it("stores nothing for the person whom another tab has signed in", async () => {
  // Requests go on carrying this id in `X-User-Id`, whoever signs in elsewhere.
  rememberSender(farm.visit().person.id);
  farm.signInElsewhere("contributor");
  await expect(addNote("Weeds")).rejects.toMatchObject({ status: 403 });
  expect(countNotes("Weeds")).toBe(0);
  const picture = new File(["weeds"], "weeds.png", { type: "image/png" });
  await expect(farmFiles.uploadFile(picture)).rejects.toThrow("403");
});

it("gives a file up on a line that stands still, and lets it be sent again", async () => {
  const picture = new File(["hail"], "hail.png", { type: "image/png" });
  // `sendFile` starts its timer before sending, so a held upload is aborted after 50 ms without
  // progress.
  longestStandstill.time = 50;
  const goOn = farm.hold("POST /v2.0/files");
  await expect(farmFiles.uploadFile(picture)).rejects.toThrow("did not arrive");
  longestStandstill.time = 5000;
  goOn();
  expect(await farmFiles.uploadFile(picture)).toMatchObject({ name: "hail.png" });
});
