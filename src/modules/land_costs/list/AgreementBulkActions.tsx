/*
 * Offers to tick the listed agreements by kind and to delete the ticked ones. Ticking goes by what
 * is shown, whereas deleting goes by the whole farm: with five ticked and two of them shown, all
 * five are deleted.
 */
import { deleteAgreements } from "@/collection/graphql/agreements";
import type { AgreementType } from "@/collection/graphql/generated";
import { BulkActions } from "@/components/ro-ru/button";
import type { ImmutableSet } from "@/hooks";
import { formatCount } from "@/lib/format";
import { confirm } from "@/ui/dialogs";
import type { Agreements } from "../filters/agreementFilters";

interface AgreementBulkActionsProps {
  /** All of the farm's: what a filter hides stays selected. */
  agreements: Agreements;
  /**
   * What the list shows at present, which is all that the options can tick.
   */
  shown: Agreements;
  selection: ImmutableSet<number>;
}

const kinds: { label: string; type: AgreementType }[] = [
  { label: "Loans", type: "LOAN" },
  { label: "Leases", type: "LEASE" },
  { label: "Non-crop revenue", type: "REVENUE" },
];

/** What can be done with the ticked agreements at once. */
export const AgreementBulkActions = ({
  agreements,
  selection,
  shown,
}: AgreementBulkActionsProps) => {
  // Looked up anew on each drawing, so the id of an agreement that is gone no longer counts.
  const selected = agreements.filter(({ id }) => selection.has(id));
  const select = (chosen: Agreements) => selection.reconstitute(chosen.map(({ id }) => id));

  // The ticks are cleared only when the dialog's promise is fulfilled. If it is rejected, the
  // empty handler leaves them as they were.
  const ask = () =>
    confirm({
      title: `Are you sure you want to delete ${selected.length} agreements?`,
      message:
        "This will delete all selected agreements and all their associated data. This action cannot be undone.",
      confirm: "Delete agreements",
      action: () => deleteAgreements(selected),
    }).then(selection.clear, () => {});

  return (
    <BulkActions
      danger={{ action: ask }}
      options={[
        { label: "All", onClick: () => select(shown) },
        { label: "None", onClick: selection.clear },
        ...kinds.flatMap(({ label, type }) => {
          // A kind that is not shown yields an empty array, which flatMap drops, so it gets no
          // option.
          const ofKind = shown.filter(({ agreementType }) => agreementType === type);
          return ofKind.length ? { label, onClick: () => select(ofKind) } : [];
        }),
      ]}
      selection={selected}
      selectionStatus={formatCount(selected.length, "agreement")}
    />
  );
};
