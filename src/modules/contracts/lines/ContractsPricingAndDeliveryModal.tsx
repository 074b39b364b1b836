import type { MinimalCashContractFragment } from "@/collection/graphql/generated";
import { useContractsIndexPage } from "../list-state/ContractsIndexContext";
import { PricingAndDeliveryModal } from "./PricingAndDeliveryModal";

interface ContractsPricingAndDeliveryModalProps {
  newContract: MinimalCashContractFragment;
  onClose: () => void;
}

/** Asks for the first prices of a contract that was just added. The list then begins with it. */
export const ContractsPricingAndDeliveryModal = ({
  newContract,
  onClose,
}: ContractsPricingAndDeliveryModalProps) => {
  const { reloadAll } = useContractsIndexPage();
  const close = () => {
    reloadAll();
    onClose();
  };
  return <PricingAndDeliveryModal contract={newContract} onClose={close} />;
};
