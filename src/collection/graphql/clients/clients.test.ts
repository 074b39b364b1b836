/*
 * Tests the Apollo clients against a test farm with a signed-in user: request headers, registered
 * fragments, computed fields, toasts, error reports, watched queries and cache ids. A test scripts
 * the farm's failures or delays first, then sends a request and looks at the recorded requests,
 * the toast channel, the mocked reports or the cache. The clients and the cache are shared by the
 * whole module, so what a test leaves in them is cleared after it.
 */
import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import type { Farm } from "@test/farm";
import { openSignedInFarm } from "@test/openSignedInFarm";
import { act, renderHook, waitFor } from "@testing-library/react";
import { parse } from "graphql";
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { EventChannel } from "@/lib/channel";
import * as reports from "@/lib/errors/report";
import { defaultCache } from "../cache";
import { GET_COMMODITIES } from "../commodities";
import { GET_CURRENT_ENTERPRISE, UPDATE_ENTERPRISE } from "../enterprise";
import { getFieldGroups } from "../fieldGroups/queries/getFieldGroups";
import { GET_CURRENT_USER } from "../users";
import { dataIdFromObject } from "./dataIdFromObject";
import { followChanges } from "./followChanges";
import { marketingClient, notificationsClient, restClient } from "./index";

// Vitest hoists this above the imports, so the clients load with these mocks and reports are
// merely recorded.
vi.mock("@/lib/errors/report", () => ({
  addBreadcrumb: vi.fn(),
  captureException: vi.fn(),
  setTransactionName: vi.fn(),
  setUser: vi.fn(),
}));

let farm: Farm;
/**
 * One spy serves all tests: its calls are cleared after each, and a test that counts toasts must
 * put it on the channel itself.
 */
const toasts = vi.fn();

beforeEach(async () => {
  farm = await openSignedInFarm();
});

afterEach(async () => {
  // Empties the cache without asking active queries again, as resetStore would.
  await marketingClient.clearStore();
  vi.clearAllMocks();
  EventChannel.getChannel("toast").clear();
  window.location.hash = "";
});

/** Asks something of which the answer is ready, but arrives when the returned function is called. */
const keepOnTheWay = async (ask: () => unknown) => {
  // A placeholder until the promise's executor, which runs at once, puts the real resolver here.
  let deliver = () => {};
  const arrival = new Promise<void>((resolve) => {
    deliver = resolve;
  });
  const usual = globalThis.fetch;
  await new Promise<void>((tellReady) => {
    globalThis.fetch = async (...request) => {
      const answer = await usual(...request);
      // The server has dealt with the request by now, so the waiting answer shows the state before
      // any later change.
      tellReady();
      await arrival;
      return answer;
    };
    // This must lead to a request. Without one `tellReady` is never called and the test waits
    // until it times out.
    ask();
  });
  // Put back once the answer is ready, so later requests pass freely while this one waits.
  globalThis.fetch = usual;
  // Lets the answer go, but doesn't wait until the client has taken it in: a test must still await
  // the reading or what it shows.
  return async () => deliver();
};

/**
 * Selects `ok` alone, so a success brings no new group into the cache. A list shows the group only
 * after it has been asked for again.
 */
const createFieldGroup = gql`
  mutation createFieldGroup($group: CreateFieldGroupInput!) {
    createFieldGroup(group: $group) {
      ok
    }
  }
`;

/**
 * `network-only` passes over what the cache holds, so a signed-in call sends a request even when
 * the farm has been read before.
 */
const askEnterprise = () =>
  marketingClient.query({ query: GET_CURRENT_ENTERPRISE, fetchPolicy: "network-only" });

