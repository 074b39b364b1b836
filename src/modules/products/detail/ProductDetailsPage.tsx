/*
 * Shows one product in the current crop year, with its figures, purchases, activities and
 * description. The data comes from useProductDetailData, and drawBody picks between loading,
 * failure, nothing found and the full content. One piece of state decides whether the purchase
 * form is open and what it edits. After a save or a delete the form closes and the query runs
 * again, which brings the tables and figures up to date.
 */
import { useEffect, useState } from "react";
import type { InputPurchaseFragment } from "@/collection/graphql/generated";
import { AccessGate } from "@/components/access";
import { type NewPurchase, PurchaseFormModal } from "@/components/product/purchase";
import { Button } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { BlankSlate } from "@/components/ro-ru/display";
import { LoadingFailure, LoadingWrapper } from "@/components/ro-ru/feedback";
import { Container, Content, ContentMain, ContentSidebar, Stack } from "@/components/ro-ru/page";
import { useViewType } from "@/hooks/useViewType";
import { PRODUCT_DETAIL_PAGE_VIEW } from "@/lib/metrics";
import { ProductPageHeader } from "../ProductPageHeader";
import { ProductActivitiesDetailTable } from "./ProductActivitiesDetailTable";
import { ProductDetailSummary } from "./ProductDetailSummary";
import { ProductInfo } from "./ProductInfo";
import { ProductPurchasesDetailTable } from "./ProductPurchasesDetailTable";
import { useProductDetailData } from "./useProductDetailData";

const ProductDetails = ({ productId }: { productId: number }) => {
  const { cropYear, hasFailed, loading, refreshQuery, summary } = useProductDetailData(productId);
  const isPhone = useViewType() === "mobile";
  // Null keeps the form closed. An empty object opens it for a new purchase, since {} is truthy,
  // and a purchase from the table opens it for editing.
  const [purchaseToEdit, setPurchaseToEdit] = useState<InputPurchaseFragment | NewPurchase | null>(
    null,
  );
  // Shared by saving and deleting, as both change the purchases and the totals. Closing the form
  // without saving skips the refetch.
  const finish = () => {
    setPurchaseToEdit(null);
    refreshQuery();
  };

  const drawBody = () => {
    // The hook reports loading only while it has no summary to show. A refetch after a save
    // therefore leaves the present content on the screen instead of replacing it with the loader.
    if (loading) return <LoadingWrapper />;
    if (hasFailed)
      return <LoadingFailure onRetry={refreshQuery} title="Your inputs could not be loaded" />;
    // Reached when the answer is an empty list. An id that isn't an integer also ends here: the
    // hook skips the query and gives an empty list, so it counts as neither loading nor failed.
    if (!summary) {
      return (
        <BlankSlate icon="inputs">
          <p>No purchases or activities referencing this product were found in {cropYear}.</p>
          <Button color="primary" route="products" trigger>
            View all purchases
          </Button>
        </BlankSlate>
      );
    }
    // Drawn in one of two places: in the sidebar, or below the tables on a phone.
    const info = <ProductInfo product={summary.product} />;
    return (
      <Content>
        {!isPhone && <ContentSidebar>{info}</ContentSidebar>}
        <ContentMain fullWidth={isPhone}>
          <Stack space={Spacing.xxlarge}>
            <ProductDetailSummary purchaseSummary={summary} />
            <ProductPurchasesDetailTable
              onEditClick={setPurchaseToEdit}
              purchases={summary.purchases}
            />
            <ProductActivitiesDetailTable activityInputs={summary.activityInputs} />
            {isPhone && info}
          </Stack>
        </ContentMain>
      </Content>
    );
  };

  // The header and the form stand outside drawBody, so a change from loader to content doesn't
  // unmount an open form.
  return (
    <>
      <ProductPageHeader
        forceIndexLink={!summary}
        onCreatePurchase={() => setPurchaseToEdit({})}
        product={summary?.product}
      />
      {drawBody()}
      {purchaseToEdit && (
        <PurchaseFormModal
          cropYear={cropYear}
          onClose={() => setPurchaseToEdit(null)}
          onDeleteSuccess={finish}
          onSaveSuccess={finish}
          purchase={purchaseToEdit}
        />
      )}
    </>
  );
};

/** One input in the crop year: what was bought of it, and where it went. */
export const ProductDetailsPage = ({ productId }: { productId: number }) => {
  // Runs on mount and again when productId changes, but not when the data is refetched. It doesn't
  // depend on what AccessGate draws.
  useEffect(() => PRODUCT_DETAIL_PAGE_VIEW.track({ productId }), [productId]);
  return (
    <Container>
      <AccessGate featureName="products" permissionName="inputs">
        <ProductDetails productId={productId} />
      </AccessGate>
    </Container>
  );
};
