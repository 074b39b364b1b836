import { useMemo } from "react";
import type { FieldLayerFragment } from "@/collection/graphql/generated";
import {
  type LayerOptions,
  type SanitizedOptions,
  useFieldLayers,
  useFirstLoading,
} from "./useFieldLayers";

interface SoilLayers<Layer> {
  /** Why the survey could not be read. */
  error?: Error;
  /** This field's layers are still to come: those at hand are of the field before. */
  isWaiting: boolean;
  loading: boolean;
  readAgain: () => Promise<unknown>;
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
  const { layers, loading, ...state } = useFieldLayers({ fieldId, skip, type: "soil.ssurgo" });
  const soilLayers = useMemo(() => sanitize?.(layers) ?? layers, [layers, sanitize]);
  return { ...state, loading: useFirstLoading({ ...state, loading, skip }), soilLayers };
}