describe("the main client", () => {
  it("sends nothing before somebody has signed in", async () => {
    // Emptying the store is enough to count as signed out.
    await marketingClient.clearStore();
    // Drops what was recorded while the farm was opened, so the empty list below speaks of the
    // refused query alone.
    farm.requests.length = 0;
    await expect(askEnterprise()).rejects.toThrow("Unable to execute query if not authenticated");
    expect(farm.requests).toEqual([]);
  });

  // Each row is the page's hash and the header expected for it. An ordinary hash is passed on as
  // it is, while the last part of a password reset is replaced: `one-time-secret` becomes
  // `:token`.
  it.each([
    ["", ""],
    ["#fields", "#fields"],
    ["#password/reset/one-time-secret", "#password/reset/:token"],
  ])("on the page %j says so in a header, without secrets", async (hash, header) => {
    window.location.hash = hash;
    await askEnterprise();
    const { request } = farm.requests.at(-1)!;
    // An empty hash still sends the header: `get` would give null, not an empty text, if it were
    // absent.
    expect(request.headers.get("X-Page-Hash")).toBe(header);
    expect(request.headers.get("X-Client-Version")).toBe("dev");
  });

  it("completes a document with the registered fragments that it spreads", async () => {
    const { data } = await marketingClient.query({ query: GET_COMMODITIES });
    // Reading the same query back shows that the cache knows the fragment as well, not just the
    // document that was sent.
    expect(data?.commodities).toEqual(
      defaultCache.readQuery({ query: GET_COMMODITIES })?.commodities,
    );
    expect(farm.requests.at(-1)?.body).toMatchObject({
      query: expect.stringContaining("fragment Commodity on Commodity"),
    });
  });

  it("prefers the document's own fragment to the registered one of that name", async () => {
    // `gql` would warn of a second fragment called Commodity, as it remembers names; `parse`
    // doesn't.
    const query = parse(`
      query getOwn { getCommodities { ...Commodity } }
      fragment Commodity on Commodity { id }
    `);
    await marketingClient.query({ query });
    // The document's own fragment selects `id` alone, so `bushelSize` could only come from the
    // registered one.
    expect(farm.requests.at(-1)?.body).toMatchObject({
      query: expect.not.stringContaining("bushelSize"),
    });
  });
});

describe("fields that the cache computes", () => {
  const query = gql`
    query getMachines {
      getTractors {
        id
        equipmentType @client {
          name
        }
      }
      getAllProducts {
        id
        brand
        shortDescription @client
      }
    }
  `;
  // Holds `__typename` and `id`, by which the cache tells the records apart, and leaves out the
  // two computed fields, as a server that was never asked for them would.
  const answer = (ids: number[]) => ({
    data: {
      getTractors: ids.map((id) => ({ __typename: "Tractor", id })),
      getAllProducts: ids.map((id) => ({ __typename: "WaterProduct", id, brand: `Brand ${id}` })),
    },
  });

  it("belong to their own record after every answer, and are never asked for", async () => {
    // The second round puts record 2 where record 1 was. A value kept by its place in the list
    // would then give record 2 the text `Brand 1 Water` instead of `Brand 2 Water`.
    for (const ids of [[1], [2, 1]]) {
      // With status 200 and a body, `fail` simply sets the answer.
      farm.fail("getMachines", 200, answer(ids));
      const { data } = await marketingClient.query({ query, fetchPolicy: "network-only" });
      expect(data).toMatchObject({
        getTractors: ids.map((id) => ({ id, equipmentType: { name: "Tractor" } })),
        getAllProducts: ids.map((id) => ({ id, shortDescription: `Brand ${id} Water` })),
      });
    }
    expect(farm.requests.at(-1)?.body).toMatchObject({
      query: expect.not.stringContaining("shortDescription"),
    });
  });
});

