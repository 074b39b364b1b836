/*
 * Runs documents through the two directive transforms, and compares the printed result with the
 * expected text. The transforms judge by what the cache holds of the farm and the user, so the
 * tests change features and permissions there and resolve the same documents again. The last test
 * sends malformed directives through the real client instead.
 */
import { openSignedInFarm } from "@test/openSignedInFarm";
import { type DocumentNode, parse, print } from "graphql";
import { afterEach, beforeEach, describe, expect, it } from "vitest";
import { authentication } from "@/context/auth";
import { defaultCache } from "../cache";
import { marketingClient } from "../clients";
import { GET_CURRENT_ENTERPRISE } from "../enterprise";
import type { UserFeaturePolicy } from "../users";
import { requiresFeatureDirective, requiresPermissionDirective } from "./index";

/**
 * Writes into the cached farm itself, so the farm must have been read first.
 */
const setFeatures = (features: string[]) => {
  const enterprise = defaultCache.readQuery({ query: GET_CURRENT_ENTERPRISE })?.currentEnterprise;
  defaultCache.modify({
    id: defaultCache.identify({ ...enterprise }),
    fields: { features: () => features },
  });
};

/**
 * Takes the user from the sign-in, to find the cached record whose policy is replaced.
 */
const setPermissions = async (permissions: UserFeaturePolicy[]) => {
  const { data } = await authentication();
  defaultCache.modify({
    id: defaultCache.identify({ ...data?.currentUser }),
    fields: { policy: () => ({ eid: 1, permissions }) },
  });
};

beforeEach(async () => {
  await openSignedInFarm();
  // Without this the cache would hold no farm for `setFeatures` to change.
  await marketingClient.query({ query: GET_CURRENT_ENTERPRISE });
});

afterEach(() => marketingClient.clearStore());

const transform = requiresFeatureDirective.concat(requiresPermissionDirective);
const resolve = (document: DocumentNode) => print(transform.transformDocument(document));
/**
 * Parsing and printing evens out the layout, so only the content is compared.
 */
const same = (text: string) => print(parse(text));

describe("a field that needs a feature or a right", () => {
  const needsFeature = parse(`{
    getActivities @requiresFeature(feature: "activities") { id }
    currentEnterprise { id }
  }`);
  const needsRight = parse(`{
    getActivities @requiresPermission(feature: "activities", actions: ["read", "write"]) { id }
  }`);
  const needsBoth = parse(`query ($hide: Boolean!) {
    getTractors
      @skip(if: $hide)
      @requiresFeature(feature: "equipment")
      @requiresPermission(feature: "equipment", actions: ["read"]) { id }
  }`);

  it("is asked for where the farm has the feature, else left out", () => {
    setFeatures(["activities"]);
    expect(resolve(needsFeature)).toBe(same("{ getActivities { id } currentEnterprise { id } }"));
    // The answer follows the farm, not the first time that the document was used.
    setFeatures([]);
    expect(resolve(needsFeature)).toBe(
      same("{ getActivities @skip(if: true) { id } currentEnterprise { id } }"),
    );
  });

  it("is asked for where the user may do all of it, else left out", async () => {
    await setPermissions([{ feature: "activities", actions: ["read", "write"] }]);
    expect(resolve(needsRight)).toBe(same("{ getActivities { id } }"));
    // One missing action of the two is enough to leave the field out.
    await setPermissions([{ feature: "activities", actions: ["read"] }]);
    expect(resolve(needsRight)).toBe(same("{ getActivities @skip(if: true) { id } }"));
  });

  it("is skipped once where both are missing", async () => {
    setFeatures([]);
    await setPermissions([]);
    expect(resolve(needsBoth)).toBe(
      same("query ($hide: Boolean!) { getTractors @skip(if: true) { id } }"),
    );
  });

  it("is left out where it doesn't say what it needs", () => {
    setFeatures(["activities"]);
    // The farm does have activities here, so it is the missing argument alone that leaves the
    // field out.
    expect(resolve(parse("{ getActivities @requiresFeature { id } }"))).toBe(
      same("{ getActivities @skip(if: true) { id } }"),
    );
  });
});

it.each([
  ['@requiresFeature(feature: "goat_herding")', "must be one of the following values"],
  ['@requiresPermission(feature: "goats", actions: ["read"])', 'Invalid feature: "goats'],
  ['@requiresPermission(feature: "fields", actions: [])', "actions"],
])("refuses a document with %s before it is sent", async (directive, message) => {
  const query = parse(`{ currentEnterprise ${directive} { id } }`);
  // The async wrapper turns an error thrown at once into a rejection, so both ways of failing are
  // caught.
  await expect(async () => marketingClient.query({ query })).rejects.toThrow(message);
});
