/*
 * Narrows the purchase summaries by product name, then by vendor, and puts what is left in order.
 * The steps share one signature, so the result of each feeds the next, and none of them changes
 * the array it was given.
 */
import { partition, sortBy } from "lodash-es";
import type { ProductFilters } from "../filters/productFilters";

/** What a summary is searched and sorted by. */
interface Arranged {
  costPerUnit: string | number | null;
  costTotal: string | number | null;
  lastPurchaseDate: string | null;
  product: { name: string };
  purchases: readonly { vendor: { name: string } | null }[];
}

/**
 * Being generic, a step gives back the caller's own summary type and not just the fields read
 * here.
 */
type Arrange = <Summary extends Arranged>(
  summaries: readonly Summary[],
  criterion: string,
) => readonly Summary[];

const filterBySearchTerm: Arrange = (summaries, term) => {
  // An empty term needs no case of its own, since every name includes the empty string.
  const text = term.trim().toUpperCase();
  return summaries.filter(({ product }) => product.name.toUpperCase().includes(text));
};

const filterByVendor: Arrange = (summaries, vendorName) => {
  const name = vendorName.trim();
  // Without this return, a blank vendor would drop products that have no purchase with a named
  // vendor.
  if (!name) return summaries;
  // One matching purchase is enough. The match heeds case, unlike the search, and a purchase
  // without a vendor never matches.
  return summaries.filter(({ purchases }) =>
    purchases.some(({ vendor }) => vendor?.name.includes(name)),
  );
};

const sortBought: Arrange = (summaries, sortCriteria) => {
  switch (sortCriteria) {
    case "alphabetical":
      return sortBy(summaries, "product.name");
    case "dateAsc":
      return sortBy(summaries, "lastPurchaseDate");
    case "dateDesc":
      // sortBy returns a new array, so reversing it leaves the input alone. Products of the same
      // date swap places too.
      return sortBy(summaries, "lastPurchaseDate").reverse();
    case "perUnitCost":
      // Negating puts the dearest first and compares as numbers: "102.5" comes before "9", which
      // text order would turn round.
      return sortBy(summaries, ({ costPerUnit }) => -Number(costPerUnit));
    case "totalCost":
      return sortBy(summaries, ({ costTotal }) => -Number(costTotal));
    default:
      return summaries;
  }
};

/** What was applied and never bought comes first, as its purchase is still to be logged. */
const sortSummaries: Arrange = (summaries, sortCriteria) => {
  const [bought, applied] = partition(summaries, "lastPurchaseDate");
  return [...sortBy(applied, "product.name"), ...sortBought(bought, sortCriteria)];
};

/** Does what the server leaves to the page: the search, the vendor and the order. */
export const arrangeSummaries = <Summary extends Arranged>(
  summaries: readonly Summary[],
  { search, sortCriteria, vendor }: Pick<ProductFilters, "search" | "sortCriteria" | "vendor">,
) =>
  sortSummaries(filterByVendor(filterBySearchTerm(summaries, search), vendor ?? ""), sortCriteria);