describe("a toast", () => {
  const internal =
    "There was an internal server error. We've been notified of the problem and will fix it soon!";
  const generic =
    "There was a problem processing your request. We've been notified of the problem and will fix it soon!";
  const errors = [{ message: "no such thing" }];

  // Each row is a status, a body and the toasts expected. Status 500 gives `internal` with or
  // without GraphQL errors in the body, and 404 gives `generic`. A question's errors with status
  // 200 give no toast, though the promise is still rejected.
  it.each([
    ["a crashed server", 500, { error: "internal server error" }, [[{ message: internal }]]],
    ["errors of a crashed server", 500, { data: null, errors }, [[{ message: internal }]]],
    ["any other failed status", 404, "<html></html>", [[{ message: generic }]]],
    ["errors in a successful answer", 200, { data: null, errors }, []],
  ])("tells of %s", async (_, status, body, expected) => {
    EventChannel.getChannel("toast").on("warn", toasts);
    farm.fail("getCurrentEnterprise", status, body);
    await expect(askEnterprise()).rejects.toThrow();
    expect(toasts.mock.calls).toEqual(expected);
  });

  const rename = (name: string) =>
    marketingClient.mutate({ mutation: UPDATE_ENTERPRISE, variables: { enterprise: { name } } });

  it("says that a right is lacking, as the server does to the caller", async () => {
    // The role changes before the listener is added, so only the refused rename is counted.
    await farm.signIn("contributor");
    EventChannel.getChannel("toast").on("warn", toasts);
    await expect(rename("My farm")).rejects.toThrow("forbidden");
    const message = expect.stringContaining("You do not have access to this.");
    expect(toasts.mock.calls).toEqual([[{ message }]]);
  });

  it("says that a name is too long", async () => {
    EventChannel.getChannel("toast").on("warn", toasts);
    // The text has 8 characters, so 40 of them make a name of 320.
    await expect(rename("My farm ".repeat(40))).rejects.toThrow("invalid");
    expect(toasts.mock.calls).toEqual([[{ message: expect.stringContaining("too long") }]]);
  });

  it("says that a contract's plan has gone", async () => {
    EventChannel.getChannel("toast").on("warn", toasts);
    const mutation = gql`
      mutation addContract($input: FuturesContractInput) {
        createFuturesContract(input: $input) {
          ok
        }
      }
    `;
    const variables = { input: { marketedCropId: 5, quantity: "100" } };
    await expect(marketingClient.mutate({ mutation, variables })).rejects.toThrow("invalid");
    // The error says no more than `invalid`, yet the toast speaks of what the contract belongs to,
    // not of the contract itself.
    const message = expect.stringMatching(/^What this belongs to .* has deleted it/);
    expect(toasts.mock.calls).toEqual([[{ message }]]);
  });

  // The 404 stands in the error's extensions, while the answer itself has status 200. It is what
  // earns this row other words than `generic`.
  const gone = [{ extensions: { status: 404 }, message: "not found" }];
  // In the third row the server says `ok: true` and sends errors as well: for a change, errors
  // outweigh the data beside them.
  it.each([
    ["errors alone", { errors }, generic],
    ["errors without data", { data: null, errors }, generic],
    ["errors beside what was done", { data: { updateEnterprise: { ok: true } }, errors }, generic],
    ["a record that has gone", { errors: gone }, expect.stringContaining("has deleted it")],
  ])("tells of a change that is answered with status 200 and %s", async (_, body, message) => {
    EventChannel.getChannel("toast").on("warn", toasts);
    farm.fail("updateEnterprise", 200, body);
    // The caller gets the first error's own message, while the toast has words for the user.
    await expect(rename("My farm")).rejects.toThrow(body.errors[0]?.message);
    expect(toasts.mock.calls).toEqual([[{ message }]]);
  });

  it("stays when something else succeeds that the same form has sent beside it", async () => {
    const settled = vi.fn();
    EventChannel.getChannel("toast").on("warn", toasts);
    EventChannel.getChannel("toast").on("settled", settled);
    // A shared topic makes different mutations one matter: below, a later updateEnterprise takes
    // back the toast of a failed createFieldGroup.
    const context = { topic: "both halves" };
    const renameHalf = () => {
      const variables = { enterprise: { name: "Both Farms" } };
      return marketingClient.mutate({ context, mutation: UPDATE_ENTERPRISE, variables });
    };
    // Holds back the first half's answer until `answer` is called, so that the second half fails
    // before the first succeeds.
    const answer = farm.hold("updateEnterprise");
    const succeeding = renameHalf();
    farm.refuse("createFieldGroup");
    const variables = { group: { name: "West Side" } };
    const failing = marketingClient.mutate({ context, mutation: createFieldGroup, variables });
    await expect(failing).rejects.toThrow("declined");
    answer();
    await succeeding;
    expect(toasts).toHaveBeenCalledTimes(1);
    // This success was sent before the other half failed, so it says nothing about that failure
    // and the toast stays.
    expect(settled).not.toHaveBeenCalled();
    // Sent after the failure, the same change does settle it.
    await renameHalf();
    expect(settled).toHaveBeenCalledTimes(1);
  });

  it("tells of a change that the server declined, which counts as failed", async () => {
    EventChannel.getChannel("toast").on("warn", toasts);
    farm.refuse("updateEnterprise");
    const variables = { enterprise: { name: "North Farm" } };
    const change = marketingClient.mutate({ mutation: UPDATE_ENTERPRISE, variables });
    // The promise is rejected, so a caller meets a declined change like any other failure. The
    // toast keeps to the generic words and not to this error's.
    await expect(change).rejects.toThrow("The server declined updateEnterprise");
    expect(toasts.mock.calls).toEqual([[{ message: generic }]]);
  });

  it("tells of a change without an answer, and leaves a question without one to its screen", async () => {
    EventChannel.getChannel("toast").on("warn", toasts);
    farm.disconnect("getCurrentEnterprise");
    await expect(askEnterprise()).rejects.toThrow("Failed to fetch");
    // A question without an answer still rejects, but no toast goes with it.
    expect(toasts).not.toHaveBeenCalled();

    farm.disconnect("updateEnterprise");
    const variables = { enterprise: { name: "North Farm" } };
    // These words give way here: without any answer the toast speaks of the connection. For a
    // declined change they are used, as the next test shows.
    const context = { failureMessage: "Not saved" };
    const change = marketingClient.mutate({ mutation: UPDATE_ENTERPRISE, context, variables });
    await expect(change).rejects.toThrow("Failed to fetch");
    const message =
      "There was no answer to your request. Please check your connection and try again.";
    expect(toasts.mock.calls).toEqual([[{ message }]]);
  });

  it("is taken back when the same change succeeds, and may use the screen's words", async () => {
    const settled = vi.fn();
    EventChannel.getChannel("toast").on("warn", toasts);
    EventChannel.getChannel("toast").on("settled", settled);
    // The name is part of what makes two changes the same, though mutation and context are equal
    // in all three calls.
    const change = (name: string) =>
      marketingClient.mutate({
        mutation: UPDATE_ENTERPRISE,
        variables: { enterprise: { name } },
        context: { failureMessage: "Not saved" },
      });
    // The returned function ends the refusal, so both later changes succeed.
    const relent = farm.refuse("updateEnterprise");
    await expect(change("East Farm")).rejects.toThrow();
    relent();
    await change("South Farm");
    // `South Farm` has succeeded, but what failed was `East Farm`, so its toast stays until that
    // very name is sent again.
    expect(settled).not.toHaveBeenCalled();
    await change("East Farm");
    // The event repeats the toast's message.
    expect(settled.mock.calls).toEqual([[{ message: "Not saved" }]]);
    expect(toasts.mock.calls).toEqual([[{ message: "Not saved" }]]);
  });
});

