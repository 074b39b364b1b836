/*
 * Puts the catalogue into the shared records and two products of the farm's own into its records.
 * Commodities have to be planted first, since products refer to them by id.
 */
import { listCatalogue } from "../domains/products/catalogue.ts";
import type { Sample } from "./sample.ts";

/** The catalogue of all farms, and what this one mixes or saves itself. */
export const plantProducts = ({ records, shared }: Sample) => {
  // Lets the catalogue, which knows commodities by name, find their ids.
  const commodityIds = new Map(
    records.list<{ name: string }>("Commodity").map(({ id, name }) => [name, id]),
  );
  for (const { __typename, values } of listCatalogue(commodityIds)) {
    shared.create(__typename, values);
  }
  records.create("SeedProduct", {
    brand: null,
    commodity: commodityIds.get("Oats"),
    name: "Bin-run oats",
    notes: "Cleaned and tested in February.",
    public: false,
    type: "SEED",
    unitType: "WEIGHT",
  });
  records.create("FertilizerProduct", {
    manufacturer: "Heartland Cooperative",
    name: "Spring blend",
    notes: "",
    percentNitrogen: 9,
    percentPhosphate: 23,
    percentPotash: 30,
    public: false,
    type: "FERTILIZER",
    unitType: "WEIGHT",
  });
};
