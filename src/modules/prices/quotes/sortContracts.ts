import { sortBy } from "lodash-es";
import type { UnderlyingContract } from "@/collection/graphql/generated";

export type Contract = Omit<UnderlyingContract, "__typename">;
export type ContractSort = "dailyChange" | "lastPrice" | "name" | "spread";

/** A sorted copy. Contracts go by their names as the months do; descending is the reverse. */
export const sortContracts = <Listed extends Contract>(
  contracts: readonly Listed[],
  key: ContractSort,
  isAscending: boolean,
): Listed[] => {
  const sorted =
    key === "name"
      ? sortBy(contracts, ["year", "month"])
      : sortBy(contracts, (contract) => Number(contract[key]));
  return isAscending ? sorted : sorted.reverse();
};
