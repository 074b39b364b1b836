import type { ActivityInputAmountUnit, ActivityTypeCategory } from "@/collection/graphql/generated";
import { fromDay, toDay } from "../../calendar.ts";
import { createRandom } from "../random.ts";

/** What a machine has brought out on an acre, by the name that its driver has typed. */
type Product = readonly [name: string, amount: number, unit: ActivityInputAmountUnit];

interface Pass {
  category: ActivityTypeCategory;
  /** Month and day, between the two. */
  days: readonly [first: string, last: string];
  chance?: number;
  /** Each machine's driver calls them differently. */
  products?: readonly (readonly Product[])[];
  yields?: readonly [least: number, most: number];
}

/** One trip of the machines over a field, as their maker's service tells of it. */
export interface Recording {
  /** By which the service knows it. */
  key: string;
  category: ActivityTypeCategory;
  date: string;
  products: readonly Product[];
  /** In bushels an acre. */
  yield?: number;
}

const harvest = { category: "HARVESTING" } as const;
const seasons: Record<string, readonly Pass[]> = {
  Corn: [
    {
      category: "PLANTING",
      days: ["04-24", "05-12"],
      products: [[["H108-27", 33.5, "SEED_1K"]], [["KC5907 TRECEPTA", 32, "SEED_1K"]]],
    },
    {
      category: "FERTILIZING",
      chance: 0.5,
      days: ["06-08", "06-20"],
      products: [[["32-0-0", 12, "GALLON"]], [["UAN 32%", 13, "GALLON"]]],
    },
    {
      category: "SPRAYING",
      chance: 0.5,
      days: ["07-18", "07-30"],
      products: [[["HDLN AMP", 10, "FLUID_OUNCE"]], [["TASSELSHIELD", 8, "FLUID_OUNCE"]]],
    },
    { ...harvest, days: ["10-02", "11-03"], yields: [172, 224] },
  ],
  Soybeans: [
    {
      category: "PLANTING",
      days: ["05-08", "05-26"],
      products: [[["S24-1", 140, "SEED_1K"]], [["KC25B3 XF", 145, "SEED_1K"]]],
    },
    {
      category: "SPRAYING",
      chance: 0.5,
      days: ["07-04", "07-15"],
      products: [
        [
          ["RUP PMAX", 32, "FLUID_OUNCE"],
          ["AMS LIQ", 2, "QUART"],
        ],
        [["GLYPHOSATE 5.4", 32, "FLUID_OUNCE"]],
      ],
    },
    { ...harvest, days: ["09-22", "10-14"], yields: [48, 67] },
  ],
  Oats: [
    { category: "PLANTING", days: ["04-02", "04-15"], products: [[["SUMNER OATS", 78, "POUND"]]] },
    { ...harvest, days: ["07-15", "07-28"], yields: [68, 95] },
  ],
};

/** What machines have done on a field in a year, the same whenever somebody asks. */
export const getRecordings = (field: number, commodity: string, year: number): Recording[] => {
  const random = createRandom(field * 8191 + year);
  return (seasons[commodity] ?? []).flatMap((pass, index) => {
    const [first, last] = pass.days.map((day) => toDay(`${year}-${day}`));
    const recording = {
      key: `${field}-${year}-${commodity}-${index}`,
      category: pass.category,
      date: fromDay(random.whole(first, last)),
      products: pass.products ? random.pick(pass.products) : [],
      yield: pass.yields && Math.round(random.between(...pass.yields) * 10) / 10,
    };
    return random.happens(pass.chance ?? 1) ? [recording] : [];
  });
};
