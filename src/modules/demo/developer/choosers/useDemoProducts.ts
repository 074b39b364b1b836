import { useQuery } from "@apollo/client/react";
import { marketingClient } from "@/collection/graphql/clients";
import { searchProducts } from "@/collection/graphql/products";

const kinds = [
  { text: "Chemical", type: "CHEMICAL" },
  { text: "Fertilizer", type: "FERTILIZER" },
  { text: "Seed", type: "SEED" },
] as const;

/** A product of each kind, whatever the catalogue holds. */
export const useDemoProducts = () => {
  const { data } = useQuery(searchProducts, {
    client: marketingClient,
    // The choosers are to ask for these products by themselves.
    fetchPolicy: "no-cache",
    variables: { popular: true, types: kinds.map(({ type }) => type) },
  });
  const products = [...(data?.popularProducts ?? []), ...(data?.usedProducts ?? [])];
  return kinds.flatMap(({ text, type }) => {
    const product = products.find((each) => each.type === type);
    return product ? [{ text, id: product.id, __typename: product.__typename }] : [];
  });
};
