/*
 * Shows the controls above the contract list: search, filter, sort on phones, and a button that
 * clears everything. The state of the list lives in the page's context, which this bar reads and
 * changes; the bar itself only remembers which of its two windows is open.
 */
import { ClearAllButton, FilterButton, SortButton } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { loadModal } from "@/components/ro-ru/modal";
import { Search } from "@/components/ro-ru/picker";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useBoolean, useViewType } from "@/hooks";
import { useContractsIndexPage } from "../list-state/ContractsIndexContext";

/**
 * Imported on demand, so the window's code needn't load with the bar. The module is unwrapped to
 * its named export because the loader is given the component itself.
 */
const ContractFilterModal = loadModal(
  async () => (await import("./ContractFilterModal")).ContractFilterModal,
);
const ContractSortModal = loadModal(
  async () => (await import("./ContractSortModal")).ContractSortModal,
);

const styles = kitStyleSheet.create({
  bar: {
    display: "flex",
    flexWrap: "wrap",
    gap: Spacing.regular,
    justifyContent: "space-between",
    "@media print": { display: "none" },
  },
  buttons: {
    display: "flex",
    alignItems: "center",
    flexWrap: "wrap",
    gap: Spacing.xsmall,
    maxWidth: "100%",
    width: "24rem",
  },
});

/** Narrows and orders the list. */
export const ContractsFilterBar = () => {
  // Its searchKey serves as the key of Search: a new key makes React mount a fresh field, which
  // drops whatever text the old one held itself.
  const page = useContractsIndexPage();
  const { currentFilterCount, currentSearchString = "", sortIsActive } = page;
  const isPhone = useViewType() === "mobile";
  // A window is mounted only while its flag is on, so each opening starts with new component
  // state.
  const [isFiltering, filterWindow] = useBoolean();
  const [isSorting, sortWindow] = useBoolean();
  const { css } = kitStyleSheet;
  return (
    <div className={css(styles.bar)}>
      <div className={css(styles.buttons)}>
        {isPhone && <SortButton onClick={sortWindow.on} sortIsActive={sortIsActive} />}
        <FilterButton filterCount={currentFilterCount} onClick={filterWindow.on} />
        {(sortIsActive || currentFilterCount > 0 || currentSearchString) && (
          <ClearAllButton onClick={page.reloadAll} />
        )}
      </div>
      <Search
        key={page.searchKey}
        autofocus={!isPhone}
        onChange={page.setSearch}
        placeholder="Search by Contract #"
        tooltip="Please use search to find contracts and filter to refine the search results."
        value={currentSearchString}
      />
      {isFiltering && <ContractFilterModal onClose={filterWindow.off} />}
      {isSorting && <ContractSortModal onClose={sortWindow.off} />}
    </div>
  );
};
