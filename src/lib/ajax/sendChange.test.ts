import { openFarm } from "@test/farm";
import { beforeEach, expect, it } from "vitest";
import { ajax, rememberSender } from ".";

let farm: Awaited<ReturnType<typeof openFarm>>;
beforeEach(async () => {
  farm = await openFarm();
  await farm.signIn();
});

const path = "/api/notes";
const addRecord = (title: string) =>
  ajax({ url: path, type: "POST", contentType: "application/json", data: { note: title } });
const isStored = (title: string) => farm.records().list("MaintenanceRecord", { note: title }).length;

it("makes a change once when its first answer is lost", async () => {
  const relent = farm.loseAnswer(`POST /v2.0${path}`);
  const saving = addRecord("Oil change");
  await expect.poll(() => isStored("Oil change")).toBe(1);
  relent();
  expect(await saving).toMatchObject({ title: "Oil change" });
  expect(isStored("Oil change")).toBe(1);
});

it("makes it once when the user tries again later, and anew after that", async () => {
  const relent = farm.loseAnswer(`POST /v2.0${path}`);
  await expect(addRecord("New belt")).rejects.toMatchObject({ status: 0 });
  relent();
  await addRecord("New belt");
  expect(isStored("New belt")).toBe(1);
  await addRecord("New belt");
  expect(isStored("New belt")).toBe(2);
});

it("stores nothing for the person whom another tab has signed in", async () => {
  rememberSender(farm.visit().person.id);
  farm.signInElsewhere("contributor");
  await expect(addRecord("Grease")).rejects.toMatchObject({ status: 403 });
  expect(isStored("Grease")).toBe(0);
});
