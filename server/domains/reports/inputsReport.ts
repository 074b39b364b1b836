import { acresOfInput, amountOfInput } from "../activities/inputAmounts.ts";
import { findProduct } from "../products/productRecords.ts";
import type { TabularReport } from "./report.ts";
import { tell } from "./tell.ts";
import { listWork, workParameters } from "./work.ts";

const kinds = ["CHEMICAL", "FERTILIZER", "SEED", "WATER"];

/** What was brought out where, as an inspector asks for it. */
export const inputsReport: TabularReport = {
  id: "inputs-applied",
  title: "Inputs applied",
  description:
    "Every product that was applied, with its rate, its area and who applied it. Restricted use products are marked.",
  type: "tabular",
  areas: ["activities", "inputs"],
  parameters: () => [
    { id: "dates", type: "date_range", title: "Dates", required: true },
    {
      id: "kind",
      type: "dropdown",
      title: "Kind of product",
      default: "ALL",
      choices: [
        { label: "All products", value: "ALL" },
        ...kinds.map((value) => ({ label: tell("ProductType", value), value })),
      ],
    },
    { id: "restricted", type: "boolean", title: "Restricted use products only" },
    ...workParameters,
  ],
  columns: () => [
    { id: "date", title: "Date", kind: "day", isRequired: true },
    { id: "field", title: "Field", isRequired: true },
    { id: "crop", title: "Crop" },
    { id: "product", title: "Product", isRequired: true },
    { id: "manufacturer", title: "Manufacturer" },
    { id: "restricted", title: "Restricted use", isRequired: true },
    { id: "rate", title: "Rate per acre", kind: "number", places: 4 },
    { id: "amount", title: "Total amount", kind: "number" },
    { id: "unit", title: "Unit" },
    { id: "acres", title: "Acres", kind: "number" },
    { id: "people", title: "Applied by" },
  ],
  run: (given, { records }) => {
    const kind = given.textOf("kind");
    const isRestrictedOnly = given.isSet("restricted");
    const rows = listWork(given, given.periodOf("dates"), records).flatMap(
      ({ activity, commodity, field, people }) =>
        activity.inputs.flatMap((input) => {
          const product = findProduct(records, input.product);
          if (!product || (isRestrictedOnly && !product.restrictedUse)) return [];
          if (kind && kind !== "ALL" && kind !== product.type) return [];
          const acres = acresOfInput(input, activity);
          const amount = amountOfInput(input, activity);
          return {
            date: activity.date,
            field: field.name,
            crop: commodity.name,
            product: product.name,
            manufacturer: product.manufacturer,
            restricted: product.restrictedUse ? "Yes" : "No",
            rate: acres ? amount / acres : null,
            amount,
            unit: tell("ActivityInputAmountUnit", input.amountUnit),
            acres,
            people: people.join(", "),
          };
        }),
    );
    return { rows };
  },
};
