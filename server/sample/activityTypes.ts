import type { ActivityTypeValues } from "../domains/activityTypes.ts";
import type { Sample } from "./sample.ts";

const describe = (
  name: string,
  category: ActivityTypeValues["category"],
  isDefault = true,
): ActivityTypeValues => ({
  category,
  isArchived: false,
  isDefault,
  name,
  operationalCost: null,
  operationalCostRate: "PER_ACRE",
});

/** What every farm starts with. */
const standard = [
  describe("Planting", "PLANTING"),
  describe("Spraying", "SPRAYING"),
  describe("Fertilizing", "FERTILIZING"),
  describe("Tilling", "TILLING"),
  describe("Harvesting", "HARVESTING"),
  describe("Irrigating", "IRRIGATING"),
  describe("Scouting", "OTHER"),
  describe("Other", "OTHER"),
  describe("Unknown", "UNKNOWN"),
];

/** Dollars an acre, by the state's survey of custom rates. */
const costs: Record<string, number> = {
  Planting: 24.5,
  Spraying: 9.25,
  Fertilizing: 16.75,
  Tilling: 19,
  Harvesting: 41.5,
  Irrigating: 7,
};

export const plantActivityTypes = ({ records, shared }: Sample) => {
  for (const type of standard) {
    const { id } = shared.create("ActivityType", type);
    const operationalCost = costs[type.name];
    if (operationalCost) records.create("ActivityType", { ...type, operationalCost }, id);
  }
  records.create("ActivityType", {
    ...describe("Soil sampling", "OTHER", false),
    operationalCost: 180,
    operationalCostRate: "TOTAL",
  });
  records.create("ActivityType", {
    ...describe("Aerial seeding", "PLANTING", false),
    isArchived: true,
  });
};
