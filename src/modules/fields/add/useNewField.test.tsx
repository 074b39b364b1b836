/*
 * Drives `useNewField` without a page, to check that repeated tries end in one field with one
 * crop, and that a field given up on its way doesn't turn up beside the next.
 */
import { openSignedInFarm } from "@test/openSignedInFarm";
import { act, renderHook } from "@testing-library/react";
import { expect, it } from "vitest";
import { useNewField } from "./useNewField";

const open = async () => {
  const farm = await openSignedInFarm();
  const [corn] = farm.records().list("Commodity", { name: "Corn" });
  // New fields are told apart by position: whatever follows the first `known` records was added by
  // the test.
  const known = farm.records().list("Field").length;
  const { result } = renderHook(useNewField);
  const store = (name: string) =>
    act(() =>
      result.current.store({ name, acreage: 80 }, { commodityId: corn.id, cropYear: 2031 }),
    );
  const readNewNames = () =>
    farm
      .records()
      .list("Field")
      .slice(known)
      .map(({ name }) => name);
  return { farm, store, forget: () => act(() => result.current.forget()), readNewNames };
};

it("stores the latest name, also one that the field has had before", async () => {
  const { farm, store, readNewNames } = await open();
  // Only the crop is refused, so each failed try has already stored the field, and the next one
  // renames it.
  const accept = farm.refuse("CreateFieldCrop");
  await expect(store("Creek")).rejects.toThrow();
  await expect(store("Brook")).rejects.toThrow();
  expect(readNewNames()).toEqual(["Brook"]);
  accept();
  await store("Creek");
  expect(readNewNames()).toEqual(["Creek"]);
  expect(farm.records().list("Crop", { cropYear: 2031 })).toHaveLength(1);
});

it("stores the next field alone when the last was given up on its way", async () => {
  const { farm, store, forget, readNewNames } = await open();
  const arrive = farm.hold("createField");
  // The expectation is attached before `forget` causes the rejection, which would otherwise go
  // unhandled for a while.
  const first = expect(store("Creek")).rejects.toThrow();
  await expect.poll(() => farm.requests.at(-1)?.operation).toBe("createField");
  forget();
  await first;
  farm.refuse("createField")();
  await store("Hill");
  arrive();
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(readNewNames()).toEqual(["Hill"]);
});
