/*
 * Joins two sources: the `Products` collection gives the ids, and a query gives their details, of
 * which the non-public ones are kept. Without ids the query is skipped and the collection's own
 * state is reported.
 */
import { sortBy, uniq } from "lodash-es";
import { useEffect } from "react";
import { getProducts } from "@/collection/graphql/products";
import { useReading } from "@/collection/graphql/useReading";
import { Products } from "@/collection/products";
import { useCollectionChanges } from "@/hooks";

const collections = [Products];

/** The collection itself remembers that it could not be read. */
const readCollection = () => Products.fetch().catch(() => {});

/** The inputs that the farm has described by itself, by their names. */
export const useOwnProducts = () => {
  useCollectionChanges(collections);
  useEffect(() => {
    void readCollection();
  }, []);

  // The default sort compares as text, so 10 comes before 9; equal ids still give equal variables.
  const productIds = uniq(Products.models.map(({ id }) => Number(id))).sort();
  const isEmpty = productIds.length === 0;
  const { data, hasFailed, readAgain } = useReading(getProducts, {
    skip: isEmpty,
    variables: { productIds },
  });
  if (isEmpty) {
    // `false` means read, `true` means failed, and anything else counts as still loading.
    const hasRead = Products.isUnread === false;
    return {
      data: hasRead ? [] : undefined,
      hasFailed: Products.isUnread === true,
      readAgain: readCollection,
    };
  }
  const own = data?.products.filter((product) => !product.public);
  return { data: own && sortBy(own, "name"), hasFailed, readAgain };
};
