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
 * Pages of one list are held as one growing list; another filter or sort is another list. The first page
 * begins it anew, and so does who asks for all.
 */
export const cashContractPages: FieldPolicy<CashContractCollection | null> = {
  keyArgs: (args) =>
    Object.keys(args ?? {})
      .filter((name) => !pagingArguments.includes(name))
      .sort(),
  merge: (existing, incoming, { args }) => {
    if (!incoming?.contracts) return incoming && { ...existing, ...incoming };
    const known = existing?.contracts ?? [];
    const size = args?.itemsPerPage ?? 0;
    const start = ((args?.page ?? 1) - 1) * size;
    // A page that comes when the list has begun anew would leave a gap before it.
    if (start > 0 && known.length <= start - size)
      return { ...existing, ...incoming, contracts: known };
    const contracts = [...known.slice(0, start), ...incoming.contracts];
    return {
      ...existing,
      ...incoming,
      contracts: uniqBy(contracts, (entry) => (isReference(entry) ? entry.__ref : entry)),
    };
  },
};
