import type { FieldRecord } from "../fields/fieldRules.ts";
import { getProfitAndLoss } from "../profitAndLoss/profitAndLoss.ts";
import type { TabularReport } from "./report.ts";

/** What every field has cost and earned. */
export const costsReport: TabularReport = {
  id: "costs-by-field",
  title: "Costs by field",
  description: "What each field has cost, earned and left in a crop year.",
  type: "tabular",
  areas: ["profit_and_loss"],
  parameters: () => [
    { id: "year", type: "year", title: "Crop year", default: new Date().getFullYear() },
    { id: "commodities", type: "commodities", title: "Crops" },
    { id: "fields", type: "fields", title: "Fields" },
    { id: "field_groups", type: "field_groups", title: "Field groups" },
  ],
  columns: () => [
    { id: "field", title: "Field", isRequired: true },
    { id: "group", title: "Field group" },
    { id: "crop", title: "Crop", isRequired: true },
    { id: "acres", title: "Acres", kind: "number" },
    { id: "yield", title: "Yield per acre", kind: "number" },
    { id: "cost_per_acre", title: "Cost per acre", kind: "money" },
    { id: "cost", title: "Cost", kind: "money", isRequired: true },
    { id: "revenue", title: "Revenue", kind: "money" },
    { id: "profit", title: "Profit", kind: "money" },
  ],
  run: (given, { records }) => {
    const [commodities, fields, groups] = ["commodities", "fields", "field_groups"].map(
      given.idsOf,
    );
    const year = getProfitAndLoss(given.yearOf("year"), records);
    const rows = (year?.commodityCrops ?? [])
      .filter(({ commodity }) => !commodities || commodities.includes(commodity))
      .flatMap(({ fieldCrops, name, others }) =>
        [...fieldCrops, ...others].map((crop) => ({ crop, name })),
      )
      .flatMap(({ crop, name }) => {
        const field = records.get<FieldRecord>("Field", crop.field);
        if (fields && !fields.includes(field?.id ?? 0)) return [];
        if (groups && !groups.includes(field?.group ?? 0)) return [];
        return {
          field: field?.name ?? "Without a field",
          group: records.get<{ name: string }>("FieldGroup", field?.group)?.name,
          crop: name,
          acres: crop.acreage,
          yield: crop.yieldPerAcre,
          cost_per_acre: crop.costPerAcre,
          cost: crop.costTotal,
          revenue: crop.revenueTotal,
          profit: crop.profitTotal,
        };
      });
    const sum = (pick: (row: (typeof rows)[number]) => number) =>
      rows.reduce((total, row) => total + pick(row), 0);
    return {
      rows,
      total: {
        field: "Total",
        acres: sum(({ acres }) => acres),
        cost: sum(({ cost }) => cost),
        revenue: sum(({ revenue }) => revenue),
        profit: sum(({ profit }) => profit),
      },
    };
  },
};
