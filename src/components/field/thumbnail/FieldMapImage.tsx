/*
 * Puts a Leaflet map with the caller's layer and stripes where the field's picture goes.
 * FieldThumbnail has the last word: for a field that is only a point it shows a pin in place of
 * the map, which then never mounts.
 */
import type { Layer } from "leaflet";
import { BasicFieldMap } from "@/components/field/map";
import type { StripePattern } from "@/lib/map";
import type { ThumbnailLook } from "./FieldMapButton";
import { FieldThumbnail, type ThumbnailField } from "./FieldThumbnail";

interface FieldMapImageProps extends ThumbnailLook {
  field: ThumbnailField;
  layer: Layer;
  pattern?: StripePattern;
}

/** A small map of a field with a layer of the caller's. */
export const FieldMapImage = ({
  className,
  field,
  height = 48,
  width = 48,
  layer,
  pattern,
}: FieldMapImageProps) => (
  <FieldThumbnail className={className} field={field} height={height} width={width}>
    {field.geometry && (
      <BasicFieldMap
        className={className}
        geometry={field.geometry}
        layer={layer}
        pattern={pattern}
        style={{ height, width }}
      />
    )}
  </FieldThumbnail>
);
