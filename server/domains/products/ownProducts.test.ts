/*
 * Tests how a farm's own products are created, changed, removed and refused. Each test opens a
 * farm and signs in, then goes through the product endpoints and looks at the outcome in GraphQL
 * or straight in the farm's records.
 */
import { expect, it } from "vitest";
import { openFarm } from "../../../test/farm.ts";
import { ask, sendJson } from "../../../test/requests.ts";

/**
 * A valid form that the tests send as it is or with a few fields replaced. The endpoint speaks in
 * lower case, while GraphQL answers the same product with "HERBICIDE" and "CHEMICAL".
 */
const chemical = {
  chemical_type: "herbicide",
  density: "",
  name: "Yard mix",
  restricted_use: true,
  type: "chemical",
  unit_type: "volume",
};

it("keeps the farm's own products under the ids that all screens use", async () => {
  const farm = await openFarm();
  await farm.signIn();
  const created = await (await sendJson("/api/products", chemical)).json();
  expect(created).toMatchObject({
    chemical_type: "herbicide",
    density: null,
    type: "chemical",
    unit_type: "volume",
  });
  const { data } = await ask(
    `{ getProduct(id: ${created.id}) { name public type ... on ChemicalProduct { chemicalType restrictedUse } } }`,
  );
  expect(data.getProduct).toEqual({
    chemicalType: "HERBICIDE",
    name: "Yard mix",
    public: false,
    restrictedUse: true,
    type: "CHEMICAL",
  });

  const renamed = { ...created, epa_number: "99-1", name: "Yard blend" };
  await sendJson(`/api/products/${created.id}`, renamed, "PUT");
  // This list is expected to hold the farm's own products only, so "Urea" from the catalogue must
  // be missing.
  const listed = await (await fetch("/v2.0/api/products")).json();
  expect(listed.map(({ name }: { name: string }) => name)).toContain("Yard blend");
  expect(listed.map(({ name }: { name: string }) => name)).not.toContain("Urea");
});

it("takes a product's purchases and uses along, and leaves the catalogue alone", async () => {
  const farm = await openFarm();
  await farm.signIn();
  const { id } = await (await sendJson("/api/products", chemical)).json();
  const [activity] = farm.records().list("Activity", { status: "DONE" });
  // A pint fits the product, which is measured by volume. The use is written first so that there
  // is something for the removal to take along.
  const input = `{ amount: 1, amountRate: PER_ACRE, amountUnit: PINT, product: ${id} }`;
  await ask(
    `mutation { updateActivity(activity: { id: ${activity.id}, inputs: [${input}] }) { ok } }`,
  );
  const remove = async (product: number) =>
    (await fetch(`/v2.0/api/products/${product}`, { method: "DELETE" })).status;
  expect(await remove(id)).toBe(200);
  expect(farm.records().get("Activity", activity.id)?.inputs).toEqual([]);
  expect(farm.records().list("ProductUse", { product: id })).toEqual([]);
  // A catalogue product answers 404, as if it didn't exist for this endpoint.
  const [{ id: urea }] = farm.records().list("FertilizerProduct", { name: "Urea" });
  expect(await remove(urea)).toBe(404);
});

it("measures a product as before while any amount of it is written down", async () => {
  const farm = await openFarm();
  await farm.signIn();
  const created = await (await sendJson("/api/products", chemical)).json();
  // Gives the refused fields or, when there are none, the status, so one helper serves both
  // outcomes. Each call starts from the product as created, by volume, and not from the last
  // change.
  const change = async (changes: object) => {
    const answer = await sendJson(`/api/products/${created.id}`, { ...created, ...changes }, "PUT");
    return (await answer.json()).fields ?? answer.status;
  };
  // Nothing is written down yet, so the kind of unit may still change.
  expect(await change({ unit_type: "weight" })).toBe(200);
  const { id } = farm.visit().create("ProductPurchase", {
    amount: 4,
    amountUnit: "POUND",
    cost: 20,
    costRate: "TOTAL",
    cropYear: 2025,
    date: "2025-04-01",
    product: created.id,
  });
  expect(await change({ unit_type: "volume" })).toEqual({ unit_type: "in use" });
  // Other fields may change during that time, but the weight has to be sent again, or the form
  // would ask for volume.
  expect(await change({ name: "Barn mix", unit_type: "weight" })).toBe(200);
  farm.visit().remove("ProductPurchase", id);
  expect(await change({ unit_type: "volume" })).toBe(200);
});

// Each case spoils the form so that exactly one field is to be named. In the last one, 60 and "50"
// make 110 percent together, and the nitrogen is blamed.
it.each([
  [{ name: " " }, "name"],
  [{ chemical_type: "choose type..." }, "chemical_type"],
  [{ density: "heavy" }, "density"],
  [{ unit_type: "rate" }, "unit_type"],
  [{ type: "seed" }, "commodity_id"],
  [{ type: "water" }, "type"],
  [{ type: "fertilizer", percent_nitrogen: 60, percent_potash: "50" }, "percent_nitrogen"],
])("refuses %o", async (wrong, field) => {
  const farm = await openFarm();
  await farm.signIn();
  const refused = await sendJson("/api/products", { ...chemical, ...wrong });
  expect(refused.status).toBe(400);
  expect(Object.keys((await refused.json()).fields)).toEqual([field]);
});
