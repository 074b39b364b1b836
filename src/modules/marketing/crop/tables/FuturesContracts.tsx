/*
 * Reads a crop's futures contracts and passes them to ContractsSection, which decides when the
 * table is drawn. Entries without an id field are dropped first, which also narrows their type,
 * and the rest are sorted.
 */
import { useState } from "react";
import { FUTURES_CONTRACTS } from "@/collection/graphql/contracts";
import type { ContractStatus, MarketedCropFragment } from "@/collection/graphql/generated";
import { useReading } from "@/collection/graphql/useReading";
import { ContractsSection } from "./ContractsSection";
import { defaultContractSort } from "./defaultContractSort";
import { FuturesContractsTable } from "./FuturesContractsTable";

export const FuturesContracts = ({ marketedCrop }: { marketedCrop: MarketedCropFragment }) => {
  // Drives both the query and the table's columns, so a change of tab asks for other contracts and
  // changes the columns with them.
  const [status, setStatus] = useState<ContractStatus>("OPEN");
  // The part of the variables that depends on this crop and tab; the source is added below.
  const listed = { contractStatus: status, marketedCropId: marketedCrop.id };
  const reading = useReading(FUTURES_CONTRACTS, {
    variables: { ...listed, contractSource: "FUTURE" },
  });
  return (
    <ContractsSection
      kind="futures"
      marketedCrop={marketedCrop}
      onStatusChange={setStatus}
      reading={reading}
      status={status}
    >
      {({ contracts, summary }, { onEdit }) => (
        <FuturesContractsTable
          contracts={defaultContractSort(contracts.filter((contract) => "id" in contract))}
          onEdit={onEdit}
          status={status}
          summary={summary}
        />
      )}
    </ContractsSection>
  );
};
