/*
 * Searches products on the server and returns them as three labelled groups, together with the
 * setters that steer the search. A new tab or a settled text changes the query's variables, which
 * starts another request. Until its answer arrives, the previous rows may stay, and the chooser's
 * own filter narrows them to the typed text.
 */
import { useQuery } from "@apollo/client/react";
import { useRef, useState } from "react";
import { marketingClient } from "@/collection/graphql/clients";
import type {
  DetailedProductFragment,
  ProductType,
  ProductUnitType,
} from "@/collection/graphql/generated";
import { searchProducts } from "@/collection/graphql/products";
import { toReading } from "@/collection/graphql/useReading";
import { useCurrentCropYear } from "@/hooks/cropYear";
import { useDebouncedReport } from "@/hooks/useDebouncedReport";

export type ProductTab = "ALL" | ProductType;

/**
 * How long the typed text must rest before it becomes the search.
 */
const PAUSE = 500;
/**
 * One shared array, so an empty group is the same object on each drawing.
 */
const none: DetailedProductFragment[] = [];

interface ProductDataOptions {
  suggestedOptions?: readonly DetailedProductFragment[];
  unitType?: ProductUnitType;
}

/** The products that fit the typed text: suggested ones, those of the farm, and popular ones. */
export const useProductData = ({ suggestedOptions = none, unitType }: ProductDataOptions) => {
  const [cropYear] = useCurrentCropYear();
  const [productType, setProductType] = useState<ProductTab>("ALL");
  // Holds the settled text, not each keystroke; the setter handed out below is the delayed one.
  const [search, setSearch] = useState("");
  // With the SEED tab and "corn" this asks for types ["SEED"] without popular products. Those are
  // asked for only while nothing is searched.
  const result = useQuery(searchProducts, {
    client: marketingClient,
    fetchPolicy: "network-only",
    notifyOnNetworkStatusChange: true,
    variables: {
      popular: !search,
      search: search || null,
      sortCropYear: cropYear,
      types: productType === "ALL" ? [] : [productType],
      unitType,
    },
  });
  const { data, error, loading } = result;
  // What fits a longer text too stays in its place while the server looks for more.
  const kind = `${productType} ${unitType}`;
  // Going from "cor" to "corn" keeps the old rows while data is undefined. Changing the tab or
  // unit type changes kind, so rows of the wrong kind are dropped at once.
  const former = useRef({ data, kind });
  if (data || former.current.kind !== kind) former.current = { data, kind };
  const found = former.current.data;

  const { hasFailed, readAgain } = toReading(result);
  return {
    hasFailed,
    loading: loading || !(data || error),
    options: [
      { label: "suggested products", options: suggestedOptions },
      { label: "products used by you", options: found?.usedProducts ?? none },
      { label: "popular products", options: found?.popularProducts ?? none },
    ],
    readAgain,
    search,
    setProductType,
    setSearch: useDebouncedReport(setSearch, PAUSE),
  };
};
