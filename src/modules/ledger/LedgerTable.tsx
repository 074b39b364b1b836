/*
 * Lays out the entries it is given, already filtered and sorted, as table columns or as cards. The
 * checkboxes and the row highlighting read the same selection, and a row click and a card both
 * lead to onOpen.
 */
import type { TransactionFragment } from "@/collection/graphql/generated";
import { DataTable, getSelectionColumn, markSelected } from "@/components/ro-ru/table";
import { type ImmutableSet, usePermissions } from "@/hooks";
import { formatDate } from "@/lib/format";
import { dollarFormat } from "@/lib/marketing-format";
import { EntryCard } from "./EntryCard";
import type { Entries } from "./ledgerFilters";
import { allocationNames } from "./ledgerWords";

interface LedgerTableProps {
  /**
   * "Select all" works on these rows, so it leaves out what the filters hide.
   */
  entries: Entries;
  onOpen: (entry: TransactionFragment) => void;
  /** The ids of the ticked ones. */
  selection: ImmutableSet<number>;
}

/**
 * Tells the checkboxes of the rows apart by name, as in "Select Fences, $1,000 on 03/01/2015".
 * Users without the right to delete get no such column, since the condition then puts false in its
 * place.
 */
const nameEntry = ({ account, amount, date }: TransactionFragment) =>
  `${account.name}, ${dollarFormat(amount)} on ${formatDate(date)}`;

/** The ledger's entries in rows, and on a phone as cards. A click opens one. */
export const LedgerTable = ({ entries, onOpen, selection }: LedgerTableProps) => (
  <DataTable
    columns={[
      usePermissions().canDelete("profit_and_loss") &&
        getSelectionColumn({ nameRecord: nameEntry, rows: entries, selection }),
      { heading: "Date", draw: ({ date }) => formatDate(date), isMain: true },
      { heading: "Account name", draw: ({ account }) => account.name, isText: true },
      { heading: "Allocated to", draw: ({ allocateType }) => allocationNames[allocateType] },
      { heading: "Notes", draw: ({ notes }) => notes || "--", isText: true },
      { heading: "Amount", draw: ({ amount }) => dollarFormat(amount) },
    ]}
    drawCard={(entry) => <EntryCard entry={entry} onOpen={() => onOpen(entry)} />}
    getKey={({ id }) => id}
    getRowStyle={markSelected(selection)}
    isCompact
    onRowClick={onOpen}
    values={entries}
  />
);
