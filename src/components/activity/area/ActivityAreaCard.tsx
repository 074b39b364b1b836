/*
 * Shows the worked part of a crop and lets the user change it by typing acres or drawing on a map.
 * The area itself belongs to the parent: typed text, drawn shapes and resets all go up through
 * `onChange` and come back as props. The only state held here is a copy of the area from when the
 * map was opened, which also tells whether it is open.
 */
import type { Geometry } from "geojson";
import { lazy, Suspense, useState } from "react";
import type { BasicFieldFragment, FieldCropFragment } from "@/collection/graphql/generated";
import { CropMapFrame } from "@/components/crop/CropMapFrame";
import { CropMapImage } from "@/components/field/thumbnail";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { ErrorBoundary, ErrorComponent } from "@/components/ro-ru/feedback";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { formatHundredths, formatWhole, nameMany } from "@/lib/format";
import type { CircleFeature } from "@/lib/map";
import { calculateAcreage } from "@/lib/map/geometry/acreage";
import { describeCrop } from "../describeCrop";
import type { ActivityBulkAttributes } from "../form/ActivityFormData";
import { readAcres } from "../form/prepareActivityForSave";
import { styles as activityStyles } from "../styles";
import { AcreageMapControl } from "./AcreageMapControl";

interface ActivityAreaCardProps extends ActivityBulkAttributes {
  /** The crop with its shape, once that is known. */
  drawnCrop?: FieldCropFragment;
  /**
   * Without a field there is no picture, no share of its area and no map.
   */
  field?: BasicFieldFragment;
  /**
   * Gets only the attributes that change, so the parent must merge them into the rest.
   */
  onChange: (changes: Partial<ActivityBulkAttributes>) => void;
}

/**
 * `lazy` wants a default export, hence the wrapping. The drawing code is loaded when the map is
 * first opened.
 */
const ActivityAreaDrawHandler = lazy(async () => ({
  default: (await import("./ActivityAreaDrawHandler")).ActivityAreaDrawHandler,
}));

const styles = kitStyleSheet.create({
  row: { alignItems: "center", display: "flex", flexWrap: "wrap", rowGap: Spacing.small },
  text: { flex: "1 1 14rem", minWidth: 0, overflowWrap: "anywhere" },
  acres: { fontWeight: Typography.weights.bold },
});

const hasPolygon = (shape?: Geometry | null) =>
  shape?.type === "Polygon" || shape?.type === "MultiPolygon";

/** How much of one crop is worked, as a number or drawn on a map. */
export const ActivityAreaCard = ({
  drawnCrop,
  field,
  onChange,
  ...attributes
}: ActivityAreaCardProps) => {
  const { acreage, crop, geometricCircumference, geometry } = attributes;
  /** The area as it was when the map was opened. */
  const [areaBefore, setAreaBefore] = useState<Partial<ActivityBulkAttributes>>();

  // Both crop and field must be there, but one outline is enough: the map falls back to the
  // field's where the crop has none.
  const canDraw = drawnCrop && field && [drawnCrop, field].some((one) => hasPolygon(one.geometry));
  // The acreage may be typed text, so it is read as a number before it is compared or divided.
  const acres = readAcres(acreage);
  const { css } = kitStyleSheet;

  // Forgets the copy but keeps what was drawn, so closing the map accepts the drawing.
  const closeMap = () => setAreaBefore(undefined);
  const toggleMap = () =>
    setAreaBefore(areaBefore ? undefined : { acreage, geometricCircumference, geometry });
  // Acreage, circle and shape go back together, as restoring only some would leave acres that
  // don't match the shape.
  const cancelDrawing = () => {
    if (areaBefore) onChange(areaBefore);
    closeMap();
  };
  /** Without a shape the whole crop is worked. */
  const changeArea = (area: Geometry | null, circle: CircleFeature | null = null) =>
    onChange({
      acreage: area ? calculateAcreage(area) : crop.acreage,
      geometricCircumference: circle,
      geometry: area,
    });

  // The share needs a field of more than zero acres, which also avoids dividing by zero: 40 of 160
  // acres show as 25%. Focusing the number box closes the map, and typing there changes the acres
  // but not the shape. A box left empty is filled again from the drawn shape or, without one, from
  // the whole crop.
  return (
    <>
      <div className={css(styles.row)}>
        {field && (
          <CropMapImage
            className={css(activityStyles.mapImage)}
            commodity={drawnCrop?.commodity}
            covered={geometry}
            crops={drawnCrop?.geometry ? [drawnCrop] : []}
            field={field}
          />
        )}
        <div className={css(styles.text)}>
          {acres > 0 && (
            <div className={css(activityStyles.optionHeader, styles.acres)}>
              {formatHundredths(acres)} {nameMany(acres, "acre")}
            </div>
          )}
          {field && field.acreage > 0 && (
            <div className={css(activityStyles.optionHeader)}>
              {formatWhole((100 * acres) / field.acreage)}% of field area ·{" "}
              {formatHundredths(field.acreage)} ac total
            </div>
          )}
          <div className={css(activityStyles.optionSubText)}>{describeCrop(crop)}</div>
        </div>
        <AcreageMapControl
          isMapDisabled={!canDraw}
          isMapShown={areaBefore !== undefined}
          onChange={(text) => onChange({ acreage: text })}
          onFocus={closeMap}
          onLeftEmpty={() =>
            onChange({ acreage: geometry ? calculateAcreage(geometry) : crop.acreage })
          }
          onMapButtonClick={toggleMap}
          value={acreage}
        />
      </div>
      {areaBefore && canDraw && (
        <ErrorBoundary fallback={<ErrorComponent compact />}>
          <Suspense fallback={<CropMapFrame isLoading />}>
            <ActivityAreaDrawHandler
              crop={drawnCrop}
              field={field}
              geometricCircumference={geometricCircumference}
              geometry={geometry}
              isDrawing={attributes.isDrawing}
              onCancel={cancelDrawing}
              onChange={changeArea}
              onDrawing={(isDrawing) => onChange({ isDrawing })}
              onUpdate={closeMap}
            />
          </Suspense>
        </ErrorBoundary>
      )}
    </>
  );
};
