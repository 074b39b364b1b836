import { useEffect, useRef } from "react";
import type { BasicFieldFragment } from "@/collection/graphql/generated";
import { historicalRainfall } from "./fieldRainfall";
import { refreshHistoricalRainfall } from "./refreshHistoricalRainfall";

/**
 * Asks for the rain of fields that an import or somebody else has added, or that have got their first
 * boundary. Else they would have none until tomorrow.
 */
export const useRainOfNewFields = (
  fields: readonly Pick<BasicFieldFragment, "centroid" | "id">[] = [],
) => {
  const asked = useRef(new Set<number>());
  useEffect(() => {
    const rain = historicalRainfall();
    const isNew = ({ centroid, id }: (typeof fields)[number]) =>
      centroid && rain && !rain.has(id) && !asked.current.has(id);
    const added = fields.filter(isNew);
    if (!added.length) return;
    for (const { id } of added) asked.current.add(id);
    refreshHistoricalRainfall().catch(() => {});
  }, [fields]);
};
