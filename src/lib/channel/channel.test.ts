/*
 * Pins down how EventChannel registers, calls and forgets its listeners, and what it tells those
 * that come late. The first test goes through the shared registry, which lives as long as the
 * module. The others build their channels with new, so no listener or payload passes from one test
 * to the next.
 */
import { renderHook } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { EventChannel, useEventChannel } from ".";

it("keeps one channel a name", () => {
  const channel = EventChannel.getChannel("instanceTest");
  new EventChannel("unregistered");
  expect(EventChannel.getChannel("instanceTest")).toBe(channel);
  expect(EventChannel.getAllChannels()).toEqual([channel]);
  const { result, rerender } = renderHook(useEventChannel, { initialProps: "instanceTest" });
  rerender("another");
  expect(result.current).toBe(channel);
});

it("calls listeners at once and in order, and a throwing one stops nobody", async () => {
  const channel = new EventChannel("testing");
  const calls: string[] = [];
  channel.on("test", () => {
    calls.push("first");
    throw new Error("broken");
  });
  channel.on("test", async (payload: { number: number }) => {
    calls.push("second");
    return payload.number + 1;
  });

  const outcomes = channel.fire("test", { number: 1 });
  // Looked at before the await: fire has run both listeners by the time it returns its promise.
  expect(calls).toEqual(["first", "second"]);
  expect(await outcomes).toEqual([
    { status: "rejected", reason: new Error("broken") },
    { status: "fulfilled", value: 2 },
  ]);
  expect(await channel.fire("unheard")).toBeUndefined();
});

it.each([undefined, "", 0, false, null])("passes no argument for the payload %o", (payload) => {
  const channel = new EventChannel("testing");
  const listener = vi.fn();
  channel.on("test", listener);
  // A falsy payload is dropped, so the listener is called once with no arguments at all.
  channel.fire("test", payload);
  expect(listener.mock.calls).toEqual([[]]);
});

it("holds a callback once an event, until it is unsubscribed", () => {
  const channel = new EventChannel("testing");
  const listener = vi.fn();
  channel.on("test", listener);
  const unsubscribe = channel.on("test", listener);
  channel.fire("test");
  expect(listener).toHaveBeenCalledOnce();
  unsubscribe();
  channel.fire("test");
  expect(listener).toHaveBeenCalledOnce();
});

it("calls a callback for the next firing only, also if that fires again", () => {
  const channel = new EventChannel("testing");
  // The entry goes before the listener runs, so the inner firing finds nobody; otherwise the two
  // would call each other without end.
  const listener = vi.fn(() => channel.fire("test", 2));
  channel.once("test", listener);
  channel.once("test", vi.fn())();
  channel.fire("test", 1);
  channel.fire("test", 3);
  expect(listener.mock.calls).toEqual([[1]]);
});

it("tells latecomers the last payload, and others the next", () => {
  const channel = new EventChannel("testing");
  const early = vi.fn();
  const late = vi.fn();
  // Nothing has fired yet, so it waits as a once listener: it gets value 1 and misses 2.
  channel.after("test", early);
  expect(early).not.toHaveBeenCalled();
  channel.fire("test", { value: 1 });
  channel.fire("test", { value: 2 });
  channel.after("test", late);
  expect(early.mock.calls).toEqual([[{ value: 1 }]]);
  expect(late.mock.calls).toEqual([[{ value: 2 }]]);

  // Forgets the last payload too, so after waits for a firing again and the count stays at one.
  channel.clear();
  channel.after("test", late);
  expect(late).toHaveBeenCalledOnce();
});
