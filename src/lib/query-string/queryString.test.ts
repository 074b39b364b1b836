/*
 * Checks that `parse` undoes `stringify`, and how it reads queries written elsewhere or meant to
 * reach prototypes.
 */
import { expect, it } from "vitest";
import { parse, stringify } from ".";

// The third member is given where reading differs from writing, as numbers come back as text;
// otherwise the record itself is expected.
it.each([
  [{ crops: [1, 2] }, "crops%5B0%5D=1&crops%5B1%5D=2", { crops: ["1", "2"] }],
  [{ range: { from: "a&b" }, note: "50 %" }, "range%5Bfrom%5D=a%26b&note=50%20%25", undefined],
  [{ status: "", crops: [], year: 0, on: false, none: null }, "", {}],
])("writes %o and reads it back", (params, text, read = params) => {
  expect(stringify(params)).toBe(text);
  expect(parse(text)).toEqual(read);
});

it("keeps long lists whole", () => {
  const fields = Array.from({ length: 300 }, (_, index) => String(index));
  expect(parse(stringify({ fields }))).toEqual({ fields });
});

// Member numbers only set the order: 5000000 and 2 make a list of two.
it.each([
  ["name=a+b&name=c", { name: ["a b", "c"] }],
  ["crops[5000000]=1&crops[2]=0", { crops: ["0", "1"] }],
  ["broken=%E0%A4%A&x", { broken: "\uFFFD%A", x: "" }],
])("reads %s from elsewhere", (text, params) => {
  expect(parse(text)).toEqual(params);
});

it("can't be used to reach into other objects", () => {
  const address = "__proto__[a]=1&constructor[prototype][a]=2&b[__proto__]=3&c=4";
  expect(Object.entries(parse(address))).toEqual([["c", "4"]]);
});
