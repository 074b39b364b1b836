import type { Geometry } from "geojson";
import type { MouseEvent, ReactNode } from "react";
import { addressOf } from "@/lib/addressOf";
import { History } from "@/lib/history";
import { FieldMapButton, type ThumbnailLook } from "./FieldMapButton";

export interface ThumbnailField {
  id: number;
  geometry: Geometry | null;
}

interface FieldThumbnailProps extends ThumbnailLook {
  field: ThumbnailField;
  /** The picture of a field that has a boundary. */
  children: ReactNode;
}

/** A field's picture. Where only the place of the field is known, its boundary can be drawn from here. */
export const FieldThumbnail = ({ field, children, ...look }: FieldThumbnailProps) => {
  const drawShape = (event: MouseEvent) => {
    // The link around it leads to the field itself.
    event.preventDefault();
    History.navigate(addressOf.fieldEditor(field.id), { trigger: true });
  };

  if (!field.geometry) return <FieldMapButton {...look} />;
  if (field.geometry.type.toLowerCase() !== "point") return children;
  return (
    <FieldMapButton {...look} onClick={drawShape}>
      Draw shape
    </FieldMapButton>
  );
};
