/*
 * Shows the list of cash contracts with its filters and lets users with the right to write add a
 * new one. The access gate stands outermost; within it the provider holds the state of the list,
 * which ContractList reads through useContractsIndexPage and so must be rendered below it. Adding
 * runs through two modals in turn, first the contract and then its pricing.
 */
import { useState } from "react";
import type { MinimalCashContractFragment } from "@/collection/graphql/generated";
import { AccessGate } from "@/components/access";
import { Button } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { LoadingFailure, LoadingWrapper } from "@/components/ro-ru/feedback";
import { loadModal } from "@/components/ro-ru/modal";
import { Container, Header } from "@/components/ro-ru/page";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useBoolean, useViewType } from "@/hooks";
import type { QueryParams } from "@/lib/query-string";
import { CashContractsMobileView } from "./cards/CashContractsMobileView";
import { ContractsFilterBar } from "./filters/ContractsFilterBar";
import { ListEnd } from "./ListEnd";
import {
  ContractsIndexContextProvider,
  useContractsIndexPage,
} from "./list-state/ContractsIndexContext";
import { useContractPermissions } from "./list-state/useContractPermissions";
import { CashContractsTableView } from "./table/CashContractsTableView";

/**
 * Both modals are imported through a function, which keeps their code out of the page's own
 * module.
 */
const ContractFormModal = loadModal(
  async () => (await import("./form/ContractFormModal")).ContractFormModal,
);
const ContractsPricingAndDeliveryModal = loadModal(
  async () =>
    (await import("./lines/ContractsPricingAndDeliveryModal")).ContractsPricingAndDeliveryModal,
);

const title = "Cash Contracts";

const { content, former } = kitStyleSheet.create({
  content: { display: "flex", flexDirection: "column", gap: Spacing.xxlarge },
  // On a quick line the list would flicker.
  former: { opacity: 0.4, transition: "opacity 0.2s 0.2s" },
});

/** Adds a contract, and then asks for its first prices. */
const AddContract = () => {
  const [isAdding, { off: close, on: open }] = useBoolean();
  // Serves as switch and content at once: the pricing modal is open as long as a contract is held
  // here, and setting it back to undefined closes it.
  const [newContract, setNewContract] = useState<MinimalCashContractFragment>();
  // Runs when the form has saved. It closes the form before it hands the contract on, so that the
  // two modals don't stand on top of each other.
  const addPricing = (contract: MinimalCashContractFragment) => {
    close();
    setNewContract(contract);
  };
  return (
    <>
      <Button color="primary" id="add-new-crop-button" onClick={open}>
        Add contract
      </Button>
      {isAdding && <ContractFormModal onClose={close} onSave={addPricing} />}
      {newContract && (
        <ContractsPricingAndDeliveryModal
          newContract={newContract}
          onClose={() => setNewContract(undefined)}
        />
      )}
    </>
  );
};

/**
 * Picks one of failure, loading or list. ListEnd gets the number of contracts as its key: when a
 * page takes the list from 20 to 40, a new one is mounted and checks afresh whether it is near.
 * The old one would stay still if it never left the view, as it fetches only when that changes.
 */
const ContractList = () => {
  const { contracts, fetchNextPage, hasFailed, hasMore, isChanging, isLoading, readAgain } =
    useContractsIndexPage();
  // Has to stay above the early returns, since React needs the same hooks in each render.
  const isPhone = useViewType() === "mobile";
  // Tested before isLoading, so that a failure and its retry button are never hidden behind the
  // loading sign.
  if (hasFailed) {
    return <LoadingFailure onRetry={readAgain} title="Your contracts could not be loaded" />;
  }
  if (isLoading) return <LoadingWrapper />;
  return (
    // Until the others come, the contracts of the former filters are seen not to be what was asked for.
    <div aria-busy={isChanging} className={kitStyleSheet.css(isChanging && former)}>
      {isPhone ? <CashContractsMobileView /> : <CashContractsTableView />}
      {hasMore && <ListEnd key={contracts.length} fetchNextPage={fetchNextPage} />}
    </div>
  );
};

const ContractsContent = () => {
  // The gate asks for access to contracts as such; the button to add one depends on the right to
  // write.
  const { canWrite } = useContractPermissions();
  return (
    <Container>
      <Header title={title}>{canWrite() && <AddContract />}</Header>
      <div className={kitStyleSheet.css(content)}>
        <ContractsFilterBar />
        <ContractList />
      </div>
    </Container>
  );
};

/** The farm's sales of grain. */
export const ContractsPage = ({ query }: { query?: QueryParams }) => (
  <AccessGate featureName="contracts" permissionName="contracts" title={title}>
    <ContractsIndexContextProvider query={query}>
      <ContractsContent />
    </ContractsIndexContextProvider>
  </AccessGate>
);
