import { openFarm } from "@test/farm";
import { beforeEach, expect, it } from "vitest";
import { ajax, patience, rememberSender } from ".";

let farm: Awaited<ReturnType<typeof openFarm>>;
beforeEach(async () => {
  farm = await openFarm();
  await farm.signIn();
});

const path = "/api/notes";
const addNote = (notes: string) =>
  ajax({
    url: path,
    type: "POST",
    contentType: "application/json",
    data: { date: "2026-05-04", notes },
  });
const countNotes = (notes: string) => farm.records().list("Note", { notes }).length;

it("makes a change once when its first answer is lost", async () => {
  patience.pauses = [200, 200];
  const relent = farm.loseAnswer(`POST /v2.0${path}`);
  const saving = addNote("Rust on the lower leaves");
  await expect.poll(() => countNotes("Rust on the lower leaves")).toBe(1);
  relent();
  patience.pauses = [0, 0];
  expect(await saving).toMatchObject({ notes: "Rust on the lower leaves" });
  expect(countNotes("Rust on the lower leaves")).toBe(1);
});

it("makes it once when the user tries again later, and anew after that", async () => {
  const relent = farm.loseAnswer(`POST /v2.0${path}`);
  await expect(addNote("Hail")).rejects.toMatchObject({ status: 0 });
  relent();
  await addNote("Hail");
  expect(countNotes("Hail")).toBe(1);
  await addNote("Hail");
  expect(countNotes("Hail")).toBe(2);
});

it("stores nothing for the person whom another tab has signed in", async () => {
  rememberSender(farm.visit().person.id);
  farm.signInElsewhere("contributor");
  await expect(addNote("Weeds")).rejects.toMatchObject({ status: 403 });
  expect(countNotes("Weeds")).toBe(0);
});
