import type { MarketedCropFragment } from "@/collection/graphql/generated";
import { loadModal } from "@/components/ro-ru/modal";
import { useMarketingPageContext } from "../page-context/MarketingPageContext";
import type { KnownCrop, OpenedCrop } from "./OpenedCrop";

interface CropEditModalProps {
  /** The plan to change, or what a new one begins with. The marketing overview knows it by itself. */
  marketedCrop?: OpenedCrop;
  /** The farm's plans of the year. Null while they are loading. */
  marketedCrops?: readonly KnownCrop[] | null;
  /** Called outside the overview, which closes the window itself. */
  onClose?: () => void;
  /** Called in place of the closing. */
  onSaveSuccess?: (crop: MarketedCropFragment) => void;
}

const CropModal = loadModal(async () => (await import("./CropForm")).CropForm);

/** The window in which a marketing plan is made or changed. */
export const CropEditModal = ({
  marketedCrop = {},
  marketedCrops,
  onClose = () => {},
  onSaveSuccess,
}: CropEditModalProps) => {
  const page = useMarketingPageContext();
  const close = page.closeCropEditModal ?? onClose;
  return (
    <CropModal
      marketedCrop={page.marketedCropModalData ?? marketedCrop}
      marketedCrops={marketedCrops}
      onClose={close}
      onSaveSuccess={onSaveSuccess ?? close}
    />
  );
};
