/*
 * Checks what each role can read and change by sending real requests to a farm opened for the
 * test. A case signs in with a role, asks over REST or GraphQL, and compares the answer with a
 * status or with the records, which the test reads directly. Those direct reads bypass the role,
 * so they show what was really stored.
 */
import { expect, it } from "vitest";
import { type Farm, openFarm } from "../../test/farm.ts";
import { ask, sendJson } from "../../test/requests.ts";
import type { Role } from "./person.ts";

/**
 * Gives the parsed body, or the bare status after a refusal, so that a test can compare the result
 * with 403.
 */
const read = async (path: string) => {
  const response = await fetch(`/v2.0${path}`);
  return response.ok ? response.json() : response.status;
};
/** The answer to a question, or the status of its refusal. */
const answer = async (query: string) => {
  const { data, errors } = await ask(`{ answer: ${query} }`);
  return errors ? errors[0].extensions.status : data.answer;
};

const thisYear = new Date().getFullYear();
const money = {
  agreements: "getAgreements { id }",
  contracts: "getCashContracts { totalContracts }",
  marketing: "getAllMarketedCrops { id }",
  "profit and loss": `getProfitAndLossForYear(cropYear: ${thisYear}) { costTotal }`,
};
const inputCosts = `getProductPurchaseSummary(year: ${thisYear}) { costTotal }`;

