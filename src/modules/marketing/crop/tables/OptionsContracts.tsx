/*
 * Reads a crop's options contracts and lets ContractsSection choose between loading, table and
 * empty panel. Before the table gets them, entries without an id field are dropped, which narrows
 * their type, and the rest are put in the default order.
 */
import { useState } from "react";
import { OPTIONS_CONTRACTS } from "@/collection/graphql/contracts";
import type { ContractStatus, MarketedCropFragment } from "@/collection/graphql/generated";
import { useReading } from "@/collection/graphql/useReading";
import { ContractsSection } from "./ContractsSection";
import { defaultContractSort } from "./defaultContractSort";
import { OptionsContractsTable } from "./OptionsContractsTable";

export const OptionsContracts = ({ marketedCrop }: { marketedCrop: MarketedCropFragment }) => {
  // Kept apart from the futures list's status, so one list can show closed contracts while the
  // other shows open ones.
  const [status, setStatus] = useState<ContractStatus>("OPEN");
  const listed = { contractStatus: status, marketedCropId: marketedCrop.id };
  // The status is among the variables, so each tab has a reading of its own.
  const reading = useReading(OPTIONS_CONTRACTS, {
    variables: { ...listed, contractSource: "OPTIONS" },
  });
  return (
    <ContractsSection
      kind="options"
      marketedCrop={marketedCrop}
      onStatusChange={setStatus}
      reading={reading}
      status={status}
    >
      {({ contracts, summary }, { onEdit }) => (
        <OptionsContractsTable
          contracts={defaultContractSort(contracts.filter((contract) => "id" in contract))}
          onEdit={onEdit}
          status={status}
          summary={summary}
        />
      )}
    </ContractsSection>
  );
};
