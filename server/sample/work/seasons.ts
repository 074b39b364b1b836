/** A product with its amount and unit for an acre. */
type Rate = readonly [product: string, amount: number, unit: string];

/** One trip of the machines over the field. */
export interface Pass {
  /**
   * Has to be the name of an ActivityType record, or booking throws. The planner also compares it
   * with "Planting", the one type that gets a seed and is planned however far ahead it lies.
   */
  type: string;
  /** Days from planting, between the two. */
  days: readonly [first: number, last: number];
  /**
   * Amounts are booked per acre, and each product has to be on record. For planting, the planner
   * puts one of the season's seeds in front of these.
   */
  inputs?: readonly Rate[];
  /**
   * Names of Implement records. When left out, the activity is booked with an empty list.
   */
  implements?: readonly string[];
  /** The probability that it is done at all. */
  chance?: number;
  /**
   * Names of Tractor records, among which the combine and the semi are kept too.
   */
  tractors?: readonly string[];
  /**
   * First names of Person records, all of whom are put on the activity.
   */
  who: readonly string[];
}

/**
 * The planner finds a season by the name of the commodity. A commodity without one gets no planned
 * work at all.
 */
export interface Season {
  /** When planting is due, as long as nothing is planted. */
  planting: string;
  /** What may be sown, with the rate of the seed. */
  seeds: readonly Rate[];
  /**
   * Each pass draws its own day, counted from planting: with corn planted on May 6, days 2 to 8
   * mean May 8 to May 14. The planner goes through the list as it stands and sorts nothing.
   */
  passes: readonly Pass[];
}

/**
 * Seasons use this as it is or spread it and replace some keys. Corn's fall pass, for example,
 * changes the days, the chance and the implement but keeps the tractor and the people, so a change
 * here reaches it too.
 */
const tillage: Pass = {
  type: "Tilling",
  days: [-7, -1],
  implements: ["Field cultivator"],
  tractors: ["Quad"],
  who: ["Carl", "Ana"],
};

/**
 * The days have to stay at zero, because the other passes count theirs from the same start date.
 * Inputs hold no seed here, as the planner picks one for each crop.
 */
const planting: Pass = {
  type: "Planting",
  days: [0, 0],
  implements: ["16-row planter"],
  tractors: ["Big Green"],
  who: ["Carl", "Ruth"],
};

/**
 * Every pass built on this brings its own days and inputs. One that forgot its days would land on
 * the day of planting.
 */
const spraying: Pass = {
  type: "Spraying",
  days: [0, 0],
  implements: ["Pull-type sprayer"],
  tractors: ["Big Green"],
  who: ["Tyler"],
};

/**
 * Corn and soybeans use these days for their first pass. Counted back from May 6, they fall in
 * early to mid November of the year before. The passes in spring and summer replace the days.
 */
const spreading: Pass = {
  type: "Fertilizing",
  days: [-185, -172],
  implements: ["Dry spreader"],
  tractors: ["Rented tractor"],
  who: ["Marcus"],
};

/**
 * Corn, soybeans and oats share this unchanged, and about two crops in five get it. No machines
 * are named, so it is booked with empty lists for them.
 */
const scouting: Pass = { type: "Scouting", days: [18, 26], chance: 0.4, who: ["Ana", "Ruth"] };

/**
 * Fits corn as it stands: planted on May 6, it is cut between late September and mid October. The
 * other crops replace the days and implements, and alfalfa spreads it three times, for days 62, 96
 * and 130.
 */
const harvest: Pass = {
  type: "Harvesting",
  days: [140, 163],
  implements: ["12-row corn head", "Grain cart"],
  tractors: ["Combine", "Loader tractor", "Semi"],
  who: ["Ruth", "Lloyd"],
};

