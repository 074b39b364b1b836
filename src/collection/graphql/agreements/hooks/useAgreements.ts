import { useQuery } from "@apollo/client/react";
import { marketingClient } from "@/collection/graphql/clients";
import { getAgreements } from "../queries/getAgreements";

/** The agreements on the given fields, or all of the farm's. */
export const useAgreements = (fields?: number[]) => {
  const { data, error, loading } = useQuery(getAgreements, {
    client: marketingClient,
    errorPolicy: "all",
    variables: { fields },
  });
  return { agreements: data?.agreements, error, loading };
};
