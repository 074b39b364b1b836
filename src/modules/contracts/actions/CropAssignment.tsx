/*
 * Shows one of two windows for a contract: the choice of a marketing crop, or the form that plans
 * a new one. A flag switches between them. Saving a crop leads back to the choice, while closing
 * either window ends the whole assignment through `onClose`.
 */
import { useCommodities } from "@/collection/graphql/commodities";
import type { MinimalCashContractFragment } from "@/collection/graphql/generated";
import { CropEditModal } from "@/components/marketing";
import { loadModal } from "@/components/ro-ru/modal";
import { useBoolean } from "@/hooks";

const AssignToCropModal = loadModal(
  async () => (await import("./AssignToCropModal")).AssignToCropModal,
);

interface CropAssignmentProps {
  contract: MinimalCashContractFragment;
  onClose: () => void;
}

/** Assigns a contract to a marketing crop, which can be planned on the way. */
export const CropAssignment = ({ contract, onClose }: CropAssignmentProps) => {
  const commodity = useCommodities().getCommodityById(contract.commodity?.id);
  const [isPlanning, { off: assign, on: plan }] = useBoolean();
  return isPlanning ? (
    <CropEditModal
      marketedCrop={{ commodity, year: contract.cropYear ?? undefined }}
      onClose={onClose}
      onSaveSuccess={assign}
    />
  ) : (
    <AssignToCropModal contract={contract} onClose={onClose} onOpenCropEditModal={plan} />
  );
};
