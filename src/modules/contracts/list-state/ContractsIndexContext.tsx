import { isEqual } from "lodash-es";
import { createContext, type ReactNode, useContext, useState } from "react";
import { deleteContract, useCashContractPages } from "@/collection/graphql/contracts";
import { useListFilters, useViewType } from "@/hooks";
import type { QueryParams } from "@/lib/query-string";
import { confirm } from "@/ui/dialogs";
import {
  type ContractFilters,
  type ContractsQuery,
  getCurrentFilterCount,
  noFilters,
  readContractsQuery,
} from "./contractsQuery";
import { useContractPermissions } from "./useContractPermissions";

/** On a phone a contract fills a good part of the window. */
const pageSizes = { desktop: 15, mobile: 4 };

const toFilters = (query: ContractsQuery) => {
  const { deliveryEndDate, deliveryStartDate, sortDirection, ...filters } = query;
  return {
    ...filters,
    ascending: sortDirection === "asc",
    endDate: deliveryEndDate,
    startDate: deliveryStartDate,
  };
};

const useListState = (address?: QueryParams) => {
  const { canRead } = useContractPermissions();
  const {
    change,
    filters: query,
    reset,
    resets,
  } = useListFilters(readContractsQuery, {
    address: "contracts",
    query: address,
    toQuery: (all) => all,
  });
  const [clearings, setClearings] = useState(0);
  const itemsPerPage = pageSizes[useViewType()];
  const pages = useCashContractPages({ filters: toFilters(query), itemsPerPage, skip: !canRead() });

  // Leaves the list at once, and comes back when the server refuses.
  const [deleted, setDeleted] = useState<number>();

  const reloadAll = () => {
    reset();
    // Another question is asked by itself. What fails is told by the list.
    if (isEqual(query, readContractsQuery({}))) pages.readAgain().catch(() => {});
  };

  const askToDelete = async (id: number) => {
    const position = pages.contracts.findIndex((contract) => contract.id === id);
    await confirm({
      message: "Are you sure you want to delete this contract?",
      confirm: "Delete contract",
      action: async () => {
        setDeleted(id);
        await deleteContract(id).finally(() => setDeleted(undefined));
      },
    });
    // Further down the place is filled when somebody comes to the list's end.
    if (position >= 0 && position < itemsPerPage) reloadAll();
  };

  const { contractNumber, orderBy, sortDirection, ...currentFilters } = query;
  return {
    ...pages,
    contracts: deleted
      ? pages.contracts.filter((contract) => contract.id !== deleted)
      : pages.contracts,
    clearFilters: () => change(noFilters),
    clearSearch: () => {
      change({ contractNumber: undefined });
      setClearings((count) => count + 1);
    },
    clearSort: () => change({ orderBy: undefined, sortDirection: undefined }),
    currentFilterCount: getCurrentFilterCount(currentFilters),
    currentFilters,
    currentSearchString: contractNumber,
    currentSortColumn: orderBy,
    currentSortDirection: sortDirection,
    /** Asks first. Tells whether the contract has gone. */
    deleteContract: (id: number) =>
      askToDelete(id).then(
        () => true,
        () => false,
      ),
    /** Without filters, search and order, from the first page on. */
    reloadAll,
    /** The key of the search box, which keeps its text by itself. */
    searchKey: `${resets} ${clearings}`,
    setFilters: (filters: Partial<ContractFilters>) => change(filters),
    /** Another search is another question, so the filters go. */
    setSearch: (text: string) => change({ ...noFilters, contractNumber: text.trim() || undefined }),
    setSort: (column: ContractsQuery["orderBy"], direction: ContractsQuery["sortDirection"]) =>
      change({ orderBy: column, sortDirection: direction }),
    sortIsActive: Boolean(orderBy),
  };
};

const ContractsIndexContext = createContext<ReturnType<typeof useListState> | undefined>(undefined);

interface ContractsIndexContextProviderProps {
  children: ReactNode;
  /** What the list was opened with. */
  query?: QueryParams;
}

/** Holds the list of contracts for all that stands on its page. */
export const ContractsIndexContextProvider = ({
  children,
  query,
}: ContractsIndexContextProviderProps) => (
  <ContractsIndexContext value={useListState(query)}>{children}</ContractsIndexContext>
);

export const useContractsIndexPage = () => {
  const page = useContext(ContractsIndexContext);
  if (!page) throw new Error("Contracts index page context required");
  return page;
};
