/*
 * Lists the page's contracts as cards and holds the one that is being edited. An edit begins in
 * the full view of a card, rises here through `onEdit` and opens the form, which empties the state
 * when it closes or saves.
 */
import { useState } from "react";
import type { MinimalCashContractFragment } from "@/collection/graphql/generated";
import { ConnectToGraindelCard } from "@/components/integrations";
import { Spacing } from "@/components/ro-ru/constants";
import { LongList } from "@/components/ro-ru/long-list";
import { loadModal } from "@/components/ro-ru/modal";
import { useContractsIndexPage } from "../list-state/ContractsIndexContext";
import { NoContractsResults } from "../table/NoContractsResults";
import { CashContractCard } from "./CashContractCard";

const ContractFormModal = loadModal(
  async () => (await import("../form/ContractFormModal")).ContractFormModal,
);

/** The contracts as cards. */
export const CashContractsMobileView = () => {
  const { contracts } = useContractsIndexPage();
  // Held above the list, so the form stays even if its card is unmounted. It is the contract
  // itself, not its id: the form gets the object as it was when the edit began.
  const [edited, setEdited] = useState<MinimalCashContractFragment>();
  const close = () => setEdited(undefined);
  return (
    <>
      {contracts.length === 0 && (
        <>
          <ConnectToGraindelCard />
          <NoContractsResults />
        </>
      )}
      <LongList
        estimatedHeight={430}
        gap={Spacing.regular}
        getKey={({ id }) => id}
        items={contracts}
      >
        {(contract) => <CashContractCard contract={contract} onEdit={() => setEdited(contract)} />}
      </LongList>
      {edited && <ContractFormModal contract={edited} onClose={close} onSave={close} />}
    </>
  );
};
