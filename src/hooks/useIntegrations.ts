import { useQuery } from "@apollo/client/react";
import { marketingClient } from "@/collection/graphql/clients";
import { GET_INTEGRATIONS } from "@/collection/graphql/integrations";
import { usePermissions } from "./usePermissions";

/** The farm's connections; absent until loaded and for people who may not see them. */
export const useIntegrations = () => {
  const { canRead } = usePermissions();
  const { data, loading } = useQuery(GET_INTEGRATIONS, {
    client: marketingClient,
    skip: !canRead("integrations"),
  });
  return { integrations: data?.integrations, loading };
};
