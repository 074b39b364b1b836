/*
 * Runs the filter hook against the window's own address, so a test sees both the filters handed
 * back and the fragment that was written. `read` plays the part of a list's reader and fills in
 * whatever the query lacks. The tests share one window, which is why the address is emptied after
 * each of them.
 */
import { act, renderHook } from "@testing-library/react";
import { afterEach, expect, it } from "vitest";
import { History } from "@/lib/history";
import { parse, type QueryParams } from "@/lib/query-string";
import { useListFilters } from "./useListFilters";

/**
 * `flat` makes a lone "Ada" and a list holding "Ada" come out alike, as a list.
 */
const read = ({ buyers = [], order = "name" }: QueryParams) => ({
  buyers: [buyers].flat().map(String),
  order: String(order),
  search: "",
});

afterEach(() => {
  History.navigate("");
});

it("starts from the address, and keeps all but the search there until it is reset", () => {
  const query = parse("buyers[0]=Ada");
  const { result } = renderHook(() => useListFilters(read, { address: "gates", query }));
  expect(result.current.filters).toEqual({ buyers: ["Ada"], order: "name", search: "" });

  // Both calls come from the same drawing. The second keeps `order` because the hook lays changes
  // over its ref, not over the filters last drawn.
  act(() => {
    result.current.change({ order: "price" });
    result.current.change({ search: "north" });
  });
  expect(result.current.filters).toEqual({ buyers: ["Ada"], order: "price", search: "north" });
  expect(window.location.hash).toBe("#gates?buyers%5B0%5D=Ada&order=price");

  act(() => result.current.reset());
  expect(result.current).toMatchObject({ filters: read({}), resets: 1 });
  expect(window.location.hash).toBe("#gates");
});

it("leaves an address without a query as it is while somebody searches", () => {
  History.navigate("gates");
  const { result } = renderHook(() => useListFilters(read, { address: "gates" }));
  // `order=name` is in the query text before and after, so the two texts are equal and the address
  // isn't rewritten to spell it out.
  act(() => result.current.change({ search: "north" }));
  expect(result.current.filters.search).toBe("north");
  expect(window.location.hash).toBe("#gates");
});

it("leaves the address alone, unless told its name", () => {
  const { result } = renderHook(() => useListFilters(read));
  act(() => result.current.change({ order: "price" }));
  expect(result.current.filters.order).toBe("price");
  expect(window.location.hash).toBe("");
});
