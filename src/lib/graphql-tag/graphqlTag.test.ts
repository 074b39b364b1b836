/*
 * Checks that a template is parsed when its definitions are first read, and that a fragment
 * reached by two ways is printed once.
 */
import { print } from "graphql";
import { expect, it } from "vitest";
import { gql } from ".";

it("reads a document with the fragments that it puts in, each once, when it is first used", () => {
  const name = gql`fragment Name on Field { name }`;
  const crops = gql`fragment Crops on Field { ...Name crops { id } } ${name}`;
  const query = gql`query { field { ...Name ...Crops } } ${name} ${crops}`;
  expect(print(query).match(/^\w+( \w+)?/gm)).toEqual(
    ["{", "fragment Name", "fragment Crops"].slice(1),
  );
  // Another parse would give a new array, so being the same shows that the first result was kept.
  expect(query.definitions).toBe(query.definitions);

  const wrong = gql`query {`;
  expect(() => wrong.definitions).toThrow("Syntax Error");
});
