import type { MarketedCropFragment } from "@/collection/graphql/generated";
import { loadModal } from "@/components/ro-ru/modal";
import { useMarketingPageContext } from "../page-context/MarketingPageContext";
import type { OpenedCrop } from "./OpenedCrop";

interface CropEditModalProps {
  /** The farm's plans of the year; outside the marketing overview, the first one is shown. */
  marketedCrops: readonly OpenedCrop[];
  /** Called outside the overview, which closes the window itself. */
  onClose?: () => void;
  /** Called in place of the closing. */
  onSaveSuccess?: (crop: MarketedCropFragment) => void;
}

const CropModal = loadModal(async () => (await import("./CropForm")).CropForm);

/** The window in which a marketing plan is made or changed. */
export const CropEditModal = ({
  marketedCrops,
  onClose = () => {},
  onSaveSuccess,
}: CropEditModalProps) => {
  const page = useMarketingPageContext();
  const close = page.closeCropEditModal ?? onClose;
  return (
    <CropModal
      marketedCrop={page.marketedCropModalData ?? marketedCrops[0] ?? {}}
      marketedCrops={marketedCrops}
      onClose={close}
      onSaveSuccess={onSaveSuccess ?? close}
    />
  );
};
