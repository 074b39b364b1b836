import sumBy from "lodash-es/sumBy.js";
import { roundDecimal } from "@/lib/decimal";
import { naturalSort } from "@/lib/format/naturalSort";
import { between } from "../../records.ts";
import { may } from "../../session/rights.ts";
import type { Visit } from "../../visit.ts";
import type { CropValues } from "../fields/cropRules.ts";
import type { FieldValues } from "../fields/fieldRules.ts";
import { inventoryNodeOf } from "../inventoryNode.ts";
import type { TabularReport } from "./report.ts";

interface Named {
  name: string;
}

export type Load = {
  amount: number;
  amountUnit: string;
  commodityId: number;
  date: string;
  destinationId: number | null;
  moisture: number | null;
  price: number | null;
  sourceId: number | null;
  ticketNumber: string | null;
};

const listBuyers = ({ records }: Visit) =>
  records.list<Named>("GrainBuyer").sort((a, b) => naturalSort(a.name, b.name));

/** The names of all bins and crops from which grain may come. */
const nameSources = ({ records }: Visit) => {
  const named = ({ id }: { id: number }, name: string): [number, string] => [
    inventoryNodeOf(id),
    name,
  ];
  return new Map([
    ...records.list<Named>("Bin").map((bin) => named(bin, bin.name)),
    ...records
      .list<CropValues>("Crop")
      .map((crop) =>
        named(crop, String(records.get<FieldValues>("Field", crop.field)?.name ?? "")),
      ),
  ]);
};

/** What each buyer has got, to be compared with the buyer's own sheet. */
export const loadsReport: TabularReport = {
  id: "loads-by-buyer",
  title: "Loads by buyer",
  description: "Every load that was sold, to compare with the buyer's own sheet.",
  type: "tabular",
  areas: ["scale_tickets"],
  parameters: (visit) => [
    { id: "dates", type: "date_range", title: "Dates", required: true },
    {
      id: "buyer",
      type: "dropdown",
      title: "Buyer",
      default: "ALL",
      choices: [
        { label: "All buyers", value: "ALL" },
        ...listBuyers(visit).map(({ id, name }) => ({ label: name, value: id })),
      ],
    },
    { id: "commodities", type: "commodities", title: "Crops" },
  ],
  columns: ({ person }) => [
    { id: "buyer", title: "Buyer", isRequired: true },
    { id: "date", title: "Date", kind: "day", isRequired: true },
    { id: "ticket", title: "Ticket" },
    { id: "crop", title: "Crop", isRequired: true },
    { id: "source", title: "From" },
    { id: "amount", title: "Amount", kind: "number", isRequired: true },
    { id: "unit", title: "Unit" },
    { id: "moisture", title: "Moisture %", kind: "number" },
    ...(may(person, "contracts", "read")
      ? ([
          { id: "price", title: "Price", kind: "money" },
          { id: "value", title: "Value", kind: "money" },
        ] as const)
      : []),
  ],
  run: (given, visit) => {
    const { records } = visit;
    const { first, last } = given.periodOf("dates");
    const buyer = given.textOf("buyer");
    const sources = nameSources(visit);
    const rows = listBuyers(visit)
      .filter(({ id }) => !buyer || buyer === "ALL" || buyer === String(id))
      .flatMap(({ id, name }) =>
        records
          .list<Load>("Load", {
            commodityId: given.idsOf("commodities"),
            date: between(first, last),
            destinationId: inventoryNodeOf(id),
          })
          .sort((a, b) => a.date.localeCompare(b.date))
          .map(({ amount, date, moisture, price, ...load }) => ({
            buyer: name,
            date,
            ticket: load.ticketNumber,
            crop: records.get<Named>("Commodity", load.commodityId)?.name,
            source: sources.get(load.sourceId ?? 0),
            amount,
            unit: load.amountUnit,
            moisture,
            price,
            // Whole cents, so that the total agrees with the rows.
            value: price === null ? null : roundDecimal(price * amount, 2),
          })),
      );
    return { rows, total: { buyer: "Total", value: sumBy(rows, ({ value }) => value ?? 0) } };
  },
};
