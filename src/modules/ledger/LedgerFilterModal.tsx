/*
 * Draws the filter form of the ledger: order, accounts, days, crops and the overhead switch. Each
 * control reads its value from the choices that ListFilterModal hands in and reports just the
 * changed fields through choose. The accounts on offer are fetched, whereas the crops are gathered
 * from the entries passed in.
 */
import { upperFirst } from "lodash-es";
import type { FinancialAccountType } from "@/collection/graphql/generated";
import { useFinancialAccounts } from "@/collection/graphql/profit_and_loss";
import { chooserStyles, getRetryProps } from "@/components/chooser";
import { Checkbox } from "@/components/ro-ru/choice";
import {
  FilterDates,
  FilterOrder,
  type FilterWindow,
  ListFilterModal,
} from "@/components/ro-ru/filter-bar";
import { ClearAllFormGroup } from "@/components/ro-ru/form";
import { Chooser } from "@/components/ro-ru/picker";
import { type Entries, getFilterCrops, type LedgerFilters, sortOptions } from "./ledgerFilters";
import { ledgerWords } from "./ledgerWords";

/**
 * The inherited props go to ListFilterModal untouched; the three below are taken out first, as
 * they serve this form alone.
 */
interface LedgerFilterModalProps extends FilterWindow<LedgerFilters> {
  accountType: FinancialAccountType;
  /**
   * Only completes the labels of field crops: a field "north" with Corn in 2024 reads "North ·
   * Corn 2024".
   */
  cropYear: number;
  /**
   * The year's entries before any filter. Passing the narrowed list would remove crops from the
   * choices as soon as another one was applied.
   */
  entries: Entries;
}

/**
 * Shared by the three choosers. It is spread first, so props written after it would win over
 * these.
 */
const chooser = {
  // Accounts, field crops and commodities all carry a numeric id, so one function can identify the
  // options of each chooser as text.
  getOptionValue: ({ id }: { id: number }) => String(id),
  isMulti: true,
  placeholder: "Type to search...",
  styles: chooserStyles,
} as const;

/** All filters of the ledger. It hears of them when they are applied. */
export const LedgerFilterModal = ({
  accountType,
  cropYear,
  entries,
  ...window
}: LedgerFilterModalProps) => {
  // The accounts come from their own query, so an account without entries this year can be chosen
  // too, and the ledger then shows nothing. Loading and failure concern this one chooser; the
  // other controls need no answer to work.
  const { data, hasFailed, isLoading, readAgain } = useFinancialAccounts();
  // A crop is offered once, however many entries it bears, and not at all if it bears none.
  const { commodities, fieldCrops } = getFilterCrops(entries);
  return (
    <ListFilterModal
      {...window}
      applyText="Apply"
      clearText="Clear filters"
      title={`Filter ${ledgerWords[accountType].title}`}
    >
      {(choices, choose) => (
        <>
          <FilterOrder
            onChange={(sortCriteria) => choose({ sortCriteria })}
            options={sortOptions}
            value={choices.sortCriteria}
          />
          <ClearAllFormGroup label="Account name" onClear={() => choose({ accounts: [] })}>
            <Chooser
              {...chooser}
              {...getRetryProps({ hasFailed, readAgain })}
              getOptionLabel={({ name }) => name}
              isLoading={isLoading}
              onChange={(accounts) => choose({ accounts })}
              options={data?.[accountType].active}
              value={choices.accounts}
            />
          </ClearAllFormGroup>
          <FilterDates dates={choices} onChange={choose} />
          <ClearAllFormGroup label="Field crops" onClear={() => choose({ fieldCrops: [] })}>
            <Chooser
              {...chooser}
              getOptionLabel={({ commodity, field }) =>
                `${upperFirst(field.name)} · ${commodity.name} ${cropYear}`
              }
              onChange={(chosen) => choose({ fieldCrops: chosen })}
              options={fieldCrops}
              value={choices.fieldCrops}
            />
          </ClearAllFormGroup>
          <ClearAllFormGroup label="Commodity crops" onClear={() => choose({ commodities: [] })}>
            <Chooser
              {...chooser}
              getOptionLabel={({ name }) => upperFirst(name)}
              onChange={(chosen) => choose({ commodities: chosen })}
              options={commodities}
              value={choices.commodities}
            />
          </ClearAllFormGroup>
          <Checkbox
            checked={choices.excludeOverhead}
            label="Exclude expenses allocated to overhead"
            onChange={({ target }) => choose({ excludeOverhead: target.checked })}
          />
        </>
      )}
    </ListFilterModal>
  );
};
