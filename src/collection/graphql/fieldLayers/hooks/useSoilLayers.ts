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
  loading: boolean;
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
  const { error, layers, loading } = useFieldLayers({ fieldId, skip, type: "soil.ssurgo" });
  const soilLayers = useMemo(() => sanitize?.(layers) ?? layers, [layers, sanitize]);
  return { error, loading: useFirstLoading({ error, loading, skip }), soilLayers };
}
