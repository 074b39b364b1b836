/*
 * Runs the integration queries and mutations through marketingClient against a test farm, and
 * checks what the client's cache makes of the answers. Each test reads, changes something and
 * reads again, then counts the farm's requests by operation name. A count of one shows that the
 * later read was served from the cache.
 */
import type { Farm } from "@test/farm";
import { openSignedInFarm } from "@test/openSignedInFarm";
import { beforeEach, expect, it } from "vitest";
import { marketingClient } from "@/collection/graphql/clients";
import {
  GET_INTEGRATIONS,
  GET_MACHINE_DATA_IMPORT_CONFIG,
  GET_MACHINE_DATA_PRODUCT_MATCH,
  GET_MACHINE_DATA_PRODUCT_MATCHES,
  REVOKE_INTEGRATION,
  SET_MACHINE_DATA_IMPORT_CONFIG,
  SET_MACHINE_DATA_PRODUCT_MATCH,
} from ".";

let farm: Farm;

beforeEach(async () => {
  farm = await openSignedInFarm();
});

/**
 * The operation is the name inside the gql document, not that of the constant, and its case
 * counts: GetIntegrations, but getMachineDataProductMatches.
 */
const asked = (operation: string) =>
  farm.requests.filter((request) => request.operation === operation);

const readMatches = async () => {
  const { data } = await marketingClient.query({ query: GET_MACHINE_DATA_PRODUCT_MATCHES });
  return data?.allMatches ?? [];
};

it("a written configuration is what every screen reads from then on", async () => {
  const read = async () => {
    const { data } = await marketingClient.query({ query: GET_MACHINE_DATA_IMPORT_CONFIG });
    return data?.config.find(({ id }) => id === "climate");
  };
  const before = await read();
  // Takes the first field of the configuration as the one to switch off; without one, the id sent
  // below falls back to 0.
  const [field] = before?.fields ?? [];
  await marketingClient.mutate({
    mutation: SET_MACHINE_DATA_IMPORT_CONFIG,
    variables: {
      activityTypeCategories: [{ category: "TILLING", enabled: false }],
      enableAutomaticImport: true,
      fields: [{ enabled: false, id: field?.field.id ?? 0 }],
      id: "climate",
    },
  });
  const after = await read();
  expect(after).toMatchObject({ enableAutomaticFieldImport: null, enableAutomaticImport: true });
  // The field just switched off must be the only disabled one, and nothing but its enabled flag
  // may differ from before.
  expect(after?.fields.filter(({ enabled }) => !enabled)).toEqual([{ ...field, enabled: false }]);
  expect(after?.activityTypeCategories).toContainEqual(
    expect.objectContaining({ category: "TILLING", enabled: false }),
  );
  // Two reads but one request: the second got its values from the mutation's answer, which the
  // cache had merged by id.
  expect(asked("GetMachineDataImportConfig")).toHaveLength(1);
});

it("a match changes in the list, and is taken away by a null", async () => {
  // Needs a match that has an expected product, since that product is what gets assigned below.
  const { id, expectedProduct } = (await readMatches()).find((match) => match.expectedProduct)!;
  const match = async (productId: number | null) => {
    await marketingClient.mutate({
      mutation: SET_MACHINE_DATA_PRODUCT_MATCH,
      variables: { matchId: id, productId, rewriteHistory: false },
    });
    // Reads the name back through the list query, so the result shows what the cached list holds
    // after the mutation.
    return (await readMatches()).find((match) => match.id === id)?.matchedProduct?.name;
  };
  expect(await match(expectedProduct?.id ?? 0)).toBe(expectedProduct?.name);
  expect(await match(null)).toBeUndefined();
  // The null has to be in the request body itself; an undefined productId would be dropped when
  // the body is written as JSON.
  expect(asked("setMachineDataProductMatch").at(-1)?.body).toMatchObject({
    variables: { productId: null },
  });
  // The list was read three times, once at the start and once after each of the two mutations, yet
  // requested once.
  expect(asked("getMachineDataProductMatches")).toHaveLength(1);

  const { data } = await marketingClient.query({
    query: GET_MACHINE_DATA_PRODUCT_MATCH,
    variables: { id },
  });
  expect(data?.productMatch?.possibleMatches[0]?.product.id).toBe(expectedProduct?.id);
});

it("the matches' providers refresh the connections, and keep their health", async () => {
  const read = async () => {
    const { data } = await marketingClient.query({ query: GET_INTEGRATIONS });
    return data?.integrations.find(({ id }) => id === "climate");
  };
  expect(await read()).toMatchObject({ enabled: true, status: "UNAUTHENTICATED" });
  // This mutation answers only ok, so the new enabled value has to arrive with the providers that
  // readMatches fetches next.
  await marketingClient.mutate({ mutation: REVOKE_INTEGRATION, variables: { id: "climate" } });
  await readMatches();
  // The providers are selected without a status, so merging them changes enabled and leaves the
  // status from the first read.
  expect(await read()).toMatchObject({ enabled: false, status: "UNAUTHENTICATED" });
  expect(asked("GetIntegrations")).toHaveLength(1);
});
