import { beforeEach, describe, expect, it } from "vitest";
import { type Farm, openFarm } from "../../../test/farm.ts";
import { ask } from "../../../test/requests.ts";
import type { ActivityValues } from "../activities/activityRecords.ts";
import type { ImportedInput, ProductMatch } from "./productMatches.ts";

let farm: Farm;

beforeEach(async () => {
  farm = await openFarm();
  await farm.signIn();
});

const isConnected = async (id: string) => {
  const { data } = await ask("{ getIntegrations { id enabled } }");
  return data.getIntegrations.find((one: { id: string }) => one.id === id).enabled;
};

describe("a provider", () => {
  it("is connected on its own page, imports fields once, and is left again", async () => {
    const importFields = () =>
      ask("mutation { createFieldFromMachineData(provider: CNHI) { ok } }");
    expect((await importFields()).errors[0].message).toBe("not connected");

    const address = "/v2.0/integrations/cnhi/connect";
    expect(await (await fetch(address)).text()).toContain("Allow access");
    expect(await isConnected("cnhi")).toBe(false);
    const answer = await fetch(address, { method: "POST", redirect: "manual" });
    expect(answer.headers.get("Location")).toBe("/#settings/connections/cnhi");
    expect(await isConnected("cnhi")).toBe(true);

    const fields = () => farm.records().list("Field", { provider: "CNHI" });
    await importFields();
    const imported = fields();
    expect(imported).toHaveLength(2);
    await importFields();
    const outlines = fields().map(({ geometry }) => JSON.stringify(geometry));
    expect(new Set(outlines).size).toBe(outlines.length);

    await ask('mutation { revokeIntegration(id: "cnhi") { ok } }');
    expect(await isConnected("cnhi")).toBe(false);
  });

  it("is connected only by who may", async () => {
    await farm.signIn("contributor");
    const answer = await fetch("/v2.0/integrations/cnhi/connect", { redirect: "manual" });
    expect(answer.status).toBe(403);
  });
});

describe("a name that nobody could guess", () => {
  it("is matched by somebody, and recorded work follows when that is wanted", async () => {
    const [match] = farm.records().list<ProductMatch>("MachineDataProductMatch", {
      search: "32-0-0",
    });
    const [water] = farm.records().list("WaterProduct");
    const productsOf = () =>
      farm
        .records()
        .list<ActivityValues>("Activity")
        .flatMap(({ inputs }) => inputs)
        .filter((input: ImportedInput) => input.machineDataName === match.search)
        .map(({ product }) => product);
    const set = (rewriteHistory: boolean, productId = water.id) =>
      ask(`mutation { setMachineDataProductMatch(matchId: ${match.id}, productId: ${productId},
        rewriteHistory: ${rewriteHistory}) { match { expectedProduct { id } matchedProduct { name } } } }`);

    const before = productsOf();
    const { data } = await set(false);
    expect(data.setMachineDataProductMatch.match).toEqual({
      expectedProduct: null,
      matchedProduct: { name: "Water" },
    });
    expect(productsOf()).toEqual(before);
    await set(true);
    expect(productsOf()).toEqual(before.map(() => water.id));

    const [seed] = farm.records().list("SeedProduct");
    expect((await set(true, seed.id)).errors[0].extensions.fields).toEqual({
      productId: "invalid",
    });
  });
});
