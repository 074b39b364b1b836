import { type FieldPolicy, isReference, type Reference } from "@apollo/client";
import { uniqBy } from "lodash-es";

interface CashContractCollection {
  __typename: "CashContractCollection";
  contracts?: Reference[];
  totalContracts?: number;
  totalContractsFiltered?: number;
}

const pagingArguments = ["itemsPerPage", "page"];

/**
 * Pages of one list are held as one growing list; another filter or sort is another list. Who asks for
 * no page gets all, which takes the place of what was known.
 */
export const cashContractPages: FieldPolicy<CashContractCollection | null> = {
  keyArgs: (args) =>
    Object.keys(args ?? {})
      .filter((name) => !pagingArguments.includes(name))
      .sort(),
  merge: (known, incoming, { args }) => {
    const existing = args?.page ? known : undefined;
    if (!incoming?.contracts) return incoming && { ...existing, ...incoming };
    const contracts = [...(existing?.contracts ?? []), ...incoming.contracts];
    return {
      ...existing,
      ...incoming,
      contracts: uniqBy(contracts, (entry) => (isReference(entry) ? entry.__ref : entry)),
    };
  },
};
