/*
 * Tests what the signed-in user may do and how a password is changed, on a farm opened anew for
 * each test. The permission tests put a policy straight into the cached user, as
 * `hasPolicyPermissions` reads only the cache; the password test sends its mutation to the server.
 */
import { openSignedInFarm } from "@test/openSignedInFarm";
import { afterEach, beforeEach, describe, expect, it } from "vitest";
import { authentication } from "@/context/auth";
import { defaultCache } from "../cache";
import { getRefusal, restClient } from "../clients";
import {
  hasPolicyPermissions,
  type UserAccessType,
  type UserFeature,
  updatePassword,
} from "./index";

beforeEach(async () => {
  await openSignedInFarm();
});

// Otherwise the cached user and policy would reach into the next test.
afterEach(() => restClient.clearStore());

describe("the permission policy", () => {
  beforeEach(async () => {
    // The user must be cached first, as `modify` changes only an entry that exists.
    const { data } = await authentication();
    const permissions = [{ feature: "activities", actions: ["read", "write"] }];
    defaultCache.modify({
      id: defaultCache.identify({ ...data?.currentUser }),
      fields: { policy: () => ({ eid: 1, permissions }) },
    });
  });

  // One missing action refuses the whole request, as "delete" does beside a granted "read". An
  // area without an entry grants nothing.
  it.each<[UserFeature, UserAccessType[], boolean]>([
    ["activities", ["read"], true],
    ["activities", ["read", "write"], true],
    ["activities", ["delete"], false],
    ["activities", ["delete", "read"], false],
    ["marketing", ["read"], false],
  ])("on %s with %j answers %s", (feature, actions, expected) => {
    expect(hasPolicyPermissions(feature, actions)).toBe(expected);
  });

  it("grants nothing once nobody is signed in", async () => {
    await restClient.clearStore();
    expect(hasPolicyPermissions("activities", ["read"])).toBe(false);
  });

  it("refuses what no policy speaks of", () => {
    // Written elsewhere, as in a query's directive.
    const ask = (feature: unknown, actions: unknown) => () =>
      Reflect.apply(hasPolicyPermissions, undefined, [feature, actions]);
    expect(ask("goats", ["read"])).toThrow(/^Invalid feature: "goats\. Must be one .*_assignee"$/);
    for (const feature of ["", null]) expect(ask(feature, ["read"])).toThrow();
    // Four actions are one more than the schema takes, though each is a known one.
    for (const actions of [[], undefined, ["test"], ["read", "read", "read", "read"]]) {
      expect(ask("activities", actions)).toThrow();
    }
  });
});

describe("a new password", () => {
  const change = (currentPassword: string, newPassword: string) =>
    restClient.mutate({
      mutation: updatePassword,
      variables: { input: { currentPassword, newPassword } },
    });

  it("is taken by the server or refused with the field at fault", async () => {
    // The refusal arrives as a rejection, which `getRefusal` turns into the fields at fault.
    const refusal = await change("harvest42", "short").catch(getRefusal);
    expect(refusal).toMatchObject({ fields: { newPassword: "min-length" } });
    // The refused attempt has changed nothing, so the same current password still holds.
    const { data } = await change("harvest42", "planting season");
    expect(data?.updatePassword).toMatchObject({ ok: true });
  });
});
