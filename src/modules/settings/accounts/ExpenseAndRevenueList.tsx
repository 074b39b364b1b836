/*
 * Draws the active accounts of one type with a button to add more, and below them the archived
 * ones behind a button that folds them out. It changes no account itself: adding and editing are
 * passed to the parent. Only the folding is kept here, so the expense and the revenue list open
 * independently.
 */
import type { AccountFragment, FinancialAccountType } from "@/collection/graphql/generated";
import { LedgerCopy } from "@/components/finance/LedgerCopy";
import { Button } from "@/components/ro-ru/button";
import { SectionContainer, SelectionList } from "@/components/settings";
import { useBoolean } from "@/hooks";
import { useViewType } from "@/hooks/useViewType";

interface ExpenseAndRevenueListProps {
  accountType: FinancialAccountType;
  active: readonly AccountFragment[];
  /**
   * Also decides how an empty active list is explained. With two archived expense accounts it says
   * "No active expense accounts", with none that none have been created yet. The button for the
   * archive is drawn only when this list has entries.
   */
  archived: readonly AccountFragment[];
  onCreate: () => void;
  /**
   * Called for active and archived accounts alike, so an archived one can be opened and brought
   * back.
   */
  onEdit: (account: AccountFragment) => void;
}

/** The accounts of one kind; those that take no new entries on demand. */
export const ExpenseAndRevenueList = ({
  accountType,
  active,
  archived,
  onCreate,
  onEdit,
}: ExpenseAndRevenueListProps) => {
  // Kept even while there are no archived accounts: if the last one is brought back with the list
  // open, the next one archived shows at once.
  const [isArchiveOpen, { toggle }] = useBoolean();
  // "EXPENSE" becomes "expense" for the texts, as in "Add expense account". The callbacks and
  // `LedgerCopy` don't depend on this form.
  const kind = accountType.toLowerCase();
  return (
    <SectionContainer>
      <SelectionList
        buttonText={useViewType() === "mobile" ? "Add account" : `Add ${kind} account`}
        copy={
          <LedgerCopy accountType={accountType} conjunction="and" start="Use expense accounts" />
        }
        handleCreateData={onCreate}
        handleEditData={onEdit}
        header={`${kind} accounts`}
        list={active}
        placeholder={
          archived.length
            ? `No active ${kind} accounts`
            : `You haven’t created any ${kind} accounts yet`
        }
      />
      {archived.length > 0 && (
        <>
          <Button
            aria-expanded={isArchiveOpen}
            color="primary"
            icon={isArchiveOpen ? "chevronDown" : "chevronRight"}
            iconRight
            link
            onClick={toggle}
          >
            {isArchiveOpen ? "Hide" : "Show"} archived {kind} accounts
          </Button>
          {isArchiveOpen && (
            <SelectionList
              copy={`Archived ${kind} accounts`}
              handleEditData={onEdit}
              list={archived}
              secondary
            />
          )}
        </>
      )}
    </SectionContainer>
  );
};