it("asks again by itself what the server has failed at, and tells of that once", async () => {
  const settled = vi.fn();
  EventChannel.getChannel("toast").on("warn", toasts);
  EventChannel.getChannel("toast").on("settled", settled);
  // The farm goes on failing until `mend` is called, so the query must outlast more than one try.
  const mend = farm.fail("getCommodities");
  const countAsked = () =>
    farm.requests.filter(({ operation }) => operation === "getCommodities").length;
  const { result } = renderHook(() => useQuery(GET_COMMODITIES, { client: marketingClient }));
  await waitFor(() => expect(result.current.error).toBeDefined());

  // The pause before the next try ends at once.
  const askAgain = () => window.dispatchEvent(new Event("online"));
  askAgain();
  await waitFor(() => expect(countAsked()).toBe(2));
  mend();
  // `waitFor` runs this again and again, so the event is repeated in case no pause had begun when
  // an earlier one was sent.
  await waitFor(() => {
    askAgain();
    expect(result.current.data?.commodities).toBeDefined();
  });
  // At least two tries went out before the mend, yet there is a single toast and a single event
  // that takes it back.
  expect(toasts).toHaveBeenCalledTimes(1);
  expect(settled).toHaveBeenCalledTimes(1);
});

describe("error reports", () => {
  // The same reports are expected whether the errors come with a successful or a failed status.
  it.each([200, 400])("hold every GraphQL error of an answer with status %i", async (status) => {
    const errors = [{ message: "too long" }, { message: "not yours" }];
    farm.fail("updateEnterprise", status, { errors });
    const variables = { enterprise: { name: "North Farm" } };
    const change = marketingClient.mutate({ mutation: UPDATE_ENTERPRISE, variables });
    await expect(change).rejects.toThrow();

    // Comparing all calls, in their order, shows that each error is reported once and that the
    // rejection itself adds no third report.
    expect(vi.mocked(reports.captureException).mock.calls).toEqual([
      [expect.objectContaining({ message: "[GraphQL error]: Message: too long" })],
      [expect.objectContaining({ message: "[GraphQL error]: Message: not yours" })],
    ]);
    expect(reports.setTransactionName).toHaveBeenCalledWith("updateEnterprise");
    // The breadcrumb carries the mutation's variables, so what the user entered goes along with
    // it.
    expect(reports.addBreadcrumb).toHaveBeenCalledWith({
      category: "graphql.mutation",
      message: "too long",
      level: "error",
      type: "error",
      data: { mutation: "updateEnterprise", variables },
    });
  });
});

