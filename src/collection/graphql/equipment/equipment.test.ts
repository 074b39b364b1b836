/*
 * Exercises the mutations of machines and maintenance records against a test farm, and checks what
 * they do to the cached lists. The tests first load a list, then change a record and read the list
 * from the cache alone, while the farm's log of requests shows whether anything was asked again.
 * Held answers expose the state before the server replies, and refused ones the way back. Each
 * test starts with a new farm, an admin and an empty cache.
 */
import { type Farm, openFarm } from "@test/farm";
import { renderHook } from "@testing-library/react";
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { marketingClient } from "@/collection/graphql/clients";
import { authentication } from "@/context/auth";
import {
  getAllEquipment,
  getAllMaintenanceRecords,
  useImplementMutations,
  useMaintenanceRecordMutations,
  useTractorMutations,
} from ".";

let farm: Farm;

const signIn = async (role: "admin" | "service_provider") => {
  await farm.signIn(role);
  await authentication();
};

beforeEach(async () => {
  farm = await openFarm();
  await signIn("admin");
});

// The client outlives each test, so its cache must be emptied, or the next farm would be hidden
// behind the records of this one.
afterEach(() => marketingClient.clearStore());

/**
 * The hooks are rendered once, when the file loads. Their functions serve every test, though the
 * farm changes between them.
 */
const { createImplement, saveImplement } = renderHook(useImplementMutations).result.current;
const { createTractor, deleteTractor, saveTractor } =
  renderHook(useTractorMutations).result.current;
const { deleteMaintenanceRecord, saveMaintenanceRecord } = renderHook(useMaintenanceRecordMutations)
  .result.current;

const readMachines = () => marketingClient.query({ query: getAllEquipment });
/**
 * The flag lets the read include optimistic values, those shown before the server has answered.
 * Null means that the list isn't in the cache.
 */
const readCachedMachines = () => marketingClient.readQuery({ query: getAllEquipment }, true);
const findTractor = (name: string) =>
  readCachedMachines()?.allTractors?.find((tractor) => tractor.name === name);

const loadRecords = () => marketingClient.query({ query: getAllMaintenanceRecords });
const readRecords = () =>
  marketingClient.readQuery({ query: getAllMaintenanceRecords }, true)?.maintenanceRecords ?? [];

/**
 * GraphQL requests are logged by the name of their operation, plain ones by method and path, as in
 * "GET /v2.0/api/maintenance_records".
 */
const asked = (operation: string) =>
  farm.requests.filter((request) => request.operation === operation).length;

