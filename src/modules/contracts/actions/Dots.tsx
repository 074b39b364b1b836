/*
 * Builds the menu of a contract from what the user may do and from the contract itself, and shows
 * the window that belongs to the chosen entry. One state names the open window, so at most one of
 * the three is open at a time, and closing it empties the state. Deletion goes to the page's
 * context instead.
 */
import { useState } from "react";
import type { MinimalCashContractFragment } from "@/collection/graphql/generated";
import { type OptionShape, PopoverButton } from "@/components/ro-ru/button";
import { loadModal } from "@/components/ro-ru/modal";
import { PricingAndDeliveryModal } from "../lines";
import { useContractsIndexPage } from "../list-state/ContractsIndexContext";
import { useContractPermissions } from "../list-state/useContractPermissions";
import { CropAssignment } from "./CropAssignment";

/** The windows that the menu opens. */
type Opened = "assign" | "edit" | "line";

const ContractFormModal = loadModal(
  async () => (await import("../form/ContractFormModal")).ContractFormModal,
);
/** What can be done with a contract, behind three dots. */
export const Dots = ({ contract }: { contract: MinimalCashContractFragment }) => {
  const { deleteContract } = useContractsIndexPage();
  const { canDelete, canWrite } = useContractPermissions();
  const [opened, setOpened] = useState<Opened>();
  // Has to stay below the hooks, which React expects in the same order on each render.
  if (!canWrite()) return null;

  const close = () => setOpened(undefined);
  // A contract that has a marketing crop gets no entry for assigning one, and pricing can be added
  // here only if its source is USER. Entries that are false are filtered out before the menu sees
  // them.
  const { dataSource, id, marketedCrop } = contract;
  const options: (OptionShape | false)[] = [
    { label: "Edit", onSelect: () => setOpened("edit") },
    !marketedCrop && { label: "Assign to marketing crop", onSelect: () => setOpened("assign") },
    dataSource === "USER" && {
      label: "Add Pricing & Delivery",
      onSelect: () => setOpened("line"),
    },
    canDelete(contract) && {
      color: "danger",
      label: "Delete",
      onSelect: () => {
        deleteContract(id);
      },
    },
  ];
  return (
    <>
      <PopoverButton options={options.filter((option) => option !== false)} />
      {opened === "edit" && (
        <ContractFormModal contract={contract} onClose={close} onSave={close} />
      )}
      {opened === "assign" && <CropAssignment contract={contract} onClose={close} />}
      {opened === "line" && <PricingAndDeliveryModal contract={contract} onClose={close} />}
    </>
  );
};
