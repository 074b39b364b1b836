/*
 * Checks how the programme's flag is read into a configuration, and how the advisor's queries and
 * mutation behave for a farm with the zenthra_plus feature and for one without. The schema tests
 * work on plain values; the others open a farm, sign in and render hooks within the global
 * context. They share the farm variable, which open replaces, so open must run before anything
 * looks at the farm's requests. The advisor client's store is cleared after each test so that no
 * answer carries over to the next.
 */
import { type Farm, openFarm } from "@test/farm";
import { act, renderHook, waitFor } from "@testing-library/react";
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { advisorClient } from "@/collection/graphql/clients";
import { GlobalContextProvider } from "@/context/global";
import { useAdvisorMutation, useAdvisorQuery } from "@/hooks";
import { EventChannel } from "@/lib/channel";
import { setLocalFlags } from "@/lib/flags";
import {
  getAdvisorCommentaries,
  getAdvisorRecommendationCommoditiesByYear,
  getRssEntry,
  setZenthraPlusRecommendationsPreference,
  useZuvuAdvisorConfig,
  ZuvuAdvisorConfigSchema,
} from ".";

const programme = {
  disallowedCommentaryTypes: ["RSSEntry"],
  id: "ORVANTA",
  isEnabled: true,
  name: "Zuvu Advisor",
  nav: { tabTitle: "Home" },
  programName: "Program XYZ",
  urls: { customerManagement: "https://advisor.example.com" },
};
const typed = { __typename: "ZuvuAdvisorConfig" };
/**
 * What counts as no programme. A missing or empty value is read as this, and so is the id DEFAULT,
 * even where isEnabled is true.
 */
const none = { ...typed, id: "DEFAULT", isEnabled: false };

describe("the programme's configuration", () => {
  // The fifth case loses its unknown color and the spaces around Home. The last keeps only its id
  // and isEnabled, because the schema strips the other fields of a disabled programme.
  it.each([
    [undefined, none],
    [{}, none],
    [{ id: "DEFAULT", isEnabled: true }, none],
    [programme, { ...typed, ...programme }],
    [
      { ...programme, color: "blue", nav: { tabTitle: " Home " } },
      { ...typed, ...programme },
    ],
    [
      { ...programme, isEnabled: false },
      { ...typed, id: "ORVANTA", isEnabled: false },
    ],
  ])("%j reads %j", (given, expected) => {
    expect(ZuvuAdvisorConfigSchema.validateSync(given)).toEqual(expected);
  });

  // The first case lists no error for disallowedCommentaryTypes, since that field defaults to an
  // empty array. The missing nav and urls are reported by their inner fields.
  it.each([
    [
      { id: "ORVANTA", isEnabled: true },
      ["name", "nav.tabTitle", "programName", "urls.customerManagement"].map(
        (field) => `${field} is a required field`,
      ),
    ],
    [
      { ...programme, disallowedCommentaryTypes: ["RSSEntry", "UNKNOWN"] },
      ["UNKNOWN is not a valid commentary type"],
    ],
    [
      { ...programme, urls: { customerManagement: "javascript:alert(1)" } },
      ["urls.customerManagement must be a valid URL"],
    ],
  ])("%j is refused", (given, errors) => {
    // By default yup stops at the first error, and then the four missing fields of the first case
    // wouldn't all be told.
    expect(() => ZuvuAdvisorConfigSchema.validateSync(given, { abortEarly: false })).toThrow(
      expect.objectContaining({ errors }),
    );
  });
});

let farm: Farm;

/** As somebody of a farm that takes part, or of one that doesn't. */
const open = async (isMember: boolean) => {
  farm = await openFarm();
  const [enterprise] = farm.records().list<{ features: string[] }>("Enterprise");
  // The feature is taken out first and added again for a member, so the outcome doesn't depend on
  // what the farm starts with.
  const others = enterprise.features.filter((feature) => feature !== "zenthra_plus");
  const features = isMember ? [...others, "zenthra_plus"] : others;
  farm.records().update("Enterprise", enterprise.id, { features });
  await farm.signIn();
};

/**
 * Gives the holder and not its value, as current changes with later renders. It is null until the
 * hook has rendered within the wrapper, hence the optional chaining at a test's first look.
 */
const render = <Result,>(useHook: () => Result) =>
  renderHook(useHook, { wrapper: GlobalContextProvider }).result;

