/*
 * Checks what the REST link asks of `fetch` and what it makes of the answers. Most tests stub
 * `fetch`, run one operation through a new client that has this link alone, and compare the
 * request, the result or the failure. The last one signs in and sends a mixed document through the
 * main client with all its links, without a stub of its own.
 */
import { ApolloClient, gql, InMemoryCache } from "@apollo/client";
import { ServerError } from "@apollo/client/errors";
import { openSignedInFarm } from "@test/openSignedInFarm";
import { afterEach, describe, expect, it, vi } from "vitest";
import { authentication } from "@/context/auth";
import { getRefusal } from "../getRefusal";
import { marketingClient } from "../marketingClient";
import { restLink } from "./restLink";

/**
 * Each call starts with an empty cache, so no test is served with records that an earlier one
 * stored.
 */
const openClient = () => new ApolloClient({ cache: new InMemoryCache(), link: restLink });

/** Answers every request alike and tells what was asked. */
const answerWith = (body: unknown, status = 200) => {
  const fetchSpy = vi.spyOn(globalThis, "fetch");
  // A `Response` body can be read only once, so each call gets a new one.
  fetchSpy.mockImplementation(async () => Response.json(body, { status }));
  return fetchSpy;
};

// Puts the real `fetch` back, or the stubbed answer would also reach the last test.
afterEach(() => {
  vi.restoreAllMocks();
});

describe("the names of a record's members", () => {
  const saveNote = gql`
    mutation saveNote($input: UpdateNoteInput!) {
      note: updateNote(input: $input)
        @rest(type: "Note", path: "/api/notes/{args.input.id}", method: "PUT") {
        id
        enterpriseId
        address2
        images
      }
    }
  `;

  it("are converted at every depth, on the way out and back", async () => {
    const asked = answerWith({
      id: 4,
      enterprise_id: 2,
      address_2: "Barn",
      images: [{ filepicker_id: "abc", s3_id: "x" }],
    });
    // `s3Id` is the odd one: `snakeCase` would make `s_3_id` of it, so `wireNames` lists it by
    // hand. The way back needs no exception, as `camelCase` turns `s3_id` into `s3Id`.
    const input = { id: 4, postalCode: "50010", address2: "Barn", images: [{ s3Id: "x" }] };
    const { data } = await openClient().mutate({ mutation: saveNote, variables: { input } });

    // `lastCall` is undefined when nothing was asked; the empty list lets the expectation below
    // fail instead of the destructuring.
    const [path, request] = asked.mock.lastCall ?? [];
    expect(path).toBe("/v2.0/api/notes/4");
    expect(request).toMatchObject({ method: "PUT", credentials: "same-origin" });
    // The body is parsed before comparing, so the order of its members doesn't matter.
    expect(JSON.parse(String(request?.body))).toEqual({
      id: 4,
      postal_code: "50010",
      address_2: "Barn",
      images: [{ s3_id: "x" }],
    });
    // `__typename` comes from the `type` of the directive, not from the server. `images` is
    // selected without members of its own, so its entries arrive whole, with no type name.
    expect(data).toEqual({
      note: {
        __typename: "Note",
        id: 4,
        enterpriseId: 2,
        address2: "Barn",
        images: [{ filepickerId: "abc", s3Id: "x" }],
      },
    });
  });
});

