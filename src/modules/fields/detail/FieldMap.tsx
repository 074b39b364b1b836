/*
 * Shows a field's map coloured by the year's crops, with buttons that depend on the kind of
 * geometry and the view. Without a geometry there is only an invitation to draw a boundary. A bare
 * point gets the map but no buttons, a real boundary gets an Edit button over the map, and on
 * mobile two buttons below it. Pressing the map itself opens the field on the large map.
 */
import { useYearFieldCrops } from "@/collection/graphql/fieldCrops";
import type { BasicFieldFragment } from "@/collection/graphql/generated";
import { BlankDetail } from "@/components/field/detail";
import { BasicFieldMap } from "@/components/field/map";
import { useCropLayer } from "@/components/field/utils";
import { Button } from "@/components/ro-ru/button";
import { BorderRadius, Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { addressOf } from "@/lib/addressOf";
import { History } from "@/lib/history";
import { navigateToPoint } from "@/mobile";

interface FieldMapProps {
  field: BasicFieldFragment;
  isMobile: boolean;
  year: number;
}

const styles = kitStyleSheet.create({
  box: { position: "relative" },
  // Above the map, whose own layers reach up to 1000.
  edit: { position: "absolute", right: Spacing.xsmall, top: Spacing.xsmall, zIndex: 1001 },
  buttons: {
    display: "flex",
    flexWrap: "wrap",
    gap: Spacing.small,
    justifyContent: "space-between",
    marginTop: Spacing.regular,
  },
});

/**
 * Kept outside the component so that the map gets the same object on every render.
 */
const mapStyle = { borderRadius: BorderRadius.medium, overflow: "hidden", touchAction: "auto" };

const navigateTo = ({ centroid, name }: BasicFieldFragment) => {
  // Without a centroid, or with one that isn't a Point, pressing the button does nothing.
  if (centroid?.type !== "Point") return;
  // Longitude comes first in the coordinates, so they are named here before being passed on.
  const [longitude, latitude] = centroid.coordinates;
  navigateToPoint({ latitude, longitude, name });
};

/** The field with its crops from above, and the ways to its boundary. */
export const FieldMap = ({ field, isMobile, year }: FieldMapProps) => {
  // Both hooks run before the check for a geometry, since React doesn't allow hooks to be skipped
  // between renders.
  const { getYearCropsForField } = useYearFieldCrops(year);
  const { layer, pattern } = useCropLayer({ crops: getYearCropsForField(field.id), field });
  const { centroid, geometry, id } = field;
  const editUrl = addressOf.fieldEditor(id);
  const { css } = kitStyleSheet;

  if (!geometry) {
    return (
      <div className={css(styles.box)}>
        <BlankDetail href={addressOf.fieldEditor(id)}>
          This field has no boundary yet
          <span>Add Boundaries</span>
        </BlankDetail>
      </div>
    );
  }
  // Ignores case, so "Point" and "point" both count as having no boundary.
  const hasBoundary = geometry.type.toLowerCase() !== "point";
  return (
    <div className={css(styles.box)}>
      <BasicFieldMap
        centroid={centroid}
        geometry={geometry}
        layer={layer}
        onClick={() => History.navigate(addressOf.fieldOnMap(id), { trigger: true })}
        pattern={pattern}
        style={mapStyle}
      />
      {hasBoundary && !isMobile && (
        <Button className={css(styles.edit)} color="secondary" href={editUrl}>
          Edit
        </Button>
      )}
      {hasBoundary && isMobile && (
        <div className={css(styles.buttons)}>
          <Button color="primary" hollow lightWeight onClick={() => navigateTo(field)}>
            Start Navigation
          </Button>
          <Button color="primary" hollow href={editUrl} lightWeight>
            Edit Boundary
          </Button>
        </div>
      )}
    </div>
  );
};
