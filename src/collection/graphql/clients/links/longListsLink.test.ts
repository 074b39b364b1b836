/*
 * Reads a list long enough to be taken in record by record, changes its last record midway, and
 * checks that the list arrives whole, with the change kept and a second reading served from the
 * cache.
 */
import { openSignedInFarm } from "@test/openSignedInFarm";
import { expect, it, vi } from "vitest";
import { GET_FIELD_CROPS, useFieldCropMutations } from "../../fieldCrops";
import { marketingClient } from "../index";

/**
 * Hoisted, since `vi.mock` runs before the imports and its factory needs this.
 */
const rest = vi.hoisted(() => vi.fn());
vi.mock("@/lib/longWork", () => ({ startLongWork: () => rest }));

it("takes in a long list, and a change made meanwhile stays", async () => {
  const farm = await openSignedInFarm();
  const { createFieldCrops, updateFieldCrop } = useFieldCropMutations();
  const readCrops = async () => {
    const { data } = await marketingClient.query({
      query: GET_FIELD_CROPS,
      variables: { years: [2031] },
    });
    return data?.fieldCrops ?? [];
  };
  const [field] = farm.records().list("Field");
  const planned = { acreage: 10, commodityId: 1, cropYear: 2031 };
  // 150 is above the limit of 100, below which no rests are made.
  const crops = await createFieldCrops(Array(150).fill(field.id), planned);

  rest.mockImplementation(() => new Promise((resolve) => setTimeout(resolve, 5)));
  const list = readCrops();
  // After some 21 rests the crop at index 149 still waits with its old acreage of 10.
  await vi.waitFor(() => expect(rest.mock.calls.length).toBeGreaterThan(20), 5000);
  await updateFieldCrop({ acreage: 12.5, cropYear: 2031, id: crops[149].id });
  expect(await list).toHaveLength(150);

  const requests = farm.requests.length;
  const acres = (await readCrops()).map(({ acreage }) => acreage);
  expect(acres).toEqual([...Array(149).fill(10), 12.5]);
  expect(farm.requests).toHaveLength(requests);
});