const asked = (operation: string) =>
  farm.requests.filter((request) => request.operation === operation);

// Set anew before each test, as one of them replaces the flag with a broken one.
beforeEach(() => setLocalFlags({ "zuvu-advisor-config": programme }));
afterEach(() => advisorClient.clearStore());

describe("a farm that takes part", () => {
  beforeEach(() => open(true));

  it("follows its programme, and a broken one counts for none", async () => {
    const result = render(() => useZuvuAdvisorConfig());
    await waitFor(() =>
      expect(result.current).toEqual({ data: { ...typed, ...programme }, loading: false }),
    );
    // An empty string fails a required field in yup, so the whole flag is dropped and the valid
    // rest isn't kept.
    act(() => setLocalFlags({ "zuvu-advisor-config": { ...programme, name: "" } }));
    expect(result.current.data).toEqual(none);
  });

  it("reads every kind of commentary, and the podcast", async () => {
    const result = render(() => ({
      commentaries: useAdvisorQuery(getAdvisorCommentaries).data?.commentary,
      podcast: useAdvisorQuery(getRssEntry).data?.rssEntry,
    }));
    await waitFor(() => expect(result.current?.commentaries).toBeDefined());
    const kinds = new Set(result.current.commentaries?.map(({ __typename }) => __typename));
    // One for each fragment that the query spreads. The sixth type the schema knows, RSSEntry, has
    // a query of its own.
    expect(kinds.size).toBe(5);
    await waitFor(() => expect(result.current.podcast?.links[0].type).toBe("audio/mpeg"));
  });

  it("switches a recommendation off, and hears of a refusal", async () => {
    const warn = vi.fn();
    EventChannel.getChannel("toast").on("warn", warn);
    const year = new Date().getFullYear();
    const result = render(() => ({
      crops: useAdvisorQuery(getAdvisorRecommendationCommoditiesByYear, { variables: { year } })
        .data?.getAdvisorRecommendationCommoditiesByYear,
      send: useAdvisorMutation(setZenthraPlusRecommendationsPreference, {
        refetchQueries: ["getAdvisorRecommendationCommoditiesByYear"],
      }),
    }));
    await waitFor(() => expect(result.current?.crops).toHaveLength(3));
    const [corn] = result.current.crops ?? [];
    const variables = { input: { enabled: false, id: corn.id, year } };

    // The refusal lasts until accept is called, so the same variables are declined first and go
    // through afterwards.
    const accept = farm.refuse("setZenthraPlusRecommendationsPreference");
    await act(() => expect(result.current.send({ variables })).rejects.toThrow("declined"));
    // The caller's promise rejects, and the user is warned as well, just once.
    expect(warn).toHaveBeenCalledOnce();
    accept();
    await act(() => result.current.send({ variables }));
    // The mutation answers with success alone, so the list goes from three to two by reading the
    // query named in refetchQueries again.
    await waitFor(() => expect(result.current.crops).toHaveLength(2));
    expect(result.current.crops).not.toContainEqual(corn);
  });
});

it("a farm that takes no part has no programme, asks nothing and changes nothing", async () => {
  await open(false);
  const variables = { input: { enabled: false, id: 11, year: 2025 } };
  // The query is given skip: false, and still must not be sent for a farm outside the programme.
  const result = render(() => ({
    commentaries: useAdvisorQuery(getAdvisorCommentaries, { skip: false }),
    future: useZuvuAdvisorConfig(true).data,
    own: useZuvuAdvisorConfig().data,
    send: useAdvisorMutation(setZenthraPlusRecommendationsPreference),
  }));
  // Until the enterprise has been asked for, the absence of other requests would prove little.
  await waitFor(() => expect(asked("getCurrentEnterprise")).toHaveLength(1));
  await waitFor(() => expect(result.current?.future.id).toBe("ORVANTA"));
  expect(result.current.own).toEqual(none);
  expect(result.current.commentaries.loading).toBe(false);
  // The send resolves without data instead of rejecting, so a caller has no failure to handle.
  expect(await result.current.send({ variables })).toEqual({ data: undefined });
  // Compares paths and not operation names, so a request to the advisor's endpoint would be
  // noticed whichever operation it carried.
  const operations = farm.requests.map(({ request }) => new URL(request.url).pathname);
  expect(operations).not.toContain("/v2.0/zenthra-plus/graphql");
});