describe("the path of a resource", () => {
  const getNote = gql`
    query getNote($id: String!) {
      note: getNote(id: $id) @rest(type: "Note", path: "/api/notes/{args.id}") {
        id
      }
    }
  `;

  it("takes an argument as one segment, whatever stands in it", async () => {
    const asked = answerWith({ id: 1 });
    // Slashes, `?`, `=` and `#` have to be encoded, or the value would add segments, a query or a
    // fragment. The dots may stay: with `%2F` after them they are no longer a segment of their
    // own.
    await openClient().query({ query: getNote, variables: { id: "../../users/logout?x=1#y" } });
    expect(asked.mock.lastCall?.[0]).toBe("/v2.0/api/notes/..%2F..%2Fusers%2Flogout%3Fx%3D1%23y");
  });

  // Encoding can't help here, since dots are left as they are: `..` would turn `/api/notes/..`
  // into `/api/`, and an empty id would ask for the list's path.
  it.each(["", ".", ".."])("refuses %j, which would name another resource", async (id) => {
    const asked = answerWith({ id: 1 });
    await expect(openClient().query({ query: getNote, variables: { id } })).rejects.toThrow(
      "can't stand in the path",
    );
    // The refusal has to come before the request, not after its answer.
    expect(asked).not.toHaveBeenCalled();
  });

  it("takes all arguments as a query, without those that were not given", async () => {
    const asked = answerWith([{ date: "2024-05-01", amount: 0.4 }]);
    const query = gql`
      query getRain($geometry: String!, $tceil: Int) {
        daily: getRain(geometry: $geometry, start: "2024-05-01", tceil: $tceil)
          @rest(type: "Rain", path: "/rain/observations?{args}") {
          amount
        }
      }
    `;
    // `tceil` is left out on purpose: it must not appear in the query at all, not even as an empty
    // value. `start` is a literal in the document and is sent like a variable.
    const variables = { geometry: '{"type":"Point"}' };
    const { data } = await openClient().query({ query, variables });
    expect(asked.mock.lastCall?.[0]).toBe(
      "/v2.0/rain/observations?geometry=%7B%22type%22%3A%22Point%22%7D&start=2024-05-01",
    );
    // A list gets the type name on each entry, and `date` is gone because the query doesn't select
    // it.
    expect(data).toEqual({ daily: [{ __typename: "Rain", amount: 0.4 }] });
  });
});

describe("an answer", () => {
  const getUser = gql`
    query getUser {
      user: getUser @rest(type: "User", path: "/users/me") {
        id
        icon
      }
    }
  `;

  it("has null for what the server left out, so that it can be read from the cache", async () => {
    answerWith({ id: 1 });
    const client = openClient();
    await client.query({ query: getUser });
    // `readQuery` gives null for the whole query if a selected field is missing from the cache, so
    // `icon` must have been stored as null.
    expect(client.readQuery({ query: getUser })).toEqual({
      user: { __typename: "User", id: 1, icon: null },
    });
  });

  it("of a failed status fails the operation and keeps what the server said", async () => {
    answerWith({ fields: { newPassword: "min-length" } }, 400);
    const failure = await openClient()
      .query({ query: getUser })
      .catch((error: unknown) => error);
    // Any other kind of error makes this `false`, which fails the comparison with 400.
    expect(ServerError.is(failure) && failure.statusCode).toBe(400);
    expect(getRefusal(failure)).toEqual({ fields: { newPassword: "min-length" } });
  });
});

it("answers a document that mixes records of the endpoint with REST resources", async () => {
  // The main client needs a signed-in user, whose id is also the person asked for below.
  await openSignedInFarm();

  // `$id`, `$withPeople` and `PersonName` serve REST fields only and must be cut from the GraphQL
  // part, while `FarmName` must stay in it. As `withPeople` is false, `people` is not requested
  // and has no member in the data.
  const { data } = await marketingClient.query({
    query: gql`
      query getFarmAndPerson($id: Int!, $withPeople: Boolean!) {
        currentEnterprise {
          id
          ...FarmName
        }
        person: getPerson(id: $id) @rest(type: "LegacyPerson", path: "/api/people/{args.id}") {
          ...PersonName
        }
        people: getAllPeople @rest(path: "/api/people") @include(if: $withPeople) {
          id
        }
      }
      fragment FarmName on Enterprise {
        name
      }
      fragment PersonName on LegacyPerson {
        id
        firstName
        lastName
        fullName @client
      }
    `,
    variables: { id: (await authentication()).data?.currentUser?.id, withPeople: false },
  });

  // The farm server refuses variables and fragments that its part of the document doesn't use.
  expect(data).toEqual({
    currentEnterprise: expect.objectContaining({ __typename: "Enterprise" }),
    person: expect.objectContaining({ fullName: expect.stringMatching(/\w+ \w+/) }),
  });
});
