import { NewPurchaseButton } from "@/components/product/purchase";
import { Spacing } from "@/components/ro-ru/constants";
import { BreadCrumbHeader, Cluster } from "@/components/ro-ru/page";
import { CropYearPicker } from "@/components/ro-ru/picker";

interface ProductPageHeaderProps {
  onCreatePurchase: () => void;
  /** The one that the page is about. */
  product?: { name: string };
  /** Leads back to the list also while no product is known. */
  forceIndexLink?: boolean;
}

/** The head of both pages of inputs. The crop year chosen here holds for the whole program. */
export const ProductPageHeader = ({
  forceIndexLink = false,
  onCreatePurchase,
  product,
}: ProductPageHeaderProps) => {
  const index = { enabled: forceIndexLink || Boolean(product), label: "Inputs", link: "#products" };
  return (
    <BreadCrumbHeader links={product ? [index, { label: product.name }] : [index]}>
      <Cluster space={Spacing.xsmall} style={{ flexWrap: "wrap" }}>
        <NewPurchaseButton onSuccessfulClick={onCreatePurchase} primary />
        <CropYearPicker />
      </Cluster>
    </BreadCrumbHeader>
  );
};
