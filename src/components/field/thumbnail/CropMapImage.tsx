import type { Geometry } from "geojson";
import { CropDrawing } from "./CropDrawing";
import type { ThumbnailLook } from "./FieldMapButton";
import { FieldThumbnail, type ThumbnailField } from "./FieldThumbnail";
import type { ThumbnailCommodity, ThumbnailCrop } from "./getCropShapes";
import { withLazyRender } from "./withLazyRender";

interface CropMapImageProps extends ThumbnailLook {
  /** Offers to draw the boundary of a field without one, which leaves the page. */
  canDraw?: boolean;
  /** Shows where this one grows, in place of all crops. */
  commodity?: ThumbnailCommodity;
  /** The part that work covers, in stripes of the commodity's colour. */
  covered?: Geometry | null;
  crops: readonly ThumbnailCrop[];
  field: ThumbnailField;
}

/** A small picture of a field in the colours of its crops, drawn once it comes into view. */
export const CropMapImage = withLazyRender(
  ({ canDraw, field, height = 48, width = 48, className, ...shapes }: CropMapImageProps) => (
    <FieldThumbnail {...{ canDraw, className, field, height, width }}>
      {field.geometry && (
        <CropDrawing
          {...shapes}
          className={className}
          geometry={field.geometry}
          height={height}
          width={width}
        />
      )}
    </FieldThumbnail>
  ),
);
