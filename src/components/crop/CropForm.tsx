/*
 * Renders the inputs of a crop and reports each edit to onChange as a partial set of values. The
 * values belong to the caller; the state kept here is just whether the map is open. The number of
 * chosen fields steers the rest: a sole field can have its own area and a map, while several
 * fields disable both. Choosing fields or drawing a shape affects the acreage too, so these edits
 * pass through changeFields and changeArea first.
 */
import type { Geometry } from "geojson";
import { lazy, Suspense, useState } from "react";
import type { BasicFieldFragment, FieldCropFragment } from "@/collection/graphql/generated";
import { CommodityChooser } from "@/components/commodity";
import { FieldChooser } from "@/components/field/chooser";
import { Select, type SelectOption } from "@/components/ro-ru/choice";
import { ErrorBoundary, ErrorComponent } from "@/components/ro-ru/feedback";
import { demandValue, Form, FormGroup } from "@/components/ro-ru/form";
import { NumericInput } from "@/components/ro-ru/input";
import { useViewType } from "@/hooks";
import { type CircleFeature, getFeature, mapUtils } from "@/lib/map";
import { CropAcreageSuffix } from "./CropAcreageSuffix";
import type { CropFormValues } from "./CropFormValues";
import { CropMapFrame } from "./CropMapFrame";
import { getSoleField } from "./getSoleField";
import { UnreadCrops } from "./UnreadCrops";

interface CropFormProps extends CropFormValues {
  /** What grows on the only chosen field in the form's year. */
  fieldCrops: readonly FieldCropFragment[];
  /**
   * Commodities for which this holds are disabled in the chooser.
   */
  hasConflictingCrop: (commodityId: number) => boolean;
  immutableCropYear: boolean;
  /** Whether an outline has been begun and not closed yet. */
  isDrawing: boolean;
  /** Whether a drawn area may still change by itself. */
  isPending: boolean;
  /** Whether the form was opened for one field, which stays. */
  isSingle: boolean;
  /**
   * Puts the failure, with its button for another try, at the harvest year.
   */
  isYearUnread: boolean;
  onChange: (changes: Partial<CropFormValues>) => void;
  onDrawing: (isDrawing: boolean) => void;
  onPending: (isPending: boolean) => void;
  years: readonly SelectOption[];
}

/**
 * React's lazy expects a module with a default export, so the named one is wrapped. The import
 * starts when the map is first shown.
 */
const CropDrawHandler = lazy(async () => ({
  default: (await import("./CropDrawHandler")).CropDrawHandler,
}));

/** Another choice of fields starts with their whole land. */
const changeFields = (fields: readonly BasicFieldFragment[]): Partial<CropFormValues> => {
  // The acreage is left undefined for several fields and for a negative one: 80.4 is kept, -1 is
  // not. A field of 0 acres passes here, but the form still demands a crop area, since that has to
  // be above 0.
  const field = getSoleField(fields);
  const acreage = field && field.acreage >= 0 ? field.acreage : undefined;
  // The shape goes along with the acreage, as it was drawn for the earlier choice. A circle left
  // behind would no longer match the missing geometry.
  return { acreage, fields, geometricCircumference: null, geometry: null };
};

/**
 * A drawn geometry brings its measured acres, which replace a typed number. When the drawing is
 * cleared, the geometry is null and the acreage key is left out, so the change doesn't touch the
 * number. A shape that comes without a circle clears an earlier circle.
 */
const changeArea = (
  geometry: Geometry | null,
  circle: CircleFeature | null = null,
): Partial<CropFormValues> => ({
  geometry,
  geometricCircumference: circle,
  ...(geometry && { acreage: mapUtils.calculateAcreage(geometry) }),
});

/** What grows where, in which year and on how much land. */
export const CropForm = ({
  acreage,
  commodityId,
  cropYear,
  fieldCrops,
  fields,
  geometry,
  geometricCircumference,
  hasConflictingCrop,
  id,
  immutableCropYear,
  isDrawing,
  isPending,
  isSingle,
  isYearUnread,
  onChange,
  onDrawing,
  onPending,
  years,
}: CropFormProps) => {
  // Isn't reset when the fields change. With a second field chosen the map disappears, and it
  // returns once a sole field is left.
  const [isMapShown, setMapShown] = useState(false);
  const isPhone = useViewType() === "mobile";
  const soleField = getSoleField(fields);
  // An empty choice isn't bulk: the area can then be typed, but the map button stays disabled for
  // want of a sole field.
  const isBulk = fields.length > 1;

  // The map is keyed by the field's id, so another field mounts a new map rather than reusing one
  // set up for the old boundary. The area is demanded for a sole field alone; there an undefined,
  // empty or zero acreage counts as missing, while the typed text "12.5" is enough.
  return (
    <Form layout="flow-horizontal">
      <FormGroup label="Field" obstacle={demandValue("Field", fields.length)}>
        <FieldChooser
          hasAcreage={!isSingle}
          isDisabled={isSingle}
          onChange={(chosen) => onChange(changeFields(chosen))}
          value={fields}
        />
      </FormGroup>
      <FormGroup error={isYearUnread && <UnreadCrops year={cropYear} />} label="Harvest year">
        <Select
          block
          disabled={immutableCropYear}
          name="cropYear"
          onChange={({ target }) => onChange({ cropYear: Number(target.value) })}
          options={years}
          value={cropYear}
        />
      </FormGroup>
      {!(isBulk && isPhone) && (
        <FormGroup
          label="Crop area"
          obstacle={soleField && demandValue("Crop area", Number(acreage) > 0)}
        >
          <NumericInput
            disabled={isBulk}
            display="block"
            min={0}
            name="acreage"
            onChange={({ target }) => onChange({ acreage: target.value })}
            suffix={
              <CropAcreageSuffix
                isDisabled={!soleField || isPending}
                isMapShown={isMapShown}
                onToggle={() => setMapShown(!isMapShown)}
              />
            }
            value={acreage}
          />
        </FormGroup>
      )}
      <FormGroup label="Commodity" obstacle={demandValue("Commodity", commodityId)}>
        <CommodityChooser
          commodityId={commodityId}
          onChange={(commodity) => onChange({ commodityId: commodity.id })}
          sanitizer={(commodity) => ({
            ...commodity,
            isDisabled: hasConflictingCrop(commodity.id),
          })}
        />
      </FormGroup>
      {isMapShown && soleField && (
        <ErrorBoundary fallback={<ErrorComponent compact />}>
          <Suspense fallback={<CropMapFrame isLoading />}>
            <CropDrawHandler
              key={soleField.id}
              cropId={id}
              feature={getFeature({ geometry, geometricCircumference, id: id ?? soleField.id })}
              fieldCrops={fieldCrops}
              fieldId={soleField.id}
              onChange={(area, circle) => onChange(changeArea(area, circle))}
              onDrawing={onDrawing}
              onPending={onPending}
            />
          </Suspense>
        </ErrorBoundary>
      )}
      {isDrawing && (
        <FormGroup stretch>
          Finish drawing before you save the crop, or hide the map to do without.
        </FormGroup>
      )}
    </Form>
  );
};
