/*
 * Reads a field's yield layers, puts them in order of crop year and then lets `sanitize` make them
 * ready, if it was given.
 */
import { sortBy } from "lodash-es";
import { useMemo } from "react";
import type { FieldLayerFragment } from "@/collection/graphql/generated";
import {
  type LayerOptions,
  type LayerState,
  type SanitizedOptions,
  useFieldLayers,
} from "./useFieldLayers";

interface YieldLayers<Layer> extends LayerState {
  yieldLayers: Layer[];
}

/**
 * Infinity sorts a map without a crop or year behind the others: 2023, none, 2021 becomes 2021,
 * 2023, none.
 */
const getCropYear = ({ crop }: FieldLayerFragment) => crop?.cropYear ?? Number.POSITIVE_INFINITY;

/** The yield maps of a field, the latest crop year last. */
export function useYieldLayers(options: LayerOptions): YieldLayers<FieldLayerFragment>;
export function useYieldLayers<Layer>(options: SanitizedOptions<Layer>): YieldLayers<Layer>;
export function useYieldLayers<Layer>({
  fieldId,
  skip,
  sanitize,
}: LayerOptions & Partial<SanitizedOptions<Layer>>) {
  const { layers, ...state } = useFieldLayers({ fieldId, skip, type: "yield.512" });
  const yieldLayers = useMemo(() => {
    // Sorted before `sanitize`, whose results need not carry a crop. `sortBy` copies, so Apollo's
    // array stays untouched.
    const ordered = sortBy(layers, getCropYear);
    return sanitize?.(ordered) ?? ordered;
  }, [layers, sanitize]);
  return { ...state, loading: state.isLoading, yieldLayers };
}
