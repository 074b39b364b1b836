import dayjs from "dayjs";
import type { FieldLayerFragment } from "@/collection/graphql/generated";
import { useReading } from "../../useReading";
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
  const { data, ...reading } = useReading(GET_FIELD_LAYERS, {
    fetchPolicy: "cache-first",
    skip,
    variables: { field: fieldId, type, startDate, endDate },
  });
  return {
    ...reading,
    // Apollo keeps the former answer of a query that is skipped.
    layers: (skip ? undefined : data?.layers) ?? none,
    loading: reading.isLoading || reading.isChanging,
  };
};

/** How it stands with the layers of one type. While others load, `loading` leaves what is shown. */
export type LayerState = Omit<ReturnType<typeof useFieldLayers>, "layers">;

export interface LayerOptions {
  fieldId?: number;
  skip?: boolean;
}

export interface SanitizedOptions<Layer> extends LayerOptions {
  /** Makes the layers ready to be shown. Pass the same function each time, or all are made anew. */
  sanitize: (layers: FieldLayerFragment[]) => Layer[];
}
