/*
 * Reads the transactions of one account type and crop year and shows them with filters, figures,
 * bulk actions and a table. The entries pass through the filters, then the search, then the
 * sorting, and the result feeds the figures and the table. The bulk actions get both the full and
 * the narrowed list. They share one set of selected ids with the table, which is held here.
 */
import { sumBy } from "lodash-es";
import { useMemo } from "react";
import type { FinancialAccountType, TransactionFragment } from "@/collection/graphql/generated";
import { GET_FINANCIAL_TRANSACTIONS } from "@/collection/graphql/profit_and_loss";
import { useReading } from "@/collection/graphql/useReading";
import { PrintedSummary, ResponsiveBlankSlate } from "@/components/finance";
import { LedgerCopy } from "@/components/finance/LedgerCopy";
import { Button } from "@/components/ro-ru/button";
import { ResponsiveFigure } from "@/components/ro-ru/display";
import { ReadingView } from "@/components/ro-ru/feedback";
import { FilterBar, RefineFilters } from "@/components/ro-ru/filter-bar";
import { loadModal } from "@/components/ro-ru/modal";
import { useImmutableSet, useListFilters, usePermissions } from "@/hooks";
import { dollarFormat } from "@/lib/marketing-format";
import { LedgerBulkActions } from "./LedgerBulkActions";
import { LedgerTable } from "./LedgerTable";
import {
  type Entries,
  getDefaultFilters,
  getFilteredTransactions,
  getSortedTransactions,
  getTransactionsSearchResults,
  type LedgerFilters,
  sortOptions,
} from "./ledgerFilters";
import { ledgerWords } from "./ledgerWords";

/**
 * The dynamic import lets a bundler keep the filter form apart from the ledger's own code.
 */
const LedgerFilterModal = loadModal(
  async () => (await import("./LedgerFilterModal")).LedgerFilterModal,
);

interface LedgerProps {
  accountType: FinancialAccountType;
  cropYear: number;
  logNew: { action: () => void; buttonText: string };
  onOpen: (entry: TransactionFragment) => void;
}

/**
 * One constant array stands in while there is no data. A new [] in each render would count as a
 * changed dependency and make useShownEntries compute again every time.
 */
const noEntries: Entries = [];

/**
 * Sorting comes last, so it handles just the entries that are left. The search and the sort order
 * live in the same filters object, but getFilteredTransactions ignores both.
 */
const useShownEntries = (entries: Entries, filters: LedgerFilters) => {
  const { search, sortCriteria } = filters;
  return useMemo(() => {
    const filtered = getFilteredTransactions(entries, filters);
    return getSortedTransactions(getTransactionsSearchResults(filtered, search), sortCriteria);
  }, [entries, filters, search, sortCriteria]);
};

/** The entries of a crop year. What they are narrowed to stays when another year is chosen. */
export const Ledger = ({ accountType, cropYear, logNew, onOpen }: LedgerProps) => {
  const reading = useReading(GET_FINANCIAL_TRANSACTIONS, {
    keepsFormer: false,
    variables: { accountType, cropYear },
  });
  const entries = reading.data?.transactions ?? noEntries;
  const list = useListFilters(getDefaultFilters);
  // The count and the total follow this list, not the whole year. With amounts of 1000, 500 and
  // 20, where a search leaves the first two, the figures are 2 of 3 and $1,500.
  const shown = useShownEntries(entries, list.filters);
  // Holds ids, not entries, and no filter change here touches it. An entry that a search hides
  // therefore stays selected.
  const selection = useImmutableSet<number>();
  const { canWrite } = usePermissions();
  const { icon, kind, many, title } = ledgerWords[accountType];

  const drawList = () => {
    // An empty year must be told from an empty result first. Without entries the shown list is
    // empty too, so the reverse order would ask the user to refine filters in a year that has
    // nothing to find.
    if (!entries.length) {
      return (
        <ResponsiveBlankSlate
          copy={<LedgerCopy accountType={accountType} start="Use expenses" />}
          header={`You haven’t logged any ${title} yet`}
        >
          {canWrite("profit_and_loss") && (
            <Button color="primary" onClick={logNew.action}>
              {logNew.buttonText}
            </Button>
          )}
        </ResponsiveBlankSlate>
      );
    }
    if (!shown.length) return <RefineFilters filterType={many} icon={icon} />;
    return <LedgerTable entries={shown} onOpen={onOpen} selection={selection} />;
  };

  return (
    <ReadingView of={reading} subject={`Your ${many}`}>
      {() => (
        <>
          <FilterBar
            drawWindow={(window) => (
              <LedgerFilterModal
                {...window}
                accountType={accountType}
                cropYear={cropYear}
                entries={entries}
              />
            )}
            list={list}
            sortOptions={sortOptions}
          />
          <PrintedSummary>
            <ResponsiveFigure isPrimary label="Records" of={entries.length} value={shown.length} />
            <ResponsiveFigure
              label={`Total ${kind}`}
              value={dollarFormat(sumBy(shown, ({ amount }) => Number(amount)))}
            />
          </PrintedSummary>
          <LedgerBulkActions entries={entries} kind={kind} selection={selection} shown={shown} />
          {drawList()}
        </>
      )}
    </ReadingView>
  );
};
