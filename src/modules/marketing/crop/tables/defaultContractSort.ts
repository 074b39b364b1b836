import { sortBy } from "lodash-es";

interface SortedContract {
  contractDate?: string | null;
  contractType?: string | null;
  expirationDate?: string | null;
}

/** What ends first comes first; of one day, what was booked first, then by type. */
export const defaultContractSort = <Contract extends SortedContract>(
  contracts: readonly Contract[] = [],
): Contract[] => sortBy(contracts, ["expirationDate", "contractDate", "contractType"]);
