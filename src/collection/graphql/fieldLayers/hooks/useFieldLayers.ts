import { useQuery } from "@apollo/client/react";
import dayjs from "dayjs";
import { marketingClient } from "@/collection/graphql/clients";
import type { FieldLayerFragment } from "@/collection/graphql/generated";
import { GET_FIELD_LAYERS } from "../queries/getFieldLayers";

interface FieldLayersOptions {
  fieldId?: number;
  type: string;
  startDate?: string;
  /** Today, unless given. */
  endDate?: string;
  skip?: boolean;
}

const none: FieldLayerFragment[] = [];

/** The layers of a field. While another field's load, the former stay; they go when that fails. */
export const useFieldLayers = ({
  endDate = dayjs().format("YYYY-MM-DD"),
  fieldId,
  skip = false,
  startDate,
  type,
}: FieldLayersOptions) => {
  const { data, loading, previousData } = useQuery(GET_FIELD_LAYERS, {
    client: marketingClient,
    skip,
    variables: { field: fieldId, type, startDate, endDate },
  });
  const shown = loading ? (data ?? previousData) : data;
  // Apollo keeps the former answer of a query that is skipped.
  return { layers: (skip ? undefined : shown?.layers) ?? none, loading };
};
