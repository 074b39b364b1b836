/*
 * Draws a field and its crops as one inline SVG. The field's geometry alone sets the projection,
 * and the crops, the worked part and the shared land all pass through it, so they line up. What
 * comes later in the markup is painted on top: the field, the crops, then stripes. Stripes show
 * either the covered part, which needs a commodity, or land that two crops share, which is looked
 * for only without one.
 */
import { cx } from "@emotion/css";
import type { Geometry } from "geojson";
import { lazy, Suspense, useMemo } from "react";
import { GreyColors, getCropStylesFromColor, UIColors } from "@/components/ro-ru/colors";
import { BorderRadius } from "@/components/ro-ru/constants";
import { ErrorBoundary } from "@/components/ro-ru/feedback";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { fitShape, toPath } from "./drawShapes";
import type { ThumbnailLook } from "./FieldMapButton";
import { getCropShapes, type ThumbnailCommodity, type ThumbnailCrop } from "./getCropShapes";
import { StripedShape } from "./StripedShape";

/**
 * React's lazy expects a module with a default export, and SharedLand has a named one.
 */
const SharedLand = lazy(async () => ({ default: (await import("./SharedLand")).SharedLand }));

interface CropDrawingProps extends Required<Pick<ThumbnailLook, "height" | "width">> {
  className?: string;
  commodity?: ThumbnailCommodity;
  /** The part that work covers, in stripes of the commodity's colour. */
  covered?: Geometry | null;
  crops: readonly ThumbnailCrop[];
  geometry: Geometry;
}

/**
 * In units of the drawing. A picture of 48 by 48 leaves 38 by 38 for the field.
 */
const MARGIN = 5;

const styles = kitStyleSheet.create({
  drawing: {
    backgroundColor: GreyColors.smoke96,
    borderRadius: BorderRadius.medium,
    flex: "none",
    verticalAlign: "top",
  },
});

/**
 * Without "as const" the line join would widen to string, which the path's props don't accept.
 */
const outline = { stroke: "black", strokeLinejoin: "round", strokeOpacity: 0.7 } as const;

/**
 * A field seen from above, in its crops' colours. Hundreds of them stand in a list, so they are drawn
 * by the browser and need no map.
 */
export const CropDrawing = ({
  className,
  commodity,
  covered,
  crops,
  geometry,
  height,
  width,
}: CropDrawingProps) => {
  const project = useMemo(
    () => fitShape(geometry, { width, height, margin: MARGIN }),
    [geometry, width, height],
  );
  const shapes = getCropShapes({ commodity, crops, field: { geometry } });
  // Land can be shared only between two drawn crops, so a field with fewer never loads the code
  // that measures overlaps. With a commodity at most one crop is drawn, and there is no pair to
  // stripe.
  const mayShareLand = !commodity && crops.filter((crop) => crop.geometry).length > 1;

  return (
    <svg
      aria-hidden
      // Leaves out ponds, whichever way around they were drawn.
      fillRule="evenodd"
      className={cx(kitStyleSheet.css(styles.drawing), className)}
      height={height}
      viewBox={`0 0 ${width} ${height}`}
      width={width}
    >
      {shapes.map(({ geometry, fill }, index) => (
        <path key={index} d={toPath(geometry, project)} fill={fill} {...outline} />
      ))}
      {commodity && covered && (
        <StripedShape
          colors={[getCropStylesFromColor(commodity.color).fill, UIColors.white]}
          geometry={covered}
          project={project}
        />
      )}
      {mayShareLand && (
        <ErrorBoundary fallback={null}>
          <Suspense fallback={null}>
            <SharedLand crops={crops} project={project} />
          </Suspense>
        </ErrorBoundary>
      )}
    </svg>
  );
};
