import { CropDrawing } from "./CropDrawing";
import type { ThumbnailLook } from "./FieldMapButton";
import { FieldThumbnail, type ThumbnailField } from "./FieldThumbnail";
import type { ThumbnailCommodity, ThumbnailCrop } from "./getCropShapes";
import { withLazyRender } from "./withLazyRender";

interface CropMapImageProps extends ThumbnailLook {
  /** Shows where this one grows, in place of all crops. */
  commodity?: ThumbnailCommodity;
  crops: readonly ThumbnailCrop[];
  field: ThumbnailField;
}

/** A small picture of a field in the colours of its crops, drawn once it comes into view. */
export const CropMapImage = withLazyRender(
  ({ commodity, crops, field, height = 48, width = 48, className }: CropMapImageProps) => (
    <FieldThumbnail className={className} field={field} height={height} width={width}>
      {field.geometry && (
        <CropDrawing
          className={className}
          commodity={commodity}
          crops={crops}
          geometry={field.geometry}
          height={height}
          width={width}
        />
      )}
    </FieldThumbnail>
  ),
);
