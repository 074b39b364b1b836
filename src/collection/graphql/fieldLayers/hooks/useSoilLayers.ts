/*
 * Reads a field's soil layers through `useFieldLayers` and returns them as they came or as
 * `sanitize` made them.
 */
import { useMemo } from "react";
import type { FieldLayerFragment } from "@/collection/graphql/generated";
import {
  type LayerOptions,
  type LayerState,
  type SanitizedOptions,
  useFieldLayers,
} from "./useFieldLayers";

interface SoilLayers<Layer> extends LayerState {
  soilLayers: Layer[];
}

/** The soil survey of a field. */
export function useSoilLayers(options: LayerOptions): SoilLayers<FieldLayerFragment>;
export function useSoilLayers<Layer>(options: SanitizedOptions<Layer>): SoilLayers<Layer>;
export function useSoilLayers<Layer>({
  fieldId,
  skip,
  sanitize,
}: LayerOptions & Partial<SanitizedOptions<Layer>>) {
  const { layers, ...state } = useFieldLayers({ fieldId, skip, type: "soil.ssurgo" });
  const soilLayers = useMemo(() => sanitize?.(layers) ?? layers, [layers, sanitize]);
  // `loading` is replaced here: the shared hook counts `isChanging` in, while this one leaves it
  // out, so soils already shown needn't give way to a waiting state.
  return { ...state, loading: state.isLoading, soilLayers };
}
