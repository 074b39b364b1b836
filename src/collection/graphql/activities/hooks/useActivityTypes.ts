import { useQuery } from "@apollo/client/react";
import { marketingClient } from "@/collection/graphql/clients";
import { GET_ACTIVITY_TYPES_AND_CATEGORIES } from "../queries/getActivityTypes";

/** The farm's kinds of work, and the categories that they fall into. */
export const useActivityTypes = () => {
  const { data, error, loading } = useQuery(GET_ACTIVITY_TYPES_AND_CATEGORIES, {
    client: marketingClient,
  });
  return { activityTypes: data?.activityTypes, categories: data?.categories, error, loading };
};
