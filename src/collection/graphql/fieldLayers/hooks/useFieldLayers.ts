import { useQuery } from "@apollo/client/react";
import dayjs from "dayjs";
import { useState } from "react";
import { marketingClient } from "@/collection/graphql/clients";
import type { FieldLayerFragment } from "@/collection/graphql/generated";
import { GET_FIELD_LAYERS } from "../queries/getFieldLayers";

interface FieldLayersOptions {
  fieldId?: number;
  type: string;
  startDate?: string;
  /** Without an end, the layers up to today are asked for. */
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
  const { data, error, loading, previousData, refetch } = useQuery(GET_FIELD_LAYERS, {
    client: marketingClient,
    skip,
    variables: { field: fieldId, type, startDate, endDate },
  });
  const shown = loading ? (data ?? previousData) : data;
  // Apollo keeps the former answer of a query that is skipped.
  return {
    error,
    isWaiting: loading && !data,
    layers: (skip ? undefined : shown?.layers) ?? none,
    loading,
    /** Asks again for exactly these layers. */
    readAgain: (): Promise<unknown> => refetch(),
  };
};

export interface LayerOptions {
  fieldId?: number;
  skip?: boolean;
}

export interface SanitizedOptions<Layer> extends LayerOptions {
  /** Makes the layers ready to be shown. Pass the same function each time, or all are made anew. */
  sanitize: (layers: FieldLayerFragment[]) => Layer[];
}

interface Reading {
  error?: Error;
  loading: boolean;
  skip?: boolean;
}

/** True until something was loaded, also after a failure: later waits leave what is shown. */
export const useFirstLoading = ({ error, loading, skip = false }: Reading): boolean => {
  const [wasLoaded, setWasLoaded] = useState(false);
  if (!loading && !skip && wasLoaded !== !error) setWasLoaded(!error);
  return loading && !wasLoaded;
};
