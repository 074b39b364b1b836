/*
 * Lays out a year's profit and loss: a filter bar, the totals, and one card per item. Crops, other
 * expenses and other revenue are joined into one list, which is filtered, searched and sorted
 * before each item goes to the card for its kind. The totals and the filter window take the
 * unfiltered data, so they stay the same while the cards change.
 */
import { omit } from "lodash-es";
import { useMemo } from "react";
import type { ProfitAndLossYearFragment } from "@/collection/graphql/generated";
import { Spacing } from "@/components/ro-ru/constants";
import { FilterBar, RefineFilters } from "@/components/ro-ru/filter-bar";
import { SecondStep } from "@/components/ro-ru/loading";
import { loadModal } from "@/components/ro-ru/modal";
import { Stack } from "@/components/ro-ru/page";
import { useListFilters } from "@/hooks/useListFilters";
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

/**
 * The window's code is fetched through a dynamic import and so stays out of the page's own bundle.
 */
const CropFilterModal = loadModal(
  async () => (await import("./filters/CropFilterModal")).CropFilterModal,
);

/**
 * A crop needs three parts, as a name alone may repeat between commodities or marketed crops. The
 * other two items are told apart by account type.
 */
const getKey = (item: Item) =>
  isCrop(item) ? `${item.commodity.id} ${item.name} ${item.marketedCrop?.id}` : item.accountType;

/**
 * The search text lives in the same object as the filters, so both are kept and reset together.
 */
const getDefaultFilters = () => ({ ...noFilters, search: "" });

/** The year's totals, and a card for each crop and for what belongs to none. */
export const ZuvuDashboard = ({ data }: { data: ProfitAndLossYearFragment }) => {
  const { commodityCrops, otherExpenses, otherRevenue } = data;
  const list = useListFilters(getDefaultFilters);
  const { filters } = list;
  const items = useMemo(() => {
    const all = [...commodityCrops, otherExpenses, otherRevenue];
    // The search is taken out here because the next step applies it.
    const filtered = getFilteredItems(all, omit(filters, "search"));
    return sortItems(getSearchResults(filtered, filters.search));
  }, [commodityCrops, otherExpenses, otherRevenue, filters]);

  return (
    <>
      <FilterBar
        drawWindow={(window) => <CropFilterModal {...window} commodityCrops={commodityCrops} />}
        list={list}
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
    </>
  );
};
