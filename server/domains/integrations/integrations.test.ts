/*
 * Tests the integrations through the same requests that a browser sends: the consent page of a
 * provider, the import of land and work, the choice of what stays out, and the matching of product
 * names. The helpers send a request or read the farm's records, and most checks compare what was
 * there before with what is there after. Imports of work finish later than the request that starts
 * them, so those tests wait for the alert that reports the end.
 */
import { beforeEach, describe, expect, it } from "vitest";
import { type Farm, openFarm } from "../../../test/farm.ts";
import { ask } from "../../../test/requests.ts";
import type { ImportedWork, ProductMatch } from "../machineData/productMatches.ts";

/**
 * Opened anew and signed in before each test. The helpers look it up when they are called, so they
 * work on the farm of the running test.
 */
let farm: Farm;

beforeEach(async () => {
  farm = await openFarm();
  await farm.signIn();
});

/**
 * An integration without a connection has no status of its own, so "not connected" stands in for
 * it here.
 */
const readStatus = async (id: string) => {
  const { data } = await ask("{ getIntegrations { id enabled status } }");
  const { enabled, status } = data.getIntegrations.find((one: { id: string }) => one.id === id);
  return enabled ? status : "not connected";
};

/** Fills in the form on a provider's page, and gives the address to which that leads. */
const answer = async (id: string, values: Record<string, string>) => {
  const response = await fetch(`/v2.0/integrations/${id}/connect`, {
    body: new URLSearchParams(values),
    method: "POST",
    redirect: "manual",
  });
  // The redirect isn't followed, so its target can still be read from the header.
  return response.headers.get("Location");
};
/**
 * Consent to both kinds of data. Leaving out "work" is enough to end in MISSING_PERMISSION.
 */
const everything = { answer: "allow", fields: "on", work: "on" };

/**
 * Takes the signed-in person's notifications only, each as one text, so that a check can look at
 * title and body together.
 */
const listAlerts = () =>
  farm
    .records()
    .list("UserNotification", { user: farm.visit().person.id })
    .map(({ body, title }) => `${title}: ${body}`);

describe("a provider", () => {
  it("is allowed, partly allowed or refused on its own page, and left again", async () => {
    const address = "/v2.0/integrations/cnhi/connect";
    expect(await (await fetch(address)).text()).toContain("Allow access");
    expect(await readStatus("cnhi")).toBe("not connected");
    const back = "/#settings/connections";

    const refused = `${back}?integration_id=cnhi&integration_status=UNAUTHENTICATED`;
    // Both boxes are ticked on purpose: a refusal has to win over them and leave no connection
    // behind.
    expect(await answer("cnhi", { answer: "refuse", fields: "on", work: "on" })).toBe(refused);
    expect(await readStatus("cnhi")).toBe("not connected");

    const partly = `${back}?integration_id=cnhi&integration_status=MISSING_PERMISSION`;
    // Partial consent does make a connection, but one whose status tells that something is
    // missing.
    expect(await answer("cnhi", { answer: "allow", fields: "on" })).toBe(partly);
    expect(await readStatus("cnhi")).toBe("MISSING_PERMISSION");

    // Answering once more repairs the connection that is there, and the way back now leads to the
    // provider's own settings.
    expect(await answer("cnhi", everything)).toBe(`${back}/cnhi`);
    expect(await readStatus("cnhi")).toBe("OK");
    await ask('mutation { revokeIntegration(id: "cnhi") { ok } }');
    expect(await readStatus("cnhi")).toBe("not connected");
  });

  it("is connected only by who may", async () => {
    await farm.signIn("contributor");
    const response = await fetch("/v2.0/integrations/cnhi/connect", { redirect: "manual" });
    expect(response.status).toBe(403);
  });

  it("gives nothing while it doesn't accept the farm, and its land once", async () => {
    const importFields = (provider: string) =>
      ask(`mutation { createFieldFromMachineData(provider: ${provider}) { ok } }`);
    // The two providers are refused with different words, so a missing connection can be told from
    // one that isn't accepted.
    expect((await importFields("CNHI")).errors[0].message).toBe("not connected");
    expect((await importFields("CLIMATE")).errors[0].message).toBe("not authorised");

    const count = () => farm.records().list("Field", { source: "LEAF" }).length;
    // Counted beforehand because the opened farm may already have fields from this source; only
    // the difference belongs to the import.
    const before = count();
    await importFields("JOHN_DEERE");
    const imported = count() - before;
    expect(imported).toBeGreaterThan(0);
    await importFields("JOHN_DEERE");
    // The second import finds the same land and adds nothing, yet it still reports, with 0 new
    // fields.
    expect(count() - before).toBe(imported);
    expect(listAlerts().slice(-2)).toEqual([
      expect.stringContaining(`${imported} new fields from John Deere Operations Center.`),
      expect.stringContaining("0 new fields from John Deere Operations Center."),
    ]);
  });
});

