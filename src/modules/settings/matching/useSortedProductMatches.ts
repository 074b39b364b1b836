import { partition } from "lodash-es";
import type { MachineDataProductMatchFragment } from "@/collection/graphql/generated";
import { GET_MACHINE_DATA_PRODUCT_MATCHES } from "@/collection/graphql/integrations";
import { useReading } from "@/collection/graphql/useReading";

export type ProductMatch = MachineDataProductMatchFragment;

/** Nobody knows yet which product is meant. */
export const isUnresolved = ({ expectedProduct, matchedProduct }: ProductMatch) =>
  !expectedProduct && !matchedProduct;

/** By the codes of the letters, and what has no name last. */
const bySearch = ({ search: a }: ProductMatch, { search: b }: ProductMatch) => {
  if (!a || !b) return Number(!a) - Number(!b);
  return Number(a > b) - Number(a < b);
};

/** What machines call the farm's inputs; first the names that wait for a product. */
export const useSortedProductMatches = () => {
  const { data, ...reading } = useReading(GET_MACHINE_DATA_PRODUCT_MATCHES);
  const matches = data && partition([...data.allMatches].sort(bySearch), isUnresolved).flat();
  return { ...reading, data: matches };
};
