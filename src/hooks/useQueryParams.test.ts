/*
 * Checks both directions of the query hook: what it reads out of the fragment, and the address it
 * hands to `History.navigate`. A spy takes the place of navigation, so writing never moves the
 * page. `open` sets the fragment first, because the hook reads it while drawing, and returns the
 * hook's pair.
 */
import { renderHook } from "@testing-library/react";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { History } from "@/lib/history";
import { useQueryParams } from "./useQueryParams";

const navigate = vi.spyOn(History, "navigate").mockReturnValue(true);
const open = (hash: string, ...options: Parameters<typeof useQueryParams>) => {
  window.history.replaceState(null, "", `/${hash}`);
  return renderHook(() => useQueryParams(...options)).result.current;
};

beforeEach(() => {
  navigate.mockClear();
});
afterEach(() => {
  window.history.replaceState(null, "", "/");
});

/**
 * `007` consists of digits alone and becomes 7; the hyphens keep `2021-10-31` a text.
 */
const activity =
  "#activity?crops%5B0%5D=1&crops%5B1%5D=6191&endDate=2021-10-31&status%5B0%5D=DONE&year=007";

it("reads whole numbers as numbers, unless told otherwise", () => {
  const texts = { endDate: "2021-10-31", status: ["DONE"] };
  expect(open(activity)[0]).toEqual({ ...texts, crops: [1, 6191], year: 7 });
  expect(open(activity, { convertTypes: false })[0]).toEqual({
    ...texts,
    crops: ["1", "6191"],
    year: "007",
  });
  expect(open("#activity")[0]).toEqual({});
});

it.each([
  [
    { crops: [], endDate: "2021-10-31", people: [20] },
    "activity?endDate=2021-10-31&people%5B0%5D=20",
  ],
  [{}, "activity"],
])("writes %o in place of the old query", (params, address) => {
  open(activity)[1](params);
  expect(navigate.mock.calls).toEqual([[address, { replace: true, trigger: true }]]);
});

it("stays where it is for the same parameters", () => {
  const [params, update] = open(activity);
  // The empty `people` is dropped before the comparison, so what remains equals the params that
  // were read.
  update({ ...params, people: [] });
  expect(navigate).not.toHaveBeenCalled();
});
