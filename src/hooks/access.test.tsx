/*
 * Tests the hooks that decide what a user may see: the farm's features, the user's rights, and the
 * two combined for access to a page. A fake farm answers the requests, while `signIn` fills the
 * Apollo cache beforehand, so that most hooks can be judged on their first render. Tests that skip
 * `signIn` show what the hooks say while the farm is unknown.
 */
import { type Farm, openFarm } from "@test/farm";
import { act, render, renderHook, screen, waitFor } from "@testing-library/react";
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { defaultCache } from "@/collection/graphql/cache";
import { marketingClient } from "@/collection/graphql/clients";
import { GET_CURRENT_ENTERPRISE } from "@/collection/graphql/enterprise";
import { AuthContextProvider, authentication } from "@/context/auth";
import { sharedState } from "@/context/auth/sharedState";
import { History } from "@/lib/history";
import {
  useCurrentEnterprise,
  useEnterpriseFeature,
  useFeatureAndPermissionAccess,
  useFeatureRedirect,
  useIntegrations,
  usePermissions,
  withPermissions,
} from "./index";

let farm: Farm;

beforeEach(async () => {
  farm = await openFarm();
});

// The cache is shared by all tests here; a user or farm left in it would answer for the next one.
afterEach(async () => {
  await marketingClient.clearStore();
  vi.restoreAllMocks();
});

const wrapper = AuthContextProvider;

/**
 * Loads the user and then the farm, and overwrites the farm's features in the cache. The order
 * matters: `modify` can only change a record that is already stored.
 */
const signIn = async (role: Parameters<Farm["signIn"]>[0], features: string[]) => {
  await farm.signIn(role);
  await authentication();
  const { data } = await marketingClient.query({ query: GET_CURRENT_ENTERPRISE });
  defaultCache.modify({
    id: defaultCache.identify({ ...data?.currentEnterprise }),
    fields: { features: () => features },
  });
};

describe("a feature of the farm", () => {
  it("is neither there nor missing until the farm is known", async () => {
    const { result } = renderHook(() => useEnterpriseFeature("fields"), { wrapper });
    // Undefined, not false: a caller must be able to tell "not known yet" from "not there".
    expect(result.current).toBeUndefined();
    await waitFor(() => expect(farm.requests).toHaveLength(1));
    // Nobody is signed in, so nobody's farm is asked for.
    expect(farm.requests[0]?.operation).toBe("GET /v2.0/users/me");
  });

  it("is told from the cached record, by any key", async () => {
    await signIn("admin", ["fields"]);
    const ask = (key: string) =>
      renderHook(() => useEnterpriseFeature(key), { wrapper }).result.current;
    // Read straight after the first render, without waiting, so the answers must come from the
    // cache.
    expect([ask("fields"), ask("BLAH")]).toEqual([true, false]);
  });

  it("is unknown again as soon as the person signs out", async () => {
    await signIn("admin", ["fields"]);
    const { result } = renderHook(() => useEnterpriseFeature("fields"), { wrapper });
    expect(result.current).toBe(true);
    // The farm's record is still cached at this point; the flag alone must hide it.
    act(() => {
      sharedState({ isLoggingOut: true });
    });
    expect(result.current).toBeUndefined();
    // This state outlives the test, so it is put back by hand.
    sharedState({ isLoggingOut: false });
  });

  it("stays unknown when the farm can't be loaded", async () => {
    await farm.signIn();
    await authentication();
    farm.fail("getCurrentEnterprise");
    const { result } = renderHook(useCurrentEnterprise, { wrapper });
    // A failed request must end the loading too, or a page would wait for ever.
    await waitFor(() => expect(result.current.loading).toBe(false));
    expect(result.current.currentEnterprise).toBeUndefined();
  });
});

describe("a page whose feature the farm lacks", () => {
  // Each row holds the hook's options and the calls to `navigate` they should cause: none if the
  // feature is there or the check is skipped, else one to `fields` or to the given url.
  it.each([
    [{ feature: "fields" }, []],
    [{ feature: "goats", skip: true }, []],
    [{ feature: "goats" }, [["fields", { trigger: true }]]],
    [{ feature: "goats", url: "map" }, [["map", { trigger: true }]]],
  ])("%j leads to %j", async (options, expected) => {
    await signIn("admin", ["fields"]);
    // Replaced so that the test records the calls without leaving the page.
    const navigate = vi.spyOn(History, "navigate").mockReturnValue(true);
    const { rerender } = renderHook(() => useFeatureRedirect(options), { wrapper });
    // A second render must not redirect again; the expected lists hold one call at most.
    rerender();
    expect(navigate.mock.calls).toEqual(expected);
  });
});

describe("access to a page", () => {
  const loading = { loadingAccess: true, showRestricted: false, showContent: false };
  const restricted = { loadingAccess: false, showRestricted: true, showContent: false };
  const content = { loadingAccess: false, showRestricted: false, showContent: true };
  const nothing = { loadingAccess: false, showRestricted: false, showContent: false };
  const ask = () =>
    renderHook(
      () => useFeatureAndPermissionAccess({ featureName: "reports", permissionName: "reports" }),
      { wrapper },
    ).result.current;

  // The right is weighed before the feature: an advisor without the right sees the restriction
  // whether or not the farm has reports, while an admin on a farm without them sees nothing at
  // all.
  it.each([
    ["admin", ["reports"], content],
    ["marketing_advisor", ["reports"], restricted],
    ["marketing_advisor", [], restricted],
    ["admin", [], nothing],
  ] as const)("of a %s on a farm with %j", async (role, features, expected) => {
    await signIn(role, [...features]);
    expect(ask()).toEqual(expected);
  });

  // Nobody has signed in, so the features are unknown and none of the final answers may show yet.
  it("is open as long as the farm's features are", () => {
    expect(ask()).toEqual(loading);
  });
});

describe("the user's rights", () => {
  it("are new functions only when the user's record has changed", async () => {
    await signIn("manager", []);
    const { result, rerender } = renderHook(usePermissions, { wrapper });
    const first = result.current;
    rerender();
    // `toBe` compares identity: components may use these functions as dependencies without running
    // effects at each render.
    expect(result.current).toBe(first);
    const { data } = await authentication();
    // Takes away every permission in the cached user, which the hook must notice without a new
    // request.
    defaultCache.modify({
      id: defaultCache.identify({ ...data?.currentUser }),
      fields: { policy: () => ({ eid: 1, permissions: [] }) },
    });
    await waitFor(() => expect(result.current).not.toBe(first));
    expect(result.current.canRead("fields")).toBe(false);
  });

  it("reach a component that can't call hooks", async () => {
    await signIn("admin", []);
    const Fields = withPermissions<{ name: string }>(({ name, canWrite }) => (
      <p>{canWrite("fields") && `May edit ${name}`}</p>
    ));
    render(<Fields name="North 40" />, { wrapper });
    expect(screen.getByText("May edit North 40")).toBeTruthy();
  });

  // An advisor may not read connections, so the hook must settle at once, neither loading nor
  // sending the query.
  it("decide whether connections are asked for", async () => {
    await signIn("marketing_advisor", []);
    const { result } = renderHook(useIntegrations, { wrapper });
    expect(result.current).toEqual({ integrations: undefined, loading: false });
    expect(farm.requests.map(({ operation }) => operation)).not.toContain("GetIntegrations");
  });
});