it("keeps out the farm's own fields alone", async () => {
  const [own] = farm.records().list("Field");
  // A person's id belongs to no field. It plays the part of a field that was deleted after the
  // page was read, and must not end up in the config.
  const [other] = farm.records().list("Person");
  const fields = [own, other].map((one) => `{ id: ${one!.id}, enabled: false }`);
  await ask(
    `mutation { setMachineDataImportConfig(id: "myjohndeere", fields: [${fields}]) { ok } }`,
  );
  const [config] = farm.records().list("ImportConfig", { integration: "myjohndeere" });
  expect(config).toMatchObject({ excludedFields: [own!.id] });
});

describe("recorded work", () => {
  // Last year is over, so its last day can't run into the limit on end dates.
  const lastYear = new Date().getFullYear() - 1;
  const importYear = async () => {
    // The count has to be taken before the request. The mutation answers before the work is in,
    // and one alert more than this is the sign that the import has ended.
    const before = listAlerts().length;
    await ask(`mutation { importMachineDataOperationsWithinDateRange(provider: JOHN_DEERE,
      startDate: "${lastYear}-01-01", endDate: "${lastYear}-12-31", reprocess: true) { ok } }`);
    await expect.poll(() => listAlerts().length).toBe(before + 1);
    return listAlerts().at(-1);
  };
  // Only activities from a machine carry a key, so what the farm wrote down itself falls away.
  const listWork = () =>
    farm
      .records()
      .list<ImportedWork>("Activity")
      .filter(({ machineDataKey }) => machineDataKey);

  it("comes in once, beside what the farm has written down itself", async () => {
    const plantings = () => {
      const [type] = farm.records().list("ActivityType", { category: "PLANTING" });
      return farm.records().list("Activity", { type: type!.id }).length;
    };
    // The number of plantings has to stay the same: the recorded ones are to be recognised as
    // those the farm has already, while other work does come in.
    const before = plantings();
    const outcome = await importYear();
    const work = listWork();
    expect(work.length).toBeGreaterThan(0);
    expect(outcome).toContain(`${work.length} new activities came in.`);
    expect(plantings()).toBe(before);
    // The same year once more, even with reprocess set, brings nothing new and leaves the number
    // of activities as it was.
    expect(await importYear()).toContain("There was no new work in these days.");
    expect(listWork()).toHaveLength(work.length);
  });

  it("brings crops and yields to land of which the farm knows nothing yet", async () => {
    const { records } = farm.visit();
    // Without crops the import can't attach work to what the farm has written down, and has to add
    // each crop itself.
    for (const { id } of records.list("Crop")) farm.visit().remove("Crop", id);
    await importYear();
    const crops = farm.records().list("Crop");
    expect(crops.length).toBeGreaterThan(10);
    const harvested = crops.filter(({ yieldStoredAmount }) => yieldStoredAmount);
    expect(harvested.length).toBeGreaterThan(10);
    // Exactly one layer for a harvested crop: the map of its yield comes in with the amount, and
    // not twice.
    expect(farm.records().list("FieldLayer", { crop: harvested[0]!.id })).toHaveLength(1);
  });

  it("stays out for the fields and the kinds of work that are excluded", async () => {
    // Planting needn't be excluded: the farm has those activities already, so with these three
    // kinds left out nothing new remains.
    const categories = ["FERTILIZING", "HARVESTING", "SPRAYING"].map(
      (one) => `{ category: "${one}", enabled: false }`,
    );
    await ask(
      `mutation { setMachineDataImportConfig(id: "myjohndeere", activityTypeCategories: [${categories}]) { ok } }`,
    );
    expect(await importYear()).toContain("There was no new work in these days.");
  });
});

