/*
 * Exercises the hooks that turn older collections and models into plain values for React. Records
 * are changed from outside the component, and the fake clock is then moved past the 50 ms after
 * which a refresh is drawn.
 */
import { act, renderHook } from "@testing-library/react";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { Collection, Model } from "@/model/base";
import { useLegacyCollection } from "./useLegacyCollection";
import { useLegacyModel } from "./useLegacyModel";

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

const wait = (time: number) => act(() => vi.advanceTimersByTime(time));

it("follows a collection, one refresh for a burst of events", () => {
  const people = new Collection([{ id: 1, email_address: "a@b.c", homeFarm: { zip_code: 1 } }]);
  const drawn = vi.fn(() => useLegacyCollection(people));
  const { result, unmount } = renderHook(drawn);
  const [first] = result.current;
  // Only the record's own keys become camel case; those of the nested farm stay as they are.
  expect(first).toEqual({ id: 1, emailAddress: "a@b.c", homeFarm: { zip_code: 1 } });

  people.add({ id: 2 });
  wait(40);
  people.add({ id: 3 });
  // This is 80 ms after the first addition but 40 ms after the second: each event starts the wait
  // anew.
  wait(40);
  expect(result.current).toHaveLength(1);
  wait(10);
  expect(result.current).toEqual([first, { id: 2 }, { id: 3 }]);
  expect(drawn).toHaveBeenCalledTimes(2);

  // An event that leaves the records as they were draws nothing.
  people.trigger("sync");
  wait(50);
  expect(drawn).toHaveBeenCalledTimes(2);
  // The refresh still waiting at unmount must not draw afterwards.
  people.add({ id: 4 });
  unmount();
  wait(50);
  expect(drawn).toHaveBeenCalledTimes(2);
});

it("follows a model there and back", () => {
  const person: Model = new Model({ name: "Ruth" });
  const { result } = renderHook(() => useLegacyModel(person));
  person.set("email", "a@b.c");
  wait(50);
  expect(result.current).toEqual({ name: "Ruth", email: "a@b.c" });
  person.unset("email");
  wait(50);
  expect(result.current).toEqual({ name: "Ruth" });
});

it("refuses anything else", () => {
  // React logs errors thrown while drawing; this keeps the expected ones out of the output.
  vi.spyOn(console, "error").mockReturnValue(undefined);
  // @ts-expect-error a model is no collection
  expect(() => renderHook(() => useLegacyCollection(new Model()))).toThrow("Collection");
  // @ts-expect-error a collection is no model
  expect(() => renderHook(() => useLegacyModel(new Collection()))).toThrow("Model");
});
