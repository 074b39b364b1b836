import type { Geometry } from "geojson";
import type { MouseEvent, ReactNode } from "react";
import { UIColors } from "@/components/ro-ru/colors";
import { Icon } from "@/components/ro-ru/icon";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { addressOf } from "@/lib/addressOf";
import { History } from "@/lib/history";
import { FieldMapButton, type ThumbnailLook } from "./FieldMapButton";

export interface ThumbnailField {
  id: number;
  geometry: Geometry | null;
}

interface FieldThumbnailProps extends ThumbnailLook {
  /** Whether the page may be left to draw a missing boundary. */
  canDraw?: boolean;
  field: ThumbnailField;
  /** The picture of a field that has a boundary. */
  children: ReactNode;
}

const styles = kitStyleSheet.create({ pin: { color: UIColors.medium, height: 20, width: 20 } });

/** A field's picture, or a pin where only the place of the field is known. */
export const FieldThumbnail = ({ canDraw, field, children, ...look }: FieldThumbnailProps) => {
  const drawShape = (event: MouseEvent) => {
    // The link around it leads to the field itself.
    event.preventDefault();
    History.navigate(addressOf.fieldEditor(field.id), { trigger: true });
  };

  if (!field.geometry) return <FieldMapButton {...look} />;
  if (field.geometry.type.toLowerCase() !== "point") return children;
  if (!canDraw) {
    return (
      <FieldMapButton {...look}>
        <Icon icon="mapPin" className={kitStyleSheet.css(styles.pin)} />
      </FieldMapButton>
    );
  }
  return (
    <FieldMapButton {...look} onClick={drawShape}>
      Draw shape
    </FieldMapButton>
  );
};
