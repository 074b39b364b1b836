import { standardCommodities } from "../domains/standardCommodities.ts";
import type { Records } from "../records.ts";
import type { Sample } from "./sample.ts";

export const plantStandardCommodities = (shared: Records) => {
  for (const { id, ...commodity } of standardCommodities) shared.create("Commodity", commodity, id);
};

/** What the sample farm calls its own. */
export const plantCommodities = ({ records }: Sample) => {
  const own = records.list("Commodity", { name: ["Corn", "Soybeans", "Oats", "Alfalfa"] });
  for (const { id } of own) records.update("Commodity", id, { isUsed: true });
};
