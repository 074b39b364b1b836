/*
 * Checks each endpoint's schema for root fields that have no resolver.
 */
import { expect, test } from "vitest";
import { type Endpoint, endpoints } from "../domain.ts";
import { openEndpoint } from "./endpoint.ts";

test.each(Object.keys(endpoints) as Endpoint[])("answers every root field of %s", (endpoint) => {
  // An endpoint without a schema passes too.
  expect(openEndpoint(endpoint)?.missing ?? []).toEqual([]);
});
