/*
 * Builds the function that writes one activity for a crop, with names turned into record ids. The
 * lookups read their records once, in the outer call, so people, machines, products and activity
 * types must exist before it; an unknown name throws while booking.
 */
import type { ActivityStatus } from "@/collection/graphql/generated";
import type { ActivityValues } from "../../domains/activities/activityRecords.ts";
import { blankActivity } from "../../domains/activities/saveActivity.ts";
import type { CropRecord } from "../../domains/fields/cropRules.ts";
import { productTypes } from "../../domains/products/productRecords.ts";
import type { Sample } from "../sample.ts";
import { createLookup } from "./createLookup.ts";
import type { Pass } from "./seasons.ts";

/** Returns the way to put work on the farm's books. */
export const createBook = ({ records, random, day, store }: Sample) => {
  const findImplement = createLookup(records, ["Implement"]);
  const findPerson = createLookup(records, ["Person"], "firstName");
  // All product types share one map, so a name that occurs in two of them leads to the later one.
  const findProduct = createLookup(records, productTypes);
  const findTractor = createLookup(records, ["Tractor"]);
  const findType = createLookup(records, ["ActivityType"]);

  const [today, lately] = [day(0), day(-12)];

  /** Most of it gets done on its day. */
  const settle = (date: string): ActivityStatus => {
    if (date > today) return "PLANNED";
    if (random.happens(0.01)) return "CANCELLED";
    // Work from 12 days ago is no longer left open, but work from 11 days ago up to today may be.
    return date > lately && random.happens(0.3) ? "PLANNED" : "DONE";
  };

  // `more` is spread last, so a status given there wins. The status is still drawn first, which
  // uses up random numbers either way.
  return (
    crop: CropRecord,
    date: string,
    { implements: machines = [], inputs = [], tractors = [], type, who }: Omit<Pass, "days">,
    more: Partial<ActivityValues> = {},
  ) =>
    records.create<ActivityValues>("Activity", {
      ...blankActivity,
      acreage: crop.acreage,
      crop: crop.id,
      date,
      field: crop.field,
      implements: machines.map(findImplement),
      inputs: inputs.map(([product, amount, amountUnit]) => ({
        id: store.newId(),
        amount,
        amountRate: "PER_ACRE",
        amountUnit,
        area: null,
        areaUnit: null,
        product: findProduct(product),
      })),
      people: who.map(findPerson),
      status: settle(date),
      tractors: tractors.map(findTractor),
      type: findType(type),
      ...more,
    });
};

export type Book = ReturnType<typeof createBook>;
