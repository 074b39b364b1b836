/*
 * Shows cost, revenue and profit per crop and field for one crop year. The figures come ready from
 * getProfitAndLoss; this report flattens its commodities into rows, joins the field record to
 * each, and filters by crop before and by field and group after that join.
 */
import type { FieldRecord } from "../fields/fieldRules.ts";
import { getProfitAndLoss } from "../profitAndLoss/profitAndLoss.ts";
import { createTabularReport } from "./toTable.ts";

/** What every field has cost and earned. */
export const costsReport = createTabularReport({
  id: "costs-by-field",
  title: "Costs by field",
  description: "What each field has cost, earned and left in a crop year.",
  areas: ["profit_and_loss"],
  parameters: () => [
    { id: "year", type: "year", title: "Crop year", default: new Date().getFullYear() },
    { id: "commodities", type: "commodities", title: "Crops" },
    { id: "fields", type: "fields", title: "Fields" },
    { id: "field_groups", type: "field_groups", title: "Field groups" },
  ],
  list: (given, { records }) => {
    // The names on the left must keep the order of the ids on the right. idsOf is passed on bare,
    // so it must work without "this" and with the index that map adds.
    const [commodities, fields, groups] = ["commodities", "fields", "field_groups"].map(
      given.idsOf,
    );
    const year = getProfitAndLoss(given.yearOf("year"), records);
    // A year without figures gives an empty table. Rows without a field count as field 0 and group
    // 0, so they drop out as soon as particular fields or groups are chosen.
    return (year?.commodityCrops ?? [])
      .filter(({ commodity }) => !commodities || commodities.includes(commodity))
      .flatMap(({ fieldCrops, name, others }) =>
        [...fieldCrops, ...others].map((crop) => ({
          crop,
          field: records.get<FieldRecord>("Field", crop.field),
          name,
        })),
      )
      .filter(
        ({ field }) =>
          (!fields || fields.includes(field?.id ?? 0)) &&
          (!groups || groups.includes(field?.group ?? 0)),
      );
  },
  columns: ({ records }) => [
    {
      id: "field",
      title: "Field",
      isRequired: true,
      // A crop whose field record is not found still gets a row, so that its cost counts in the
      // totals.
      read: ({ field }) => field?.name ?? "Without a field",
    },
    {
      id: "group",
      title: "Field group",
      read: ({ field }) => records.get<{ name: string }>("FieldGroup", field?.group)?.name,
    },
    { id: "crop", title: "Crop", isRequired: true, read: ({ name }) => name },
    { id: "acres", title: "Acres", kind: "number", total: "sum", read: ({ crop }) => crop.acreage },
    { id: "yield", title: "Yield per acre", kind: "number", read: ({ crop }) => crop.yieldPerAcre },
    {
      id: "cost_per_acre",
      title: "Cost per acre",
      kind: "money",
      // Rates have no total, because they do not add up: 100 acres at 300 and 50 acres at 600 cost
      // 60,000, which is 400 per acre and not 900.
      read: ({ crop }) => crop.costPerAcre,
    },
    {
      id: "cost",
      title: "Cost",
      kind: "money",
      isRequired: true,
      total: "sum",
      read: ({ crop }) => crop.costTotal,
    },
    {
      id: "revenue",
      title: "Revenue",
      kind: "money",
      total: "sum",
      read: ({ crop }) => crop.revenueTotal,
    },
    {
      id: "profit",
      title: "Profit",
      kind: "money",
      total: "sum",
      read: ({ crop }) => crop.profitTotal,
    },
  ],
});
