import { useMemo, useState } from "react";
import type { ProfitAndLossYearFragment } from "@/collection/graphql/generated";
import { Spacing } from "@/components/ro-ru/constants";
import { Filters, RefineFilters } from "@/components/ro-ru/filter-bar";
import { SecondStep } from "@/components/ro-ru/loading";
import { loadModal } from "@/components/ro-ru/modal";
import { Stack } from "@/components/ro-ru/page";
import { CropSummary } from "./crops/CropSummary";
import { ExpenseRevenueSummary } from "./crops/ExpenseRevenueSummary";
import {
  getFilteredItems,
  getSearchResults,
  type Item,
  isCrop,
  noFilters,
  sortItems,
} from "./filters/filterItems";
import { ZuvuSummary } from "./ZuvuSummary";

const CropFilterModal = loadModal(
  async () => (await import("./filters/CropFilterModal")).CropFilterModal,
);

const getKey = (item: Item) =>
  isCrop(item) ? `${item.commodity.id} ${item.name} ${item.marketedCrop?.id}` : item.accountType;

/** The year's totals, and a card for each crop and for what belongs to none. */
export const ZuvuDashboard = ({ data }: { data: ProfitAndLossYearFragment }) => {
  const { commodityCrops, otherExpenses, otherRevenue } = data;
  const [filters, setFilters] = useState(noFilters);
  const [search, setSearch] = useState("");
  const [isFilterModalShown, setShowFilterModal] = useState(false);
  const items = useMemo(() => {
    const all = [...commodityCrops, otherExpenses, otherRevenue];
    return sortItems(getSearchResults(getFilteredItems(all, filters), search));
  }, [commodityCrops, otherExpenses, otherRevenue, filters, search]);

  return (
    <>
      <Filters
        filters={filters}
        search={search}
        setSearch={setSearch}
        setShowFilterModal={setShowFilterModal}
      />
      <ZuvuSummary {...data} />
      {!items.length && <RefineFilters icon="profitAndLoss" />}
      <SecondStep>
        <Stack space={Spacing.large}>
          {items.map((item) =>
            isCrop(item) ? (
              <CropSummary key={getKey(item)} data={item} />
            ) : (
              <ExpenseRevenueSummary key={getKey(item)} data={item} />
            ),
          )}
        </Stack>
      </SecondStep>
      {isFilterModalShown && (
        <CropFilterModal
          commodityCrops={commodityCrops}
          filters={filters}
          onApply={(changes) => setFilters({ ...filters, ...changes })}
          onClear={() => {
            setFilters(noFilters);
            setSearch("");
          }}
          onClose={() => setShowFilterModal(false)}
        />
      )}
    </>
  );
};
