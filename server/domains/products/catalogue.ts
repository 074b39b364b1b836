/*
 * Keeps the common products as short rows and turns them into full records on request. Each kind
 * has its own table, and listCatalogue goes through them in turn, adding the fields that only this
 * kind has to those that describe gives to all. Popularity and restricted use stand in separate
 * sets that are looked up by name, so a name has to be spelled the same in its row and in the
 * sets. The ids of the commodities come from the caller, since the seed table knows them by name
 * only.
 */
import type { ChemicalProductType } from "@/collection/graphql/generated";
import type { ProductValues } from "./productRecords.ts";

/**
 * The unit comes last so that it can be left out, which means VOLUME here. That default fills in
 * only for a missing entry, so the maker and the number before it have to be written as null where
 * there is none, or the unit would slip into their place.
 */
type Chemical = [
  name: string,
  manufacturer: string | null,
  /** The number under which it is registered as a pesticide. */
  epaNumber: string | null,
  unitType?: "VOLUME" | "WEIGHT",
];

/**
 * The keys become the chemicalType of their rows, and the Record type makes the compiler ask for a
 * list for each type there is. Renaming a product here but not in the sets below raises no error:
 * "Atrazine 4L" under another spelling would just stop being popular and restricted.
 */
const chemicals: Record<ChemicalProductType, Chemical[]> = {
  HERBICIDE: [
    ["2,4-D LV6", "Meridian AgChem", "99914-41"],
    ["Acetochlor 6.4", "Corvane", "99907-118"],
    ["Atrazine 4L", "Northfield Chemical", "99921-7"],
    ["Atrazine 90DF", "Northfield Chemical", "99921-9", "WEIGHT"],
    ["Beanline Duo", "Corvane", "99907-203"],
    ["Bromoxynil 2EC", "Meridian AgChem", "99914-66"],
    ["Burndown Max", "Tallgrass Crop Science", "99932-15"],
    ["Clearrow Pro", "Tallgrass Crop Science", "99932-27"],
    ["Clethodim 2EC", "Meridian AgChem", "99914-58"],
    ["Dicamba DMA", "Northfield Chemical", "99921-30"],
    ["Firstlight SC", "Corvane", "99907-161"],
    ["Flumioxazin 51WDG", "Northfield Chemical", "99921-44", "WEIGHT"],
    ["Glufosinate 280", "Meridian AgChem", "99914-73"],
    ["Glyphosate 5.4", "Tallgrass Crop Science", "99932-4"],
    ["Mesotrione 4SC", "Meridian AgChem", "99914-80"],
    ["Metolachlor 7.6", "Northfield Chemical", "99921-52"],
    ["Metribuzin 75DF", "Northfield Chemical", "99921-55", "WEIGHT"],
    ["Paraquat 3SL", "Meridian AgChem", "99914-87"],
    ["Pendimethalin 3.8", "Corvane", "99907-90"],
    ["Saflufenacil 2.85", "Corvane", "99907-175"],
    ["Sulfentrazone 4F", "Meridian AgChem", "99914-95"],
    ["Trifluralin 4EC", "Northfield Chemical", "99921-61"],
  ],
  FUNGICIDE: [
    ["Azoxystrobin 2.08", "Northfield Chemical", "99921-70"],
    ["Headline Row SC", "Corvane", "99907-212"],
    ["Podcare SC", "Tallgrass Crop Science", "99932-38"],
    ["Propiconazole 3.6", "Meridian AgChem", "99914-102"],
    ["Tasselshield", "Corvane", "99907-220"],
    ["Tebuconazole 3.6F", "Northfield Chemical", "99921-74"],
  ],
  INSECTICIDE: [
    ["Bifenthrin 2EC", "Meridian AgChem", "99914-110"],
    ["Chlorantraniliprole 1.67", "Corvane", "99907-233"],
    ["Lambda-Cyhalothrin 1EC", "Northfield Chemical", "99921-80"],
    ["Rootworm Granular 15G", "Tallgrass Crop Science", "99932-46", "WEIGHT"],
  ],
  ADJUVANT: [
    ["Ammonium Sulfate Liquid", null, null],
    ["Crop Oil Concentrate", null, null],
    ["Drift Reducer", "Tallgrass Crop Science", null],
    ["Methylated Seed Oil", null, null],
    ["Non-Ionic Surfactant 90/10", null, null],
    ["Spray Marker Foam", null, null],
  ],
};

/** Only certified applicators may buy these. */
const restricted = new Set([
  "Acetochlor 6.4",
  "Atrazine 4L",
  "Atrazine 90DF",
  "Bifenthrin 2EC",
  "Dicamba DMA",
  "Lambda-Cyhalothrin 1EC",
  "Paraquat 3SL",
]);

/**
 * Without an analysis all three percentages are null, which is different from zero: "Gypsum" gets
 * null three times, while "Urea" gets 46, 0 and 0. A unit that is left out means WEIGHT, the
 * opposite of the default for chemicals.
 */
type Fertilizer = [
  name: string,
  analysis: readonly [nitrogen: number, phosphate: number, potash: number] | null,
  unitType?: "VOLUME" | "WEIGHT",
];

/**
 * For example, "Starter 10-34-0" becomes a FertilizerProduct with 10 percent nitrogen, 34 percent
 * phosphate and 0 percent potash, measured by VOLUME as its third entry says. "MAP" has no third
 * entry and is measured by WEIGHT.
 */
