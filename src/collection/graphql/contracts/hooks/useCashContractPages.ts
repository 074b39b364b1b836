import { useEffect, useRef } from "react";
import { marketingClient } from "@/collection/graphql/clients";
import type {
  ListCashContractsQueryVariables,
  MinimalCashContractFragment,
} from "@/collection/graphql/generated";
import { type Reading, useReading } from "../../useReading";
import { listCashContracts } from "../queries/listCashContracts";

type Filters = Omit<ListCashContractsQueryVariables, "itemsPerPage" | "page">;
type Contracts = readonly MinimalCashContractFragment[];

interface PagesOptions {
  filters: Filters;
  itemsPerPage: number;
  skip?: boolean;
}

interface CashContractPages
  extends Pick<Reading<unknown>, "hasFailed" | "isChanging" | "isLoading" | "readAgain"> {
  /** Of all pages so far. While other filters are asked for, the former contracts stay. */
  contracts: Contracts;
  hasMore: boolean;
  fetchNextPage: () => Promise<void>;
  /** Whatever the filters; null before the first answer. */
  totalContracts: number | null;
}

const none: Contracts = [];

/** Not by the data client's own way, which would read all former pages anew for each further one. */
const fetchPage = async (filters: Filters, page: number, itemsPerPage: number) => {
  const options = { query: listCashContracts, variables: { ...filters, itemsPerPage, page } };
  const { data } = await marketingClient.query({ ...options, fetchPolicy: "no-cache" });
  // The screen is drawn after a rest, as a long list takes its time here already.
  if (data) marketingClient.cache.writeQuery({ ...options, data });
  return data?.getCashContracts;
};

/** The farm's cash contracts, a page at a time. */
export const useCashContractPages = ({
  filters,
  itemsPerPage,
  skip,
}: PagesOptions): CashContractPages => {
  const reading = useReading(listCashContracts, {
    skip,
    variables: { ...filters, itemsPerPage, page: 1 },
  });
  const collection = reading.data?.getCashContracts;
  const listed = collection?.contracts ?? none;
  const total = collection?.totalContractsFiltered ?? 0;

  // After a lost answer all that is shown is read anew, and this list from its beginning. Who has
  // scrolled on keeps the place, and the form that is open there.
  const name = JSON.stringify(filters);
  const former = useRef({ contracts: none, name });
  const isCut =
    former.current.name === name &&
    listed.length === itemsPerPage &&
    listed.length < Math.min(total, former.current.contracts.length);
  if (!isCut && !reading.isOutdated) former.current = { contracts: listed, name };
  const contracts = isCut ? former.current.contracts : listed;

  const fetchAgain = async (count: number) => {
    await fetchPage(filters, 1, Math.ceil(count / itemsPerPage) * itemsPerPage);
  };
  const fetchNextPage = async () => {
    if (isCut) return fetchAgain(contracts.length);
    const page = Math.floor(listed.length / itemsPerPage) + 1;
    const next = await fetchPage(filters, page, itemsPerPage);
    if (!next) return;
    const known = new Set(listed.map(({ id }) => id));
    const isMissingSome = listed.length < next.totalContractsFiltered;
    const hasNothingNew = next.contracts.every(({ id }) => known.has(id));
    // Contracts were added or deleted before these, which moved the pages.
    if (next.totalContractsFiltered !== total || (isMissingSome && hasNothingNew)) {
      await fetchAgain(page * itemsPerPage);
    }
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each time that it is cut
  useEffect(() => {
    // What fails is asked for again at the end of the list.
    if (isCut) fetchNextPage().catch(() => {});
  }, [isCut]);

  return {
    contracts,
    fetchNextPage,
    hasFailed: reading.hasFailed,
    hasMore: contracts.length < total,
    isChanging: reading.isChanging,
    isLoading: reading.isLoading,
    readAgain: async () => {
      former.current = { contracts: none, name };
      await reading.readAgain();
    },
    totalContracts: collection?.totalContracts ?? null,
  };
};
