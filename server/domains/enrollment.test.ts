/*
 * Plays out enrollment with partners and the advisors' consent on a farm that each test opens for
 * itself. Requests go in by GraphQL and HTTP, while the outcome is read from the farm's records,
 * its mails and its features. The answers depend on who is signed in, so the order of the sign-ins
 * is part of each test.
 */
import { expect, it } from "vitest";
import { type Farm, openFarm } from "../../test/farm.ts";
import { ask, sendJson } from "../../test/requests.ts";
import { sampleConsentToken } from "../sample/advisor.ts";

/**
 * A name that no field bears gives undefined instead of an error.
 */
const idsOf = (farm: Farm, ...names: string[]) =>
  names.map((name) => farm.records().list("Field", { name })[0]?.id);

const enroll = (client: string, fields: unknown[], details = {}) =>
  ask(
    `mutation ($fields: [Int], $details: JSONObject, $client: String!) {
      enrollEnterpriseInCarbon(fields: $fields, details: $details, client: $client) { ok }
    }`,
    { client, details, fields },
  );

const featuresOf = async () =>
  (await ask("{ currentEnterprise { features } }")).data.currentEnterprise.features;

it("shares the chosen fields and no others, and tells by mail which", async () => {
  const farm = await openFarm();
  await farm.signIn("contributor");
  // An empty choice passes the checks on fields, so this refusal is owed to the role.
  expect((await enroll("nori", [])).status).toBe(403);

  await farm.signIn();
  const fields = idsOf(farm, "Home Quarter", "The Half");
  expect((await enroll("soils", fields)).status).toBe(400);
  // The partner doesn't take this one.
  expect((await enroll("nori", idsOf(farm, "Home Quarter", "Nelson East"))).status).toBe(400);
  // Both refusals must come before the first write: neither a record nor the feature may be left
  // behind.
  expect(farm.records().list("Enrollment")).toEqual([]);
  expect(await featuresOf()).not.toContain("nori_carbon");

  expect((await enroll("nori", fields)).data.enrollEnterpriseInCarbon.ok).toBe(true);
  expect(farm.records().list("Enrollment")).toMatchObject([{ client: "nori", fields }]);
  expect(farm.mails).toMatchObject([
    { to: "ruth@example.com", text: "These field boundaries are shared: Home Quarter, The Half" },
  ]);
  expect(await featuresOf()).toContain("nori_carbon");
});

it("lets a person correct what they have shared, and nobody else", async () => {
  const farm = await openFarm();
  await farm.signIn();
  const [first, second] = idsOf(farm, "Nelson East", "Nelson West");
  await enroll("ostrand", [first]);
  await enroll("ostrand", [first]);
  // The same choice sent twice changes nothing and so sends no second mail.
  expect(farm.mails).toHaveLength(1);
  await enroll("ostrand", [second]);
  expect(farm.mails).toHaveLength(2);

  await farm.signIn("manager");
  expect((await enroll("ostrand", [first])).status).toBe(409);
  expect(farm.records().list("Enrollment")).toMatchObject([{ fields: [second] }]);
});

it("lets advisors in and keeps them out, as those who run the farm answer their request", async () => {
  const farm = await openFarm();
  const answer = async (consent: unknown, token = sampleConsentToken) =>
    (await sendJson("/users/zenthra_plus/consent", { consent, token })).status;
  // Signs the usual person in again at the end, because the answers that follow are given in that
  // person's name.
  const mayAdvise = async () => {
    await farm.signIn("marketing_advisor");
    const { status } = await fetch("/v2.0/users/me");
    await farm.signIn();
    return status === 200;
  };

  await farm.signIn("contributor");
  expect(await answer(false)).toBe(403);
  await farm.signIn();
  expect(await answer("false")).toBe(400);
  expect(await answer(false, "made-up")).toBe(404);
  // None of the three refused answers may have changed what the advisor can do.
  expect(await mayAdvise()).toBe(true);

  expect(await answer(false)).toBe(200);
  expect(await mayAdvise()).toBe(false);
  expect(await featuresOf()).not.toContain("zenthra_plus");
  expect(await answer(true)).toBe(200);
  expect(await mayAdvise()).toBe(true);
  expect(await featuresOf()).toContain("zenthra_plus");
});