// The flags say what differs between the roles: inputs whether costs of inputs are told, isFarmer
// whether loads can be read and edited.
it.each<[Role, { inputs: boolean; isFarmer: boolean }]>([
  ["manager", { inputs: true, isFarmer: true }],
  ["contributor", { inputs: false, isFarmer: true }],
  ["service_provider", { inputs: false, isFarmer: false }],
])("tells a %s nothing that the farm earns or pays", async (role, { inputs, isFarmer }) => {
  const farm = await openFarm();
  // The price has to be above zero, or hiding and keeping it could not be told from having none.
  const [load] = farm.records().list("Load", { price: (price: unknown) => Number(price) > 0 });
  await farm.signIn(role);
  for (const [area, question] of Object.entries(money)) {
    // The area is in the pair so that a failure names it.
    expect([area, await answer(question)]).toEqual([area, 403]);
  }
  const activities = await answer(
    `getActivities(cropYear: ${thisYear - 1}) { inputCostTotal totalCostTotal inputs { inputCostPerUnit } }`,
  );
  const told = JSON.stringify(activities);
  // The total has to appear as null at least once, so an empty list of activities would fail here.
  // The next check then rules out a number, quoted or not.
  expect(told).toMatch(/"totalCostTotal":null/);
  expect(told).not.toMatch(/"totalCostTotal":"?\d/);
  expect(/"inputCost(Total|PerUnit)":"?\d/.test(told)).toBe(inputs);
  expect((await answer(inputCosts)) === 403).toBe(!inputs);
  // They choose from these where they log work.
  expect(await answer('getProducts(search: "urea") { name }')).not.toHaveLength(0);
  expect(await read("/api/product_recipes")).not.toHaveLength(0);

  const loads = await read("/api/inventory_transactions");
  // For the service provider the case ends with this refusal.
  if (!isFarmer) return expect(loads).toBe(403);
  expect(loads.filter(({ price }: { price: unknown }) => price !== null)).toEqual([]);
  const path = `/api/inventory_transactions/${load?.id}`;
  // Sends back the null that this role is shown as the price. The moisture becomes 14, but the
  // stored price has to survive, or such an edit would wipe it.
  await sendJson(path, { moisture: 14, price: null }, "PUT");
  expect(farm.records().get("Load", load?.id)).toMatchObject({ moisture: 14, price: load?.price });
});

it("offers managers the reports that hold no money, and no alerts about sales", async () => {
  const farm = await openFarm();
  const { id: user } = farm.visit("manager").person;
  // Was left when managers could still see the marketing.
  const alert = { body: "", data: {}, title: "Corn is up", type: "market-prices", user };
  // Written straight into the records and addressed to this manager, so only the reading can hold
  // it back.
  farm.records().create("UserNotification", alert);
  await farm.signIn("manager");
  const reports = await read("/planner/reports/definitions");
  // The order counts too: a report that is added or moved for managers changes this list.
  expect(reports.map(({ id }: { id: string }) => id)).toEqual([
    "field-season",
    "activities",
    "inputs-applied",
    "work-by-person",
    "loads-by-buyer",
  ]);
  const columns = reports.flatMap(({ columns = [] }: { columns?: { id: string }[] }) =>
    columns.map(({ id }) => id),
  );
  expect(columns).not.toContain("price");
  const { data } = await ask("{ getUserNotifications { title } }", {}, "notifications");
  expect(JSON.stringify(data)).not.toContain("Corn is up");
});

it("tells only those who may see money what a field's season has cost", async () => {
  const farm = await openFarm();
  // Signs in again on the same farm, so both roles ask about the same data. "Date" proves that a
  // report came, because a bare status such as 403 contains none of the three texts.
  const columnsOf = async (role: Role) => {
    await farm.signIn(role);
    const query = `id=field-season&format=json&year=${thisYear - 1}`;
    const told = JSON.stringify(await read(`/planner/reports/download?${query}`));
    return ["Date", "Cost", "$"].map((text) => told.includes(text));
  };
  expect(await columnsOf("admin")).toEqual([true, true, true]);
  expect(await columnsOf("manager")).toEqual([true, false, false]);
});

// The number is how many preferences are stored afterwards.
it.each<[Role, number]>([
  ["admin", 1],
  ["marketing_advisor", 1],
  ["manager", 0],
  ["contributor", 0],
])("lets those who market the grain choose what the advisor tells: %s", async (role, stored) => {
  const farm = await openFarm();
  const { id } = farm.visit().records.demand("Enterprise", farm.records().farm);
  farm.records().update("Enterprise", id, { features: ["zenthra_plus"] });
  await farm.signIn(role);
  const change = `mutation ($input: ZenthraPlusRecommendationsPreferenceInput!) {
    setZenthraPlusRecommendationsPreference(input: $input) { success } }`;
  const input = { enabled: false, id: 11, year: thisYear };
  await ask(change, { input }, "zenthra-plus");
  // The mutation's answer is not looked at; the records tell whether it took effect, 1 for the
  // admin and 0 for the manager.
  expect(farm.records().list("AdvisorPreference")).toHaveLength(stored);
});

const count = (farm: Farm) =>
  ["CashContract", "GrainBuyer", "Load", "ScaleTicket"].map(
    (type) => farm.records().list(type).length,
  );

it("lets outside advisors read loads and buyers, and keep the contracts with their tickets", async () => {
  const farm = await openFarm();
  await farm.signIn("marketing_advisor");
  const before = count(farm);
  for (const path of ["/api/inventory_transactions", "/api/buyers"]) {
    const [first] = await read(path);
    expect((await fetch(`/v2.0${path}/${first.id}`, { method: "DELETE" })).status).toBe(403);
    expect((await sendJson(path, {})).status).toBe(403);
  }
  // Both paths refused a removal and a new entry, so all four counts have to be as before.
  expect(count(farm)).toEqual(before);
  const [contract] = farm.records().list("CashContract");
  // The role's own right to scale tickets is only to read, while it has every right to contracts.
  // The ticket names a contract, and is removed again by the id that comes back.
  const { data } = await ask(
    `mutation ($input: ScaleTicketInput!) { createScaleTicket(input: $input) { scaleTicket { id } } }`,
    { input: { contractId: contract?.id, date: `${thisYear}-05-04`, netAmount: 10 } },
  );
  const { id } = data.createScaleTicket.scaleTicket;
  const removal = await ask(`mutation { deleteScaleTicket(id: ${id}) { ok } }`);
  expect(removal.data.deleteScaleTicket.ok).toBe(true);
});
