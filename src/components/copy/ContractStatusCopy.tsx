/*
 * Shows a contract's status as text, which EnumCopy looks up under the ContractStatus enum.
 */
import type { ContractStatus } from "@/collection/graphql/generated";
import { EnumCopy } from "./EnumCopy";

interface ContractStatusCopyProps {
  status: ContractStatus;
}

export const ContractStatusCopy = ({ status }: ContractStatusCopyProps) => (
  <EnumCopy data={status} enumName="ContractStatus" />
);