/** How the farm grows each crop, from last fall's fertilizer to harvest. */
export const seasons: Record<string, Season> = {
  Corn: {
    planting: "05-06",
    seeds: [
      ["H108-27", 33.5, "SEED_1K"],
      ["H111-08", 34, "SEED_1K"],
      ["KC 5907", 32.5, "SEED_1K"],
    ],
    passes: [
      {
        ...spreading,
        chance: 0.6,
        inputs: [
          ["MAP", 140, "POUND"],
          ["Potash", 120, "POUND"],
        ],
      },
      {
        ...tillage,
        days: [-171, -165],
        chance: 0.35,
        implements: ["Disk ripper"],
      },
      {
        ...spreading,
        days: [-30, -16],
        implements: ["Sidedress bar"],
        inputs: [["Anhydrous Ammonia", 165, "POUND"]],
        tractors: ["Quad"],
      },
      tillage,
      { ...planting, inputs: [["Starter 10-34-0", 5, "GALLON"]] },
      {
        ...spraying,
        days: [2, 8],
        inputs: [
          ["Acetochlor 6.4", 1.5, "QUART"],
          ["Atrazine 4L", 1, "QUART"],
        ],
      },
      scouting,
      {
        ...spraying,
        days: [30, 38],
        inputs: [
          ["Mesotrione 4SC", 3, "FLUID_OUNCE"],
          ["Glyphosate 5.4", 22, "FLUID_OUNCE"],
          ["Crop Oil Concentrate", 1, "PINT"],
        ],
      },
      {
        ...spreading,
        chance: 0.45,
        days: [40, 48],
        implements: ["Sidedress bar"],
        inputs: [["UAN 32%", 14, "GALLON"]],
        tractors: ["Big Green"],
      },
      {
        ...spraying,
        chance: 0.3,
        days: [70, 80],
        inputs: [["Tasselshield", 8, "FLUID_OUNCE"]],
        who: ["Priya"],
      },
      harvest,
    ],
  },
  Soybeans: {
    planting: "05-18",
    seeds: [
      ["S24-1", 140, "SEED_1K"],
      ["KC 25B3", 145, "SEED_1K"],
    ],
    passes: [
      { ...spreading, chance: 0.35, inputs: [["Potash", 160, "POUND"]] },
      { ...tillage, chance: 0.7 },
      {
        ...spraying,
        chance: 0.4,
        days: [-12, -8],
        inputs: [
          ["Glyphosate 5.4", 32, "FLUID_OUNCE"],
          ["2,4-D LV6", 10, "FLUID_OUNCE"],
        ],
      },
      planting,
      {
        ...spraying,
        days: [1, 5],
        inputs: [
          ["Firstlight SC", 5, "FLUID_OUNCE"],
          ["Metolachlor 7.6", 1.33, "PINT"],
        ],
      },
      scouting,
      {
        ...spraying,
        days: [32, 42],
        inputs: [
          ["Glufosinate 280", 32, "FLUID_OUNCE"],
          ["Clethodim 2EC", 8, "FLUID_OUNCE"],
          ["Ammonium Sulfate Liquid", 2, "QUART"],
        ],
      },
      {
        ...spraying,
        chance: 0.25,
        days: [70, 78],
        inputs: [["Podcare SC", 6, "FLUID_OUNCE"]],
        who: ["Priya"],
      },
      { ...harvest, days: [125, 137], implements: ["40 ft draper head", "Grain cart"] },
    ],
  },
  Oats: {
    planting: "04-08",
    seeds: [
      ["Sumner Oats", 78, "POUND"],
      ["Deltona Oats", 80, "POUND"],
    ],
    passes: [
      tillage,
      { ...planting, implements: ["Grain drill"], tractors: ["Loader tractor"] },
      { ...spreading, days: [3, 12], inputs: [["Urea", 85, "POUND"]] },
      scouting,
      { ...harvest, days: [94, 101], implements: ["40 ft draper head"] },
    ],
  },
  Alfalfa: {
    planting: "04-17",
    seeds: [["Meadowline 420", 16, "POUND"]],
    passes: [
      { ...planting, implements: ["Grain drill"], tractors: ["Loader tractor"] },
      { ...spreading, days: [44, 50], inputs: [["Potash", 150, "POUND"]] },
      ...[62, 96, 130].map((day) => ({
        ...harvest,
        days: [day, day + 2] as const,
        implements: ["Hay rake"],
        tractors: ["Loader tractor"],
      })),
    ],
  },
};
