/*
 * Offers to select entries in groups and to delete the selected ones after a confirmation.
 * Selecting draws on the shown entries, while deleting covers selected entries of the whole year,
 * hidden or not.
 */
import type { FinancialAccountAllocateType } from "@/collection/graphql/generated";
import { deleteTransactions } from "@/collection/graphql/profit_and_loss";
import { BulkActions } from "@/components/ro-ru/button";
import type { ImmutableSet } from "@/hooks";
import { formatCount } from "@/lib/format";
import { confirm } from "@/ui/dialogs";
import type { Entries } from "./ledgerFilters";

interface LedgerBulkActionsProps {
  /** All of the year: what a filter hides stays selected. */
  entries: Entries;
  /** What the entries are, as "expense". */
  kind: string;
  selection: ImmutableSet<number>;
  shown: Entries;
}

const allocations: { label: string; allocateType: FinancialAccountAllocateType }[] = [
  { label: "Allocated to Overhead", allocateType: "UNALLOCATED" },
  { label: "Allocated to Marketing Crops", allocateType: "COMMODITY_CROP" },
  { label: "Allocated to Field Crops", allocateType: "FIELD_CROP" },
];

/** What can be done with the ticked entries at once. */
export const LedgerBulkActions = ({ entries, kind, selection, shown }: LedgerBulkActionsProps) => {
  // Going through the year's entries drops ids that are not among them, so the count and the
  // deletion never include an id left from another list.
  const selected = entries.filter(({ id }) => selection.has(id)).map(({ id }) => id);
  const status = formatCount(selected.length, `${kind} item`);
  // Replaces the selection instead of adding to it: with two entries ticked, choosing a group of
  // one leaves one.
  const select = (chosen: Entries) => selection.reconstitute(chosen.map(({ id }) => id));

  const askToDelete = () =>
    confirm({
      title: `Are you sure you want to delete ${status}`,
      message:
        "This will delete the records and remove them from any accounts they were associated with. This action cannot be undone.",
      confirm: `Delete ${status}`,
      // The selection is cleared once the confirmation succeeds. If it is rejected, the empty
      // handler swallows that and the ticks stay.
      action: () => deleteTransactions(selected),
    }).then(selection.clear, () => {});

  return (
    <BulkActions
      danger={{ action: askToDelete }}
      options={[
        { label: "All", onClick: () => select(shown) },
        { label: "None", onClick: selection.clear },
        ...allocations.flatMap(({ allocateType, label }) => {
          // A group without shown entries returns an empty array, which flatMap leaves out of the
          // menu.
          const allocated = shown.filter((entry) => entry.allocateType === allocateType);
          return allocated.length ? { label, onClick: () => select(allocated) } : [];
        }),
      ]}
      selection={selected}
      selectionStatus={status}
    />
  );
};
