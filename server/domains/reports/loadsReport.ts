/*
 * Lists the loads that went to grain buyers, buyer by buyer in the order of their names and by day
 * within each. Buyers, bins and crops are matched to loads through inventoryNodeOf, since a load
 * names its source and its destination as inventory nodes and not as records. The names of the
 * sources are gathered once, when the columns are made, and then looked up for each row.
 */
import { roundDecimal } from "@/lib/decimal";
import { naturalSort } from "@/lib/format/naturalSort";
import { between } from "../../records.ts";
import type { Visit } from "../../visit.ts";
import type { CropValues } from "../fields/cropRules.ts";
import type { FieldValues } from "../fields/fieldRules.ts";
import { inventoryNodeOf } from "../inventoryNode.ts";
import { createTabularReport } from "./toTable.ts";

interface Named {
  name: string;
}

export type Load = {
  amount: number;
  amountUnit: string;
  commodityId: number;
  date: string;
  /**
   * A node such as inventoryNodeOf gives, not the id of a buyer. The same holds for sourceId.
   */
  destinationId: number | null;
  moisture: number | null;
  /**
   * Without a price the value of the load stays empty, whereas a price of 0 gives a value of 0.
   */
  price: number | null;
  sourceId: number | null;
  ticketNumber: string | null;
};

/**
 * Serves both the choices of the dropdown and the order of the rows, so the two agree.
 */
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
export const loadsReport = createTabularReport({
  id: "loads-by-buyer",
  title: "Loads by buyer",
  description: "Every load that was sold, to compare with the buyer's own sheet.",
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
  list: (given, visit) => {
    const { records } = visit;
    const { first, last } = given.periodOf("dates");
    // It comes as text even though the choices hold numbers, hence the String(id) in the filter
    // below.
    const buyer = given.textOf("buyer");
    return listBuyers(visit)
      .filter(({ id }) => !buyer || buyer === "ALL" || buyer === String(id))
      .flatMap(({ id, name }) =>
        records
          .list<Load>("Load", {
            commodityId: given.idsOf("commodities"),
            date: between(first, last),
            destinationId: inventoryNodeOf(id),
          })
          .sort((a, b) => a.date.localeCompare(b.date))
          .map((load) => ({ ...load, buyer: name })),
      );
  },
  columns: (visit) => {
    // Outside the read functions, so that the bins and crops are listed once and not again for
    // each row.
    const sources = nameSources(visit);
    return [
      { id: "buyer", title: "Buyer", isRequired: true, read: ({ buyer }) => buyer },
      { id: "date", title: "Date", kind: "day", isRequired: true, read: ({ date }) => date },
      { id: "ticket", title: "Ticket", read: ({ ticketNumber }) => ticketNumber },
      {
        id: "crop",
        title: "Crop",
        isRequired: true,
        // A load whose commodity isn't found keeps its row, with an empty cell.
        read: ({ commodityId }) => visit.records.get<Named>("Commodity", commodityId)?.name,
      },
      { id: "source", title: "From", read: ({ sourceId }) => sources.get(sourceId ?? 0) },
      {
        id: "amount",
        title: "Amount",
        kind: "number",
        isRequired: true,
        read: ({ amount }) => amount,
      },
      { id: "unit", title: "Unit", read: ({ amountUnit }) => amountUnit },
      { id: "moisture", title: "Moisture %", kind: "number", read: ({ moisture }) => moisture },
      { id: "price", title: "Price", kind: "money", area: "contracts", read: ({ price }) => price },
      {
        id: "value",
        title: "Value",
        kind: "money",
        area: "contracts",
        total: "sum",
        // Whole cents, so that the total agrees with the rows.
        read: ({ amount, price }) => (price === null ? null : roundDecimal(price * amount, 2)),
      },
    ];
  },
});