it("takes in the work on land that came in by itself a moment before", async () => {
  const visit = farm.visit();
  // Written straight into the records, because the mutation would set importedUntil to today when
  // automatic import is first switched on. With the start of last year there is finished work to
  // find.
  visit.records.create("ImportConfig", {
    enableAutomaticFieldImport: true,
    enableAutomaticImport: true,
    importedUntil: `${new Date().getFullYear() - 1}-01-01`,
    integration: "myjohndeere",
  });
  visit.startImport("automatic", "myjohndeere", { integration: "myjohndeere" });
  await ask("{ getIntegrations { id } }");
  await expect.poll(() => listAlerts().at(-1)).toContain("New work from John Deere");
  const land = farm.records().list("Field", { provider: "JOHN_DEERE" });
  // The activities on the new fields alone. Work on land the farm had before would prove nothing
  // about the order of the two imports.
  const worked = farm.records().relatedToAny(
    "Activity",
    "field",
    land.map(({ id }) => id),
  );
  expect(land.length).toBeGreaterThan(0);
  // More activities than fields means that the land was there in time for its work to be found.
  expect(worked.length).toBeGreaterThan(land.length);
});

describe("a name that nobody could guess", () => {
  it("is matched, corrected and given up, and the costs of recorded work follow", async () => {
    const findMatch = (search: string) =>
      farm.records().list<ProductMatch>("MachineDataProductMatch", { search })[0]!;
    const match = findMatch("32-0-0");
    // An activity in which the name still stands among the unidentified inputs, so that the match
    // has something to change.
    const [work] = farm
      .records()
      .list<ImportedWork>("Activity")
      .filter(({ unidentified }) =>
        unidentified?.some(({ machineDataName }) => machineDataName === match.search),
      );
    // Reads cost and inputs together, so that one comparison shows whether anything about the
    // activity has changed.
    const readWork = async () => {
      const { data } = await ask(
        `{ getActivity(id: ${work!.id}) { inputCostTotal inputs { product { id name } } } }`,
      );
      return data.getActivity;
    };
    const set = (product: string | null, rewriteHistory = true) => {
      // Null skips the search for a product and is written into the mutation as null, which gives
      // the match up.
      const productId =
        product && farm.records().list("FertilizerProduct", { name: product })[0]!.id;
      return ask(`mutation { setMachineDataProductMatch(matchId: ${match.id}, productId: ${productId},
        rewriteHistory: ${rewriteHistory}) { match { expectedProduct { id } matchedProduct { name } } } }`);
    };

    const before = await readWork();
    // Without rewriting history the match takes the product, but the activity that is already
    // there keeps its inputs and its cost.
    const { data } = await set("UAN 32%", false);
    expect(data.setMachineDataProductMatch.match).toEqual({
      expectedProduct: null,
      matchedProduct: { name: "UAN 32%" },
    });
    expect(await readWork()).toEqual(before);

    await set("UAN 32%");
    const matched = await readWork();
    // The input that has just been identified is added behind the others.
    expect(matched.inputs.at(-1).product.name).toBe("UAN 32%");
    expect(Number(matched.inputCostTotal)).toBeGreaterThan(Number(before.inputCostTotal));
    await set("Starter 10-34-0");
    const corrected = await readWork();
    // A correction replaces the product of the same input. A second input would make the list
    // longer and count the cost twice.
    expect(corrected.inputs).toHaveLength(matched.inputs.length);
    expect(Number(corrected.inputCostTotal)).toBeGreaterThan(Number(matched.inputCostTotal));
    await set(null);
    // Giving the match up takes the activity back to its first state, cost and inputs alike.
    expect(await readWork()).toEqual(before);

    // This product is measured in another kind of unit than the match, so the choice is refused.
    expect((await set("Potash")).errors[0].extensions.fields).toEqual({ productId: "invalid" });
  });
});
