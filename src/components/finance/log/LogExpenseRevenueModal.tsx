/*
 * Shows the form for one expense or revenue, either blank for a new transaction or filled from a
 * given entry. `useRecordForm` gets the entry together with the schema, the requests and the
 * mapping to form values, and closes the modal once saved. The accounts are read apart from the
 * form, which holds an account by its id. Permissions decide whether the form can be changed and
 * whether deleting is offered.
 */
import type {
  AccountFragment,
  FinancialAccountType,
  TransactionFragment,
} from "@/collection/graphql/generated";
import {
  deleteTransactions,
  GET_FINANCIAL_ACCOUNTS,
  transactionRequests,
  useFinancialAccounts,
} from "@/collection/graphql/profit_and_loss";
import { readOnReturn } from "@/collection/graphql/readOnReturn";
import { chooserStyles, getRetryProps } from "@/components/chooser";
import { ControlledFormGroup, LabelRow } from "@/components/ro-ru/form";
import { Link } from "@/components/ro-ru/link";
import { Chooser } from "@/components/ro-ru/picker";
import {
  DayRow,
  FormModal,
  NotesRow,
  NumberRow,
  useRecordForm,
} from "@/components/ro-ru/record-form";
import { usePermissions } from "@/hooks";
import { addressOf } from "@/lib/addressOf";
import { isNative } from "@/mobile";
import { confirm } from "@/ui/dialogs";
import { LedgerCopy } from "../LedgerCopy";
import { AllocationRow } from "./AllocationRow";
import { ledgerEntrySchema, toEntryValues } from "./ledgerEntrySchema";

interface LogExpenseRevenueModalProps {
  accountType: FinancialAccountType;
  /**
   * Stands in the title and becomes the year of a new entry. An existing entry brings its own year
   * into the form values.
   */
  cropYear: number;
  /** Without one the modal logs a new entry. */
  entry?: TransactionFragment;
  onClose: () => void;
}

/**
 * Built once for the module, as it depends on no prop. The link to the account settings runs it
 * when clicked.
 */
const readAccountsOnReturn = readOnReturn(GET_FINANCIAL_ACCOUNTS);
const kinds = { EXPENSE: "expense", REVENUE: "revenue" };

/** The accounts that take new entries, and the one that the entry stands on already. */
const useAccountOptions = (accountType: FinancialAccountType, current?: AccountFragment) => {
  const { data, hasFailed, isLoading, readAgain } = useFinancialAccounts();
  const active = data?.[accountType].active ?? [];
  // An entry may stand on an account that isn't among the active ones. Such an account joins
  // `all`, where the shown value is looked up, but not `accounts`, which are the options on offer.
  // With the active ids 1 and 2 and an entry on 5, the chooser shows 5 and offers 1 and 2. While
  // the accounts load the active list is empty, so the entry's account is shown even then.
  const isListed = active.some(({ id }) => id === current?.id);
  return {
    accounts: active,
    all: current && !isListed ? [...active, current] : active,
    isLoading,
    retryProps: getRetryProps({ hasFailed, readAgain }),
  };
};

/** Logs an expense or revenue in the farm's ledger, or changes or deletes an entry. */
export const LogExpenseRevenueModal = ({
  accountType,
  cropYear,
  entry,
  onClose,
}: LogExpenseRevenueModalProps) => {
  const kind = kinds[accountType];
  // Makes up the button and the title together with the kind: an expense entry opened for 2024
  // gives "Edit expense" and "Edit 2024 expense".
  const action = entry ? "Edit" : "Log";
  const form = useRecordForm({
    onSaved: onClose,
    record: entry,
    requests: transactionRequests,
    schema: ledgerEntrySchema,
    toValues: (stored?: TransactionFragment) => toEntryValues(cropYear, stored),
  });
  const { accounts, all, isLoading, retryProps } = useAccountOptions(accountType, entry?.account);
  const { canDelete, canWrite } = usePermissions();

  // When the dialog's promise is fulfilled the modal closes. A rejection is swallowed by the
  // second handler, so that the form stays open.
  const askToDelete = ({ id }: TransactionFragment) =>
    confirm({
      title: `Are you sure you want to delete this ${kind} item`,
      message:
        "This will delete this record and remove it from any accounts it was associated with. This action cannot be undone.",
      confirm: `Delete ${kind} item`,
      action: () => deleteTransactions([id]),
    }).then(onClose, () => {});

  // Deleting needs a stored entry besides the permission, so a new one has no such button.
  // Clearing the account writes `undefined` into the form, which the schema turns down as missing.
  // The hint about creating accounts depends on the active ones, not on the entry's own.
  return (
    <FormModal
      disabledUntilValid
      form={form}
      isReadOnly={!canWrite("profit_and_loss")}
      layout="flow-horizontal"
      onClose={onClose}
      onDelete={entry && canDelete("profit_and_loss") ? () => askToDelete(entry) : undefined}
      submitText={`${action} ${kind}`}
      title={`${action} ${cropYear} ${kind}`}
    >
      <p style={{ gridColumn: "1 / -1" }}>
        <LedgerCopy accountType={accountType} />
      </p>
      <ControlledFormGroup
        name="accountId"
        label={undefined}
        stretch
        render={({ field: { onChange, value, ...field } }) => (
          <>
            <LabelRow label="Account">
              <Link
                href={addressOf.settings("expense_and_revenue")}
                onClick={readAccountsOnReturn}
                target={isNative() ? undefined : "_blank"}
              >
                Manage accounts
              </Link>
            </LabelRow>
            <Chooser<AccountFragment>
              {...field}
              {...retryProps}
              getOptionLabel={({ name }) => name}
              getOptionValue={({ id }) => String(id)}
              isLoading={isLoading}
              noOptionsMessage={() =>
                accounts.length
                  ? "No options"
                  : `You haven’t created any ${kind} accounts yet. “Manage accounts” adds them.`
              }
              onChange={(account) => onChange(account?.id)}
              options={accounts}
              placeholder="Type to search..."
              styles={chooserStyles}
              value={all.find(({ id }) => id === value) ?? null}
            />
          </>
        )}
      />
      <DayRow name="date" optional={false} display="block" />
      <NumberRow name="amount" optional={false} display="block" type="currency" />
      <AllocationRow cropYear={cropYear} form={form} />
      <NotesRow label="Notes (optional)" name="notes" optional={false} stretch />
    </FormModal>
  );
};
