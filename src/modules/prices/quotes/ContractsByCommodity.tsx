/*
 * Puts a heading for one commodity above the table of its futures contracts. The props go on to
 * the table unchanged, so heading and table speak of the same commodity.
 */
import type { CommodityFragment } from "@/collection/graphql/generated";
import { ListingHeader } from "../ListingHeader";
import { FuturesPricesTable } from "./FuturesPricesTable";
import type { Contract } from "./sortContracts";

interface ContractsByCommodityProps {
  commodity: CommodityFragment;
  contracts: readonly Contract[];
}

/** The futures contracts of a crop. */
export const ContractsByCommodity = (props: ContractsByCommodityProps) => (
  <section>
    <ListingHeader commodity={props.commodity} subject="futures" />
    <FuturesPricesTable {...props} />
  </section>
);
