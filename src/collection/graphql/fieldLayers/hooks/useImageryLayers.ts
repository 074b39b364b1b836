import dayjs from "dayjs";
import { sortBy } from "lodash-es";
import { useMemo } from "react";
import type { FieldLayerFragment } from "@/collection/graphql/generated";
import { type LayerState, useFieldLayers } from "./useFieldLayers";

interface Dated {
  date?: string | Date | null;
}

export interface ImageryLayersOptions {
  fieldId?: number;
  startDate?: string;
  endDate?: string;
}

interface SanitizedOptions<Layer extends Dated> extends ImageryLayersOptions {
  /** Makes the layers ready to be shown. Pass the same function each time, or all are made anew. */
  sanitize: (layers: FieldLayerFragment[], imageType?: string) => Layer[];
  imageType?: string;
}

export interface ImageryLayers<Layer> extends LayerState {
  imageryLayers: Layer[];
}

/** Orders the pictures by second. One without a date counts as taken just now. */
const getTime = ({ date }: Dated) => dayjs(date ?? undefined).unix();

/** The satellite pictures of a field, the newest last. */
export function useImageryLayers(options: ImageryLayersOptions): ImageryLayers<FieldLayerFragment>;
export function useImageryLayers<Layer extends Dated>(
  options: SanitizedOptions<Layer>,
): ImageryLayers<Layer>;
export function useImageryLayers<Layer extends Dated>({
  endDate,
  fieldId,
  imageType,
  sanitize,
  startDate,
}: ImageryLayersOptions & Partial<SanitizedOptions<Layer>>): ImageryLayers<Dated> {
  const options = { endDate, fieldId, startDate, type: "satellite.leaf" };
  const { layers, ...state } = useFieldLayers(options);
  const imageryLayers = useMemo(
    () => sortBy<Dated>(sanitize?.(layers, imageType) ?? layers, getTime),
    [imageType, layers, sanitize],
  );
  return { ...state, imageryLayers, loading: state.isLoading };
}
