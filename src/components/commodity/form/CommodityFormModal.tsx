import { CommodityFormProvider } from "./CommodityFormProvider";
import { CommodityFormWindow, type CommodityFormWindowProps } from "./CommodityFormWindow";

interface CommodityFormModalProps extends CommodityFormWindowProps {
  /** The commodity to edit; without one a new one is made. */
  commodityId?: number;
}

/** Makes or edits a commodity over the page. It shows while it is drawn: closing it is the caller's. */
export const CommodityFormModal = ({ commodityId, ...window }: CommodityFormModalProps) => (
  <CommodityFormProvider commodityId={commodityId}>
    <CommodityFormWindow {...window} />
  </CommodityFormProvider>
);
