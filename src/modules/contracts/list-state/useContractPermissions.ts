import type { ContractDataSource } from "@/collection/graphql/generated";
import { usePermissions } from "@/hooks";

interface KnownContract {
  dataSource: ContractDataSource;
}

/** What the signed-in user may do with contracts. What a buyer has sent is never deleted here. */
export const useContractPermissions = () => {
  const permissions = usePermissions();
  return {
    canDelete: (contract?: KnownContract) =>
      permissions.canDelete("contracts") && contract?.dataSource !== "PARTNER",
    canRead: () => permissions.canRead("contracts"),
    canWrite: () => permissions.canWrite("contracts"),
  };
};
