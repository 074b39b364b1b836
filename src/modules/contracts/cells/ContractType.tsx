import type { MinimalCashContractFragment } from "@/collection/graphql/generated";
import { ContractSubtypeCopy } from "@/components/copy";

/** The kind of a contract in words, with its product if it has one. */
export const ContractType = ({
  contract: { contractType, product },
}: {
  contract: MinimalCashContractFragment;
}) => (contractType ? <ContractSubtypeCopy product={product} subtype={contractType} /> : "--");
