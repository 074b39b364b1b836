/*
 * Queries the kinds of work and their categories and hands the result to a component as its data
 * prop.
 */
import { useQuery } from "@apollo/client/react";
import type { ComponentType } from "react";
import { marketingClient } from "@/collection/graphql/clients";
import { GET_ACTIVITY_TYPES_AND_CATEGORIES } from "../queries/getActivityTypes";

const useActivityTypes = () => {
  const { data, error, loading } = useQuery(GET_ACTIVITY_TYPES_AND_CATEGORIES, {
    client: marketingClient,
  });
  // Both lists are undefined until an answer has come, so components must allow for that and look
  // at loading or error.
  return { activityTypes: data?.activityTypes, categories: data?.categories, error, loading };
};

export interface ActivityTypesProps {
  data: ReturnType<typeof useActivityTypes>;
}

/** Gives a component the farm's kinds of work, and the categories that they fall into. */
export const withActivityTypes = <Props extends object>(
  Component: ComponentType<Props & ActivityTypesProps>,
) => {
  const WithActivityTypes = (props: Props) => <Component {...props} data={useActivityTypes()} />;
  return WithActivityTypes;
};
