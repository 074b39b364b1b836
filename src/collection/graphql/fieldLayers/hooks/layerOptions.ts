import type { FieldLayerFragment } from "@/collection/graphql/generated";

export interface LayerOptions {
  fieldId?: number;
  skip?: boolean;
}

export interface SanitizedOptions<Layer> extends LayerOptions {
  /** Makes the layers ready to be shown; the same function at each drawing. */
  sanitize: (layers: FieldLayerFragment[]) => Layer[];
}
