import { useQuery } from "@apollo/client/react";
import { marketingClient } from "@/collection/graphql/clients";
import { GET_INTEGRATIONS } from "@/collection/graphql/integrations";
import { usePermissions } from "./usePermissions";

/** The farm's connections; absent until loaded and for people who may not see them. */
export const useIntegrations = () => {
  const { canRead } = usePermissions();
  const skip = !canRead("integrations");
  const { data, loading } = useQuery(GET_INTEGRATIONS, { client: marketingClient, skip });
  // Apollo keeps the former answer of a query that is skipped.
  return { integrations: skip ? undefined : data?.integrations, loading };
};
