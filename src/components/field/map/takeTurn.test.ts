/*
 * Checks that work given to `takeTurn` runs in order, one piece after another, and that neither a
 * cancelled nor a failed piece stops the rest.
 */
import { expect, it, vi } from "vitest";
import { takeTurn } from "./takeTurn";

it("does one thing at a time, and nothing that was called off", async () => {
  const done: string[] = [];
  takeTurn(() => done.push("first"));
  takeTurn(() => done.push("second"));
  const callOff = takeTurn(() => done.push("called off"));
  takeTurn(() => done.push("last"));
  // The first runs within its own call, while the others wait and can still be called off.
  expect(done).toEqual(["first"]);
  callOff();
  await vi.waitFor(() => expect(done).toEqual(["first", "second", "last"]));
});

it("goes on after a failure", async () => {
  const fail = () => {
    throw new Error("no map");
  };
  // The test before may still have its turn.
  await new Promise((resolve) => setTimeout(resolve));
  // With nobody waiting the work runs at once, so its error reaches the caller. The next turn must
  // come all the same.
  expect(() => takeTurn(fail)).toThrow("no map");
  await new Promise<void>((resolve) => {
    takeTurn(resolve);
  });
});