describe("machines", () => {
  it("join the list that is shown, without asking for it again", async () => {
    await readMachines();
    const tractor = await createTractor({ name: "New one", year: 2026 });
    // Only a name and a year were sent: the rest must be filled in, or the cached list would lack
    // fields that its query asks for.
    expect(tractor).toMatchObject({ equipmentType: { name: "Tractor" }, make: "", notes: "" });
    const implement = await createImplement({ implementTypeId: 7, name: "Ridger" });
    expect(implement.implementType).toMatchObject({ activityTypes: ["TILLING"], name: "Tiller" });
    const { allImplements, allTractors } = readCachedMachines()!;
    expect(allTractors?.at(-1)).toEqual(tractor);
    expect(allImplements?.at(-1)).toEqual(implement);
    // The one request is the first read, so both machines were added to the cached list by the
    // client.
    expect(asked("getAllEquipment")).toBe(1);
  });

  it("stand once in a list that was read again before the answer came", async () => {
    await readMachines();
    // Goes to the server even though the list is cached.
    const readAgain = () =>
      marketingClient.query({ query: getAllEquipment, fetchPolicy: "network-only" });
    const { fetch } = globalThis;
    // Only the next request is caught, which is the creation itself; the list is read through the
    // usual fetch. By then the server has made the tractor, so the list holds it before the
    // creation's answer reaches the client.
    vi.spyOn(globalThis, "fetch").mockImplementationOnce(async (...request) => {
      const answer = await fetch(...request);
      await readAgain();
      return answer;
    });
    await createTractor({ name: "New one" });
    const { allTractors } = readCachedMachines()!;
    // Adding the answer to the list blindly would give two.
    expect(allTractors?.filter(({ name }) => name === "New one")).toHaveLength(1);
  });

  it("that have gone already count as deleted, and leave the list", async () => {
    await readMachines();
    const { id } = findTractor("Big Green")!;
    farm.visit().remove("Tractor", id);
    await deleteTractor(id);
    expect(findTractor("Big Green")).toBeUndefined();
  });

  it("leave a list alone that nobody has read", async () => {
    await createTractor({ name: "New one" });
    // A list started with the new tractor alone would pass for the whole, and hide the other
    // machines.
    expect(readCachedMachines()).toBeNull();
    await readMachines();
    expect(findTractor("New one")).toBeDefined();
  });

  it("show a change at once, and the old values again when it is refused", async () => {
    await readMachines();
    const { id } = findTractor("Quad")!;
    // The server's answer waits until the returned function is called.
    const answer = farm.hold("updateTractor");
    const change = saveTractor({ id, name: "Quad two" });
    // Checked before the answer is let go. The make wasn't part of the change, so the new name
    // must be laid over the cached tractor rather than replace it.
    expect(findTractor("Quad two")).toMatchObject({ id, make: "Ostmark" });
    answer();
    await change;
    expect(findTractor("Quad two")).toBeDefined();

    farm.refuse("updateTractor");
    await expect(saveTractor({ id, name: "Quad three" })).rejects.toThrow("declined");
    // The list falls back to the last value that the server accepted, not to the name from before
    // both changes.
    expect(findTractor("Quad two")).toBeDefined();
  });

  it("are changed when they have an id, and created when it is empty", async () => {
    const { id } = await createImplement({ implementTypeId: 8, name: "Blade" });
    await saveImplement({ id, implementTypeId: 7 });
    expect(farm.records().get("Implement", id)).toMatchObject({ implementType: 7, name: "Blade" });
    // The key is there but holds nothing, which must count as a new machine.
    const unsaved = { id: undefined, implementTypeId: 8, name: "Auger" };
    await saveImplement(unsaved);
    expect(farm.records().list("Implement", { name: "Auger" })).toHaveLength(1);
  });

  it("take their own maintenance records with them", async () => {
    await readMachines();
    await loadRecords();
    const { id } = findTractor("Big Green")!;
    const others = readRecords().filter(({ equipmentId }) => equipmentId !== id);
    // Makes sure that the tractor has records at all; otherwise the comparison after the deletion
    // would prove nothing.
    expect(others.length).toBeLessThan(readRecords().length);
    await deleteTractor(id);
    expect(findTractor("Big Green")).toBeUndefined();
    expect(readRecords()).toEqual(others);
    // The server has dropped the records too, so the cache isn't merely hiding them.
    expect(farm.records().list("MaintenanceRecord")).toHaveLength(others.length);
  });

  it("stay when the server declines to delete them", async () => {
    await readMachines();
    await loadRecords();
    const before = readRecords();
    farm.refuse("deleteTractor");
    await expect(deleteTractor(findTractor("Big Green")!.id)).rejects.toThrow("declined");
    expect(findTractor("Big Green")).toBeDefined();
    // The maintenance records must come back, or stay, together with their machine.
    expect(readRecords()).toEqual(before);
  });

  it("are left out for those who may not see them", async () => {
    // The admin's machines would otherwise still be in the cache and could answer the query.
    await marketingClient.clearStore();
    await signIn("service_provider");
    // The fields are left out of the query, so the answer has no lists at all, not empty ones.
    expect((await readMachines()).data).toEqual({});
  });
});

describe("maintenance records", () => {
  const open = async () => {
    await readMachines();
    await loadRecords();
    const tractor = findTractor("Quad")!;
    // Changes are written with the names of the plain requests, such as `labor_hours`, while the
    // cached records say `laborHours`.
    return { date: "2026-03-02", equipment_id: tractor.id, equipment_type: "tractor" };
  };

  it("join the list, change in it and leave it without another request", async () => {
    const record = await open();
    await saveMaintenanceRecord({ ...record, labor_hours: 1.5, notes: "Oil" });
    const { id, notes } = readRecords().at(-1)!;
    expect(notes).toBe("Oil");

    // With an id the record is changed by a PUT to its own path; the save above had none and
    // created it.
    const answer = farm.hold(`PUT /v2.0/api/maintenance_records/${id}`);
    const change = saveMaintenanceRecord({ ...record, id, labor_hours: 2, notes: "Oil" });
    // Still unanswered at this point, so the new hours come from the client.
    expect(readRecords().at(-1)).toMatchObject({ id, laborHours: 2 });
    answer();
    await change;
    expect(readRecords().at(-1)).toMatchObject({ id, laborHours: 2 });

    await deleteMaintenanceRecord(id);
    expect(readRecords().some((one) => one.id === id)).toBe(false);
    // That one is the first load: creating, changing and deleting all worked on the cached list.
    expect(asked("GET /v2.0/api/maintenance_records")).toBe(1);
  });

  it("of no machine are refused", async () => {
    const record = await open();
    await expect(
      saveMaintenanceRecord({ ...record, equipment_type: "implement" }),
    ).rejects.toThrow();
    await expect(saveMaintenanceRecord({ ...record, engine_hours: -1 })).rejects.toThrow();
  });
});
