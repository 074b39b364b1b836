import { sortBy } from "lodash-es";
import { useMemo } from "react";
import type { FieldLayerFragment } from "@/collection/graphql/generated";
import {
  type LayerOptions,
  type SanitizedOptions,
  useFieldLayers,
  useFirstLoading,
} from "./useFieldLayers";

interface YieldLayers<Layer> {
  /** Why the maps could not be read. */
  error?: Error;
  /** This field's layers are still to come: those at hand are of the field before. */
  isWaiting: boolean;
  loading: boolean;
  readAgain: () => Promise<unknown>;
  yieldLayers: Layer[];
}

const getCropYear = ({ crop }: FieldLayerFragment) => crop?.cropYear ?? Number.POSITIVE_INFINITY;

/** The yield maps of a field, the latest crop year last. */
export function useYieldLayers(options: LayerOptions): YieldLayers<FieldLayerFragment>;
export function useYieldLayers<Layer>(options: SanitizedOptions<Layer>): YieldLayers<Layer>;
export function useYieldLayers<Layer>({
  fieldId,
  skip,
  sanitize,
}: LayerOptions & Partial<SanitizedOptions<Layer>>) {
  const { layers, loading, ...state } = useFieldLayers({ fieldId, skip, type: "yield.512" });
  const yieldLayers = useMemo(() => {
    const ordered = sortBy(layers, getCropYear);
    return sanitize?.(ordered) ?? ordered;
  }, [layers, sanitize]);
  return { ...state, loading: useFirstLoading({ ...state, loading, skip }), yieldLayers };
}