const fertilizers: Fertilizer[] = [
  ["Ag Lime", null],
  ["Ammonium Nitrate", [34, 0, 0]],
  ["Ammonium Sulfate", [21, 0, 0]],
  ["Ammonium Thiosulfate", [12, 0, 0], "VOLUME"],
  ["Anhydrous Ammonia", [82, 0, 0]],
  ["Boron 15%", null],
  ["Coated Urea", [44, 0, 0]],
  ["DAP", [18, 46, 0]],
  ["Elemental Sulfur 90%", null],
  ["Gypsum", null],
  ["Liquid Hog Manure", [0.4, 0.2, 0.3], "VOLUME"],
  ["MAP", [11, 52, 0]],
  ["Potash", [0, 0, 60]],
  ["Potassium Thiosulfate", [0, 0, 25], "VOLUME"],
  ["Starter 10-34-0", [10, 34, 0], "VOLUME"],
  ["Starter 6-24-6", [6, 24, 6], "VOLUME"],
  ["Triple Superphosphate", [0, 46, 0]],
  ["Turkey Litter", [3, 3, 2]],
  ["UAN 28%", [28, 0, 0]],
  ["UAN 32%", [32, 0, 0], "VOLUME"],
  ["Urea", [46, 0, 0]],
  ["Zinc Sulfate 36%", null],
];

/** The names of the varieties, by commodity and brand. */
const seeds: Record<string, Record<string, string[]>> = {
  Corn: {
    Halden: ["H102-14", "H105-31", "H108-27", "H109-55", "H111-08", "H113-62"],
    "Kettle Creek": ["KC 5410", "KC 5712", "KC 5907", "KC 6115"],
  },
  Soybeans: {
    Halden: ["S19-4", "S22-7", "S24-1", "S27-9"],
    "Kettle Creek": ["KC 21B5", "KC 25B3", "KC 28B1"],
  },
  Oats: { "Prairie Certified": ["Sumner Oats", "Deltona Oats"] },
  Alfalfa: { "Green Valley": ["Meadowline 420", "Winterstand 5"] },
  "Soft Red Winter Wheat": { "Prairie Certified": ["Wabash 31", "Tipton 9"] },
  "Hard Red Winter Wheat": { "Prairie Certified": ["Cheney", "Larned Gold"] },
  "Hard Red Spring Wheat": { "Prairie Certified": ["Northcross", "Linden 7"] },
  "Cereal Rye": { "Prairie Certified": ["Common Cereal Rye"] },
  Clover: { "Green Valley": ["Medium Red Clover", "Crimson Clover"] },
  Sorghum: { Halden: ["G54", "G61"] },
  Sunflowers: { Halden: ["SF 380"] },
};

/** Offered before anything was searched for. */
const popular = new Set([
  "Anhydrous Ammonia",
  "Atrazine 4L",
  "Crop Oil Concentrate",
  "Glufosinate 280",
  "Glyphosate 5.4",
  "H108-27",
  "MAP",
  "Mesotrione 4SC",
  "Potash",
  "S24-1",
  "UAN 32%",
  "Urea",
]);

/**
 * One product to be stored, with its kind of record kept apart from its fields. A seed whose
 * commodity isn't in the caller's map is still listed, but its commodity is undefined, so the keys
 * of the seed table must match the names in that map.
 */
interface Entry {
  __typename: string;
  values: ProductValues;
}

/**
 * Gives the fields that all kinds share; the callers spread them first and add their own. Being
 * public is what tells these products from a farm's own, which isOfFarm counts as used without
 * looking for any use. The name must match the popular set to the letter, capitals included.
 */
const describe = (
  name: string,
  type: ProductValues["type"],
  unitType: ProductValues["unitType"],
) => ({ isPopular: popular.has(name), name, notes: "", public: true, type, unitType });

/** What can be bought anywhere, as every farm reads it. Seeds name their commodity. */
export const listCatalogue = (commodityIds: ReadonlyMap<string, number>): Entry[] => [
  { __typename: "WaterProduct", values: describe("Water", "WATER", "VOLUME") },
  ...Object.entries(chemicals).flatMap(([chemicalType, rows]) =>
    rows.map(([name, manufacturer, epaNumber, unitType = "VOLUME"]) => ({
      __typename: "ChemicalProduct",
      values: {
        ...describe(name, "CHEMICAL", unitType),
        chemicalType,
        epaNumber,
        manufacturer,
        restrictedUse: restricted.has(name),
      },
    })),
  ),
  ...fertilizers.map(([name, analysis, unitType = "WEIGHT"]) => ({
    __typename: "FertilizerProduct",
    values: {
      ...describe(name, "FERTILIZER", unitType),
      percentNitrogen: analysis?.[0] ?? null,
      percentPhosphate: analysis?.[1] ?? null,
      percentPotash: analysis?.[2] ?? null,
    },
  })),
  ...Object.entries(seeds).flatMap(([commodity, brands]) =>
    Object.entries(brands).flatMap(([brand, names]) =>
      names.map((name) => ({
        __typename: "SeedProduct",
        values: {
          ...describe(name, "SEED", "WEIGHT"),
          brand,
          commodity: commodityIds.get(commodity),
        },
      })),
    ),
  ),
];