describe("a watched query", () => {
  // Apollo asks `nextFetchPolicy` which policy a watched query has after its first request. The
  // tests that change the farm while an answer is held or on its way use these options.
  const options = { client: marketingClient, nextFetchPolicy: followChanges };

  it("is loading only until its first answer, and keeps it through failures", async () => {
    // One entry for each render: loading, has data, has an error. The whole history is kept, as a
    // short return to loading wouldn't show in the last state.
    const states: unknown[] = [];
    const { result } = renderHook(() => {
      const { data, error, loading, refetch } = useQuery(GET_CURRENT_ENTERPRISE, {
        client: marketingClient,
        pollInterval: 40,
      });
      states.push([loading, Boolean(data), Boolean(error)]);
      return refetch;
    });
    await waitFor(() => expect(states.at(-1)).toEqual([false, true, false]));
    await act(() => result.current());
    const mend = farm.fail("getCurrentEnterprise");
    // The former data stay beside the error instead of giving way to it.
    await waitFor(() => expect(states.at(-1)).toEqual([false, true, true]));
    mend();
    await waitFor(() => expect(states.at(-1)).toEqual([false, true, false]));
    // Only one render was loading, in spite of a refetch, a failure and a poll every 40
    // milliseconds.
    expect(states.filter((state) => Array.isArray(state) && state[0])).toHaveLength(1);
  });

  it("is asked again by its operation's name after a change", async () => {
    const { result } = renderHook(() => useQuery(GET_COMMODITIES, { client: marketingClient }));
    await waitFor(() => expect(result.current.loading).toBe(false));
    const countAsked = () =>
      farm.requests.filter(({ operation }) => operation === "getCommodities").length;
    expect(countAsked()).toBe(1);
    // The empty enterprise names nothing to change: what counts is `refetchQueries`, which finds
    // the watched query by its operation's name.
    await marketingClient.mutate({
      mutation: UPDATE_ENTERPRISE,
      variables: { enterprise: {} },
      refetchQueries: ["getCommodities"],
    });
    // `mutate` doesn't wait for the queries that it asks again unless told to, so the second
    // request may come a little later.
    await waitFor(() => expect(countAsked()).toBe(2));
  });

  it("shows a change while it is asked again, also when that fails", async () => {
    const { result } = renderHook(() => useQuery(GET_CURRENT_ENTERPRISE, options));
    const name = () => result.current.data?.currentEnterprise?.name;
    await waitFor(() => expect(name()).toBeDefined());
    const rename = (text: string) =>
      marketingClient.mutate({
        mutation: UPDATE_ENTERPRISE,
        variables: { enterprise: { name: text } },
        refetchQueries: ["getCurrentEnterprise"],
      });
    // While this answer is held, the new name can only come from the mutation's own answer.
    const answer = farm.hold("getCurrentEnterprise");
    await rename("North Farm");
    await waitFor(() => expect(name()).toBe("North Farm"));
    answer();

    // This time the repeated question gets no answer at all, and its error must not take the name
    // back to `North Farm`.
    farm.disconnect("getCurrentEnterprise");
    await rename("South Farm");
    await waitFor(() => expect(result.current.error).toBeDefined());
    expect(name()).toBe("South Farm");
  });

  it("isn't put back by an answer from before a change", async () => {
    const { result } = renderHook(() => useQuery(GET_CURRENT_ENTERPRISE, options));
    const name = () => result.current.data?.currentEnterprise?.name;
    await waitFor(() => expect(name()).toBeDefined());
    let reading: Promise<unknown> | undefined;
    // The answer is made before the change and handed over after it, so it still holds the old
    // name.
    const deliver = await keepOnTheWay(() => {
      reading = result.current.refetch();
    });
    await marketingClient.mutate({
      mutation: UPDATE_ENTERPRISE,
      variables: { enterprise: { name: "North Farm" } },
    });
    await deliver();
    // The old answer must have been dealt with before the name is checked; otherwise the test
    // would pass without having tried anything.
    await act(() => reading);
    expect(name()).toBe("North Farm");
  });

  it("never falls back behind a change, however slow its answers are", async () => {
    // Two screens watch the same query, and the single request below shows that they share its
    // answer.
    const screens = renderHook(() => [
      useQuery(GET_CURRENT_ENTERPRISE, options),
      useQuery(GET_CURRENT_ENTERPRISE, options),
    ]);
    const names = () => screens.result.current.map(({ data }) => data?.currentEnterprise?.name);
    const countAsked = () =>
      farm.requests.filter(({ operation }) => operation === "getCurrentEnterprise").length;
    await waitFor(() => expect(names()).not.toContain(undefined));
    expect(countAsked()).toBe(1);

    // This refetch is answered with the farm's old name, which is held back until the change is
    // done.
    const deliver = await act(() => keepOnTheWay(() => screens.result.current[0]?.refetch()));
    await act(() =>
      marketingClient.mutate({
        mutation: UPDATE_ENTERPRISE,
        variables: { enterprise: { name: "North Farm" } },
        refetchQueries: ["getCurrentEnterprise"],
      }),
    );
    await act(deliver);
    // Three in all: the first that both screens shared, the held refetch, and the one that the
    // change asked for.
    await waitFor(() => expect(countAsked()).toBe(3));
    // By the time of a later answer, all earlier ones have come.
    await act(() => marketingClient.query({ query: GET_COMMODITIES }));
    // Both screens are compared, as the one that didn't ask for the refetch could fall back too.
    expect(names()).toEqual(["North Farm", "North Farm"]);
  });
});

