import { useQuery } from "@apollo/client/react";
import { marketingClient } from "@/collection/graphql/clients";
import { GET_ACTIVITY_TYPES_AND_CATEGORIES } from "../queries/getActivityTypes";

/** The farm's kinds of work, and the categories that they fall into. */
export const useActivityTypes = () => {
  const { data, error, loading, refetch } = useQuery(GET_ACTIVITY_TYPES_AND_CATEGORIES, {
    client: marketingClient,
  });
  const { activityTypes, categories } = data ?? {};
  return { activityTypes, categories, error, loading, refetch };
};
