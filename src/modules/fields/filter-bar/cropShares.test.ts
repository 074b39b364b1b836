/*
 * Checks how crops add up to shares and totals, how small shares are merged, and how a share is
 * written in percent. The records hold only the properties that the calculations read and are cast
 * to the full types.
 */
import { expect, it } from "vitest";
import type { BasicFieldFragment, FieldCropFragment } from "@/collection/graphql/generated";
import { consolidateShares, formatShare, summarizeCrops } from "./cropShares";

const field = (id: number, acreage: number) => ({ id, acreage }) as BasicFieldFragment;
const crop = (fieldId: number, name: string, acreage: number) =>
  ({ acreage, commodity: { name, color: "green" }, field: { id: fieldId } }) as FieldCropFragment;

it("counts what is planted, fallow and uncovered, on the listed fields alone", () => {
  const fields = [field(1, 100), field(2, 50), field(3, 30.3)];
  const crops = [
    crop(1, "FALLOW", 20),
    crop(1, "Corn", 60),
    crop(2, "Corn", 40),
    crop(2, "Beans", 30),
    crop(3, "Beans", 10.1),
    crop(3, "Beans", 20.2),
    crop(9, "Oats", 500),
  ];
  const { shares, ...totals } = summarizeCrops(fields, crops);
  expect(shares.map(({ name, acreage }) => [name, acreage])).toEqual([
    ["Beans", 60.3],
    ["Corn", 100],
  ]);
  // Field 1 brings 20 fallow and 20 uncovered acres. Field 2 has 70 acres of crops on 50, which
  // counts as nothing uncovered, not as minus 20.
  expect(totals).toEqual({ planted: 160.3, noCrop: 40, total: 200.3 });
});

it("keeps the three largest shares and sums up the others, from the left by size and name", () => {
  const names = (acreages: Record<string, number>) => {
    const crops = Object.entries(acreages).map(([name, acreage]) => crop(1, name, acreage));
    const { shares } = summarizeCrops([field(1, 1000)], crops);
    // The shares come smallest first and are turned round to start with the largest.
    return consolidateShares(shares)
      .reverse()
      .map(({ name, acreage }) => `${name} ${acreage}`);
  };
  expect(names({ Corn: 10, Beans: 10 })).toEqual(["Beans 10", "Corn 10"]);
  // A and B merge into 10 + 20 = 30.
  expect(names({ A: 10, B: 20, C: 30, D: 40, E: 50 })).toEqual([
    "E 50",
    "D 40",
    "C 30",
    "Other 30",
  ]);
});

it.each([
  [0.5, "0.5%"],
  [0.254, "0.25%"],
  [5, "5.0%"],
  [50, "50.0%"],
  [100, "100%"],
])("shows %s of 100 as %s", (acreage, text) => {
  expect(formatShare(acreage, 100)).toBe(text);
  // A total of zero must not lead to a division, which would give NaN.
  expect(formatShare(0, 0)).toBe("0%");
});
