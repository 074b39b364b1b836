/*
 * Shows the year's products with their filters, totals and list. The filters live in
 * useListFilters and go into useProductIndexData, which returns the summaries to show and the
 * state of the query. From these the page chooses between a first-use message, a failure, a loader
 * and the list. The purchase form opens from the header, from the first-use message or from a row,
 * and all three set the same state.
 */
import { sortBy, uniqBy } from "lodash-es";
import { useState } from "react";
import { useYearFieldCrops } from "@/collection/graphql/fieldCrops";
import { AccessGate } from "@/components/access";
import {
  type NewPurchase,
  NewPurchaseButton,
  PurchaseFormModal,
} from "@/components/product/purchase";
import { BlankSlate } from "@/components/ro-ru/display";
import { LoadingFailure, LoadingWrapper } from "@/components/ro-ru/feedback";
import { FilterBar } from "@/components/ro-ru/filter-bar";
import { loadModal } from "@/components/ro-ru/modal";
import { Container } from "@/components/ro-ru/page";
import { useListFilters } from "@/hooks";
import { getDefaultFilters, sortOptions } from "../filters/productFilters";
import { ProductPageHeader } from "../ProductPageHeader";
import { ProductPurchaseSummaries } from "./ProductPurchaseSummaries";
import { ProductPurchasesSummary } from "./ProductPurchasesSummary";
import { useProductIndexData } from "./useProductIndexData";

/**
 * The filter window is loaded on demand, apart from the page.
 */
const ProductFilterModal = loadModal(
  async () => (await import("../filters/ProductFilterModal")).ProductFilterModal,
);

const ProductIndex = () => {
  const filterList = useListFilters(getDefaultFilters);
  // What remains in state is how the query stands: hasDataLoaded and hasFailed are read from it
  // below.
  const { cropYear, purchaseSummaries, refreshQuery, totalPurchases, ...state } =
    useProductIndexData(filterList.filters);
  // Supplies the crops for the filter window. Several field crops can share a commodity, so the
  // commodities are sorted by name and then reduced to one per id: Soy, Corn, Corn becomes Corn,
  // Soy.
  const { crops } = useYearFieldCrops(cropYear);
  // Null keeps the form closed. The buttons set an empty object, while a row without a purchase
  // sets one that already names its product.
  const [purchaseToEdit, setPurchaseToEdit] = useState<NewPurchase | null>(null);

  const createPurchase = () => setPurchaseToEdit({});

  // Built on each render but shown only inside the LoadingWrapper, so the empty list before the
  // data arrives doesn't appear as "No matching purchases".
  const list = purchaseSummaries.length ? (
    <ProductPurchaseSummaries
      cropYear={cropYear}
      onCreatePurchase={setPurchaseToEdit}
      purchaseSummaries={purchaseSummaries}
    />
  ) : (
    <BlankSlate icon="inputs" title="No matching purchases">
      <p>Refine your filters to see purchases.</p>
    </BlankSlate>
  );
  // There are two kinds of empty. If totalPurchases is 0 once the data has loaded, the first-use
  // message replaces the filter bar too. If totalPurchases is 12 but no summary is left to show,
  // the filter bar stays, so that the filters can be loosened. It also stays during loading and
  // after a failure.
  return (
    <Container>
      <ProductPageHeader onCreatePurchase={createPurchase} />
      {state.hasDataLoaded && !totalPurchases ? (
        <BlankSlate icon="inputs" title="You haven't used any products yet">
          <p>As you use products, they'll appear here. Log a new purchase to get started.</p>
          <NewPurchaseButton large onSuccessfulClick={createPurchase} primary />
        </BlankSlate>
      ) : (
        <>
          <FilterBar
            drawWindow={(window) => (
              <ProductFilterModal
                {...window}
                commodities={uniqBy(
                  sortBy(
                    crops.map(({ commodity }) => commodity),
                    "name",
                  ),
                  "id",
                )}
                purchaseSummaries={purchaseSummaries}
              />
            )}
            list={filterList}
            sortOptions={sortOptions}
          />
          {state.hasFailed ? (
            <LoadingFailure onRetry={refreshQuery} title="Your inputs could not be loaded" />
          ) : (
            <LoadingWrapper isLoading={!state.hasDataLoaded}>
              <ProductPurchasesSummary
                purchaseSummaries={purchaseSummaries}
                totalPurchases={totalPurchases}
              />
              {list}
            </LoadingWrapper>
          )}
        </>
      )}
      {purchaseToEdit && (
        <PurchaseFormModal
          cropYear={cropYear}
          onClose={() => setPurchaseToEdit(null)}
          onSaveSuccess={() => {
            // The refetch isn't awaited, so the form closes at once and the list follows when the
            // answer comes.
            refreshQuery();
            setPurchaseToEdit(null);
          }}
          purchase={purchaseToEdit}
        />
      )}
    </Container>
  );
};

/** What the farm has bought and applied in the crop year. */
export const ProductIndexPage = () => (
  <AccessGate featureName="products" permissionName="inputs" title="Inputs">
    <ProductIndex />
  </AccessGate>
);
