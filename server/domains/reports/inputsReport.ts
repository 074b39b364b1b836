/*
 * Lists one row for each product applied in a piece of work. The work comes from listWork,
 * narrowed by the period and the shared work parameters. Each of its inputs is then joined with
 * its product and with what describeInput tells of it. The columns read from these joined rows,
 * and those that tell amounts are shared through amountColumns.
 */
import { findProduct } from "../products/productRecords.ts";
import { amountColumns, describeInput } from "./appliedInputs.ts";
import { tell } from "./tell.ts";
import { createTabularReport } from "./toTable.ts";
import { listWork, workParameters } from "./work.ts";

/**
 * They are both the choices of the dropdown and the values compared with a product's type.
 */
const kinds = ["CHEMICAL", "FERTILIZER", "SEED", "WATER"];

/** What was brought out where, as an inspector asks for it. */
export const inputsReport = createTabularReport({
  id: "inputs-applied",
  title: "Inputs applied",
  description:
    "Every product that was applied, with its rate, its area and who applied it. Restricted use products are marked.",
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
  list: (given, { records }) => {
    const kind = given.textOf("kind");
    const isRestrictedOnly = given.isSet("restricted");
    return listWork(given, given.periodOf("dates"), records).flatMap((work) =>
      work.activity.inputs.flatMap((input) => {
        const product = findProduct(records, input.product);
        // An input whose product isn't found is left out, even when nothing is narrowed.
        if (!product || (isRestrictedOnly && !product.restrictedUse)) return [];
        // "ALL" is what the page sends at first, and a query without a kind means the same.
        if (kind && kind !== "ALL" && kind !== product.type) return [];
        // The product comes last, so that the record found here wins over an earlier key of that
        // name.
        return { ...work, ...describeInput(input, work.activity), product };
      }),
    );
  },
  columns: () => [
    {
      id: "date",
      title: "Date",
      kind: "day",
      isRequired: true,
      read: ({ activity }) => activity.date,
    },
    { id: "field", title: "Field", isRequired: true, read: ({ field }) => field.name },
    { id: "crop", title: "Crop", read: ({ commodity }) => commodity.name },
    { id: "product", title: "Product", isRequired: true, read: ({ product }) => product.name },
    { id: "manufacturer", title: "Manufacturer", read: ({ product }) => product.manufacturer },
    {
      id: "restricted",
      title: "Restricted use",
      isRequired: true,
      read: ({ product }) => (product.restrictedUse ? "Yes" : "No"),
    },
    ...amountColumns,
    { id: "acres", title: "Acres", kind: "number", read: ({ acres }) => acres },
    { id: "people", title: "Applied by", read: ({ people }) => people.join(", ") },
  ],
});
