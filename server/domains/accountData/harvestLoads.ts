/*
 * Builds a table of the loads that came straight from a crop. Each load's source is resolved
 * first, which drops loads from elsewhere and adds the field; the columns then turn the remaining
 * ids into names.
 */
import type { FieldValues } from "../fields/fieldRules.ts";
import { findByNode } from "../inventoryNode.ts";
import type { Load } from "../reports/loadsReport.ts";
import { toTable } from "../reports/toTable.ts";
import type { DataTable } from "./DataTable.ts";

/** What came from the fields. */
export const harvestLoads: DataTable = {
  name: "harvest loads",
  areas: ["scale_tickets"],
  write: (visit) => {
    const { records } = visit;
    return toTable(
      visit,
      [
        { id: "date", title: "Date", kind: "day", read: ({ date }) => date },
        {
          id: "field",
          title: "Field",
          // This field id is not the load's own: it is added below from the source crop.
          read: ({ field }) => records.get<FieldValues>("Field", field)?.name,
        },
        {
          id: "crop",
          title: "Crop",
          read: ({ commodityId }) => records.get<{ name: string }>("Commodity", commodityId)?.name,
        },
        {
          id: "destination",
          title: "To",
          // Where no place is found, the empty text keeps String from writing "undefined" into the
          // cell.
          read: ({ destinationId }) => String(findByNode(destinationId ?? 0, records)?.name ?? ""),
        },
        { id: "amount", title: "Amount", kind: "number", read: ({ amount }) => amount },
        { id: "unit", title: "Unit", read: ({ amountUnit }) => amountUnit },
        { id: "moisture", title: "Moisture %", kind: "number", read: ({ moisture }) => moisture },
        { id: "ticket", title: "Ticket", read: ({ ticketNumber }) => ticketNumber },
        { id: "notes", title: "Notes", read: ({ notes }) => notes },
      ],
      records.list<Load & { notes: string | null }>("Load").flatMap((load) => {
        const source = findByNode(load.sourceId ?? 0, records);
        // An empty array removes the load from the flatMap, while an object becomes one row.
        return source?.__typename === "Crop" ? { ...load, field: source.field } : [];
      }),
    );
  },
};