it("draws a changed farm everywhere without another request", async () => {
  await askEnterprise();
  await marketingClient.mutate({
    mutation: UPDATE_ENTERPRISE,
    variables: { enterprise: { postalCode: "50010" } },
  });
  // `readQuery` sends nothing and gives null if a field is missing. So the other client sees the
  // new postal code only because both read the same cached record.
  const read = restClient.readQuery({ query: GET_CURRENT_ENTERPRISE });
  expect(read?.currentEnterprise?.postalCode).toBe("50010");
});

// The query selects no `id`, so the kind of alert has to tell the settings apart.
it("keeps one alert setting for each kind of alert", async () => {
  const query = gql`
    query getSettings {
      getUserSubscriptions {
        notificationType
        push
      }
    }
  `;
  const { data } = await notificationsClient.query<Record<string, object[]>>({ query });
  const [setting] = data?.getUserSubscriptions ?? [];
  // `Object` turns a missing setting into an empty object, so the id check below fails instead of
  // this line.
  const { notificationType, push } = Object(setting);
  const id = notificationsClient.cache.identify({ ...setting });
  // The key is built from the kind: a setting for `rainfall` would be
  // `Subscription:{"notificationType":"rainfall"}`.
  expect(id).toBe(`Subscription:{"notificationType":"${notificationType}"}`);
  // Turns one setting over by its id; the comparison below expects the others as they were.
  notificationsClient.cache.modify({ id, fields: { push: () => !push } });
  expect(notificationsClient.readQuery({ query })).toMatchObject({
    getUserSubscriptions: [
      { notificationType, push: !push },
      ...data!.getUserSubscriptions!.slice(1),
    ],
  });
});

