import { DocumentTransform } from "@apollo/client";
import { defaultCache } from "../cache";
import { GET_CURRENT_ENTERPRISE } from "../enterprise/queries/getCurrentEnterprise";
import { EnterpriseFeaturesSchema } from "../enterprise/schemas/EnterpriseFeaturesSchema";
import { readArgument } from "./readArgument";
import { resolveDirective } from "./resolveDirective";

/**
 * Until the farm has been read, it counts as having no features.
 */
const readFeatures = (): string[] =>
  defaultCache.readQuery({ query: GET_CURRENT_ENTERPRISE })?.currentEnterprise?.features ?? [];

/** Leaves out what `@requiresFeature` marks unless the farm has the feature. */
export const requiresFeatureDirective = new DocumentTransform(
  (document) =>
    resolveDirective(document, "requiresFeature", (directive) => {
      // An unknown name throws here; a missing one passes as undefined, and fails below.
      const feature = EnterpriseFeaturesSchema.validateSync(readArgument(directive, "feature"));
      return feature !== undefined && readFeatures().includes(feature);
    }),
  { getCacheKey: (document) => [document, readFeatures().join()] },
);
