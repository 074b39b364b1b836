/*
 * Tests the small state hooks by drawing each in a bare component and reading what it returns
 * after every change. Calls that set state go through `act`, so that React has drawn the result
 * before it is compared. For the asynchronous hooks, an awaited `act` also lets settled promises
 * reach the state.
 */
import { act, renderHook } from "@testing-library/react";
import { useState } from "react";
import { describe, expect, it, vi } from "vitest";
import { useAsync } from "./useAsync";
import { useAsyncFn } from "./useAsyncFn";
import { useBoolean } from "./useBoolean";
import { useForceUpdate } from "./useForceUpdate";
import { useHasBeenInView } from "./useHasBeenInView";
import { useImmutableSet } from "./useImmutableSet";
import { useKeyedList } from "./useKeyedList";

describe("useAsyncFn", () => {
  it("shows the run and its result, and answers with a failure", async () => {
    const fn = vi.fn(async (...args: number[]) => args.length);
    const { result } = renderHook(() => useAsyncFn(fn));
    expect(result.current[0]).toEqual({ loading: false });

    let outcome: Promise<unknown> | undefined;
    // The callback returns nothing, so `act` ends while the promise is pending and the loading
    // state can be seen.
    act(() => {
      outcome = result.current[1](1, 2, 3);
    });
    expect(result.current[0]).toEqual({ loading: true });
    await act(async () => expect(await outcome).toBe(3));
    expect(result.current[0]).toEqual({ loading: false, value: 3 });

    // The rejection comes back as an ordinary answer, and the value 3 of the earlier success stays
    // beside the error.
    fn.mockRejectedValueOnce("failed");
    await act(async () => expect(await result.current[1]()).toBe("failed"));
    expect(result.current[0]).toEqual({ loading: false, value: 3, error: "failed" });
  });

  it("lets only the latest of overlapping runs set the value", async () => {
    // Holds the resolver of each run in order of the calls, so that the test decides which one
    // ends first.
    const finish: ((value: string) => void)[] = [];
    const { result } = renderHook(() =>
      useAsyncFn(() => new Promise<string>((resolve) => finish.push(resolve))),
    );
    const [, run] = result.current;
    await act(async () => {
      const first = run();
      const second = run();
      finish[1]?.("second");
      await second;
      // The first run ends last. Its number, 1, no longer matches the latest, 2, so its caller
      // gets the answer but the state keeps "second".
      finish[0]?.("first");
      expect(await first).toBe("first");
    });
    expect(result.current[0].value).toBe("second");
  });
});

it("useAsync runs again for a new dependency, beside the previous value", async () => {
  const fn = vi.fn(async (year: number) => year);
  const { result, rerender } = renderHook((year) => useAsync(() => fn(year), [year]), {
    initialProps: 2020,
  });
  expect(result.current).toEqual({ loading: true });
  // An empty step is enough for the promise started by the effect to settle and be drawn.
  await act(async () => {});
  // With an equal dependency `run` stays the same function, so the effect does not start it again.
  rerender(2020);
  expect(fn).toHaveBeenCalledOnce();

  rerender(2021);
  expect(result.current).toEqual({ loading: true, value: 2020 });
  await act(async () => {});
  expect(result.current).toEqual({ loading: false, value: 2021 });
});

it("useBoolean switches, and keeps its pair while the value stays", () => {
  const { result, rerender } = renderHook(() => useBoolean("yes"));
  const pair = result.current;
  rerender();
  expect(result.current).toBe(pair);
  expect(pair[0]).toBe(true);
  // Each toggle works on the outcome of the one before: true becomes false, true, then false.
  act(() => {
    pair[1].toggle();
    pair[1].toggle();
    pair[1].toggle();
  });
  expect(result.current[0]).toBe(false);
});

it("useForceUpdate draws again with the same function", () => {
  const drawn = vi.fn(useForceUpdate);
  const { result } = renderHook(drawn);
  const redraw = result.current;
  act(redraw);
  expect(drawn).toHaveBeenCalledTimes(2);
  expect(result.current).toBe(redraw);
});

it("useImmutableSet replaces its members with every change", () => {
  const { result } = renderHook(() => useImmutableSet([1, 2, 3]));
  expect([result.current.has(1), result.current.has(4), result.current.size]).toEqual([
    true,
    false,
    3,
  ]);
  act(() => result.current.toggle(1));
  expect(result.current.items()).toEqual([2, 3]);
  // A set keeps the order of insertion, so a member that was taken out returns at the end.
  act(() => result.current.toggle(1));
  expect(result.current.items()).toEqual([2, 3, 1]);
  act(() => result.current.reconstitute([4, 4, 5]));
  expect(result.current.items()).toEqual([4, 5]);
  act(() => result.current.clear());
  expect(result.current.items()).toEqual([]);
});

describe("useKeyedList", () => {
  const open = () =>
    renderHook(() => {
      const [list, setList] = useState(["a", "b", "c"]);
      const keyed = useKeyedList(list, setList);
      // Joins key and item, so "0a" is the row "a" under key 0.
      return { ...keyed, setList, rows: keyed.map((item, key) => `${key}${item}`) };
    });

  it("keeps each row's key while others come and go", () => {
    const { result } = open();
    expect(result.current.rows).toEqual(["0a", "1b", "2c"]);
    act(() => result.current.remove(1));
    expect(result.current.rows).toEqual(["0a", "2c"]);
    // Key 1 is not given out again: the counter stands at 3 after the first three rows.
    act(() => result.current.append("d"));
    act(() => result.current.update(2, "C"));
    // No row has key 9, so the list is offered back with the same items.
    act(() => result.current.update(9, "lost"));
    expect(result.current.rows).toEqual(["0a", "2C", "3d"]);
  });

  it("takes new keys when the list has changed by other means", () => {
    const { result } = open();
    // Two items no longer fit three keys, so both rows get fresh ones, counted on from 2.
    act(() => result.current.setList(["b", "c"]));
    expect(result.current.rows).toEqual(["3b", "4c"]);
  });
});

it("waits for what was out of view at first, though the next of its kind is drawn at once", () => {
  const { result, rerender } = renderHook((isSeen: boolean) => useHasBeenInView("10px", isSeen), {
    initialProps: false,
  });
  // The argument is only the initial state, so a later true does not count as seen.
  rerender(true);
  expect(result.current[1]).toBe(false);
});
