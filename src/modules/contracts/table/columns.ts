import type { ContractOrderBy } from "@/collection/graphql/generated";
import { CONTRACTS_SORT_COLUMNS } from "../list-state/contractsQuery";

export interface ContractsColumn {
  heading?: string;
  /** The server orders by it. */
  sortSlug?: ContractOrderBy;
  width: string;
}

const { buyer, commodity, delivery } = CONTRACTS_SORT_COLUMNS;

/** Those of the contracts' table. Its rows hold their values in the same order. */
export const contractsColumns: readonly ContractsColumn[] = [
  { width: "4%" },
  { heading: "CONTRACT", width: "10%" },
  { heading: "BUYER", sortSlug: buyer, width: "14%" },
  { width: "4%" },
  { heading: "COMMODITY", sortSlug: commodity, width: "11%" },
  { heading: "DELIVERY", sortSlug: delivery, width: "20%" },
  { heading: "QTY CONTRACTED", width: "12%" },
  { heading: "QTY PRICED", width: "10%" },
  { heading: "PRICING", width: "10%" },
  { width: "5%" },
];
