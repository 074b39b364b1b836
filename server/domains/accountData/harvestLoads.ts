import type { FieldValues } from "../fields/fieldRules.ts";
import { findByNode } from "../inventoryNode.ts";
import type { Load } from "../reports/loadsReport.ts";
import type { DataTable } from "./DataTable.ts";

/** What came from the fields. */
export const harvestLoads: DataTable = {
  name: "harvest loads",
  areas: ["scale_tickets"],
  write: ({ records }) => ({
    columns: [
      { id: "date", title: "Date", kind: "day" },
      { id: "field", title: "Field" },
      { id: "crop", title: "Crop" },
      { id: "destination", title: "To" },
      { id: "amount", title: "Amount", kind: "number" },
      { id: "unit", title: "Unit" },
      { id: "moisture", title: "Moisture %", kind: "number" },
      { id: "ticket", title: "Ticket" },
      { id: "notes", title: "Notes" },
    ],
    rows: records.list<Load & { notes: string | null }>("Load").flatMap((load) => {
      const source = findByNode(load.sourceId ?? 0, records);
      if (source?.__typename !== "Crop") return [];
      return {
        date: load.date,
        field: records.get<FieldValues>("Field", source.field)?.name,
        crop: records.get<{ name: string }>("Commodity", load.commodityId)?.name,
        destination: String(findByNode(load.destinationId ?? 0, records)?.name ?? ""),
        amount: load.amount,
        unit: load.amountUnit,
        moisture: load.moisture,
        ticket: load.ticketNumber,
        notes: load.notes,
      };
    }),
  }),
};