it("takes an alert setting that the server declines for unsaved", async () => {
  // The farm is told the operation's name, `setSetting`, not the field `subscribe` that it
  // selects.
  farm.refuse("setSetting");
  const mutation = gql`
    mutation setSetting {
      subscribe(notificationType: "rainfall", push: true, email: true) {
        ok
      }
    }
  `;
  await expect(notificationsClient.mutate({ mutation })).rejects.toThrow("declined");
});

it("never shares a forecast record without an id", () => {
  expect(dataIdFromObject({ __typename: "T", id: 12 })).toBe("T12");
  const record = { __typename: "T", id: 0 };
  // An id of 0 counts as none. Even the same object gets another key each time it is asked, so two
  // such records never become one, whereas id 12 gives `T12` each time.
  expect(dataIdFromObject(record)).not.toBe(dataIdFromObject(record));
});

it("asks for a list that no screen shows again after a change without an answer", async () => {
  const readGroups = async () => {
    const { data } = await marketingClient.query({ query: getFieldGroups });
    return JSON.stringify(data);
  };
  await askEnterprise();
  // This reading leaves the groups in the cache. No hook watches them, so asking only the watched
  // queries again wouldn't bring the new group.
  expect(await readGroups()).not.toContain("West Side");
  // The server carries the change out and only its answer gets lost: the group turns up below
  // without a second attempt.
  const relent = farm.loseAnswer("createFieldGroup");
  const variables = { group: { name: "West Side" } };
  const change = marketingClient.mutate({ mutation: createFieldGroup, variables });
  await expect(change).rejects.toThrow("Failed to fetch");
  relent();
  // The list is asked for again some time after the failure, hence the repeated reading.
  await waitFor(async () => expect(await readGroups()).toContain("West Side"));
  // Without these nothing could be asked any more.
  expect(defaultCache.readQuery({ query: GET_CURRENT_USER })?.currentUser).toBeTruthy();
  // The user and the farm must outlast the clearing of lists, as the client refuses to send
  // anything when nobody is signed in.
  expect(defaultCache.readQuery({ query: GET_CURRENT_ENTERPRISE })?.currentEnterprise).toBeTruthy();
});
