/*
 * Shows the fields on a map where pressing them adds or removes their crops. The starting view is
 * worked out once from the fields' outlines, then corrected inside the mounted map, where its real
 * size is known. The selection stays with the parent: a press in FieldLayer goes through
 * toggleCrop, which reports a complete new list, and the figures in the summary follow from the
 * list that comes back.
 */
import type { Geometry, GeometryCollection } from "geojson";
import { compact, sumBy } from "lodash-es";
import { useEffect, useMemo, useState } from "react";
import type {
  ChooserFieldCropFragment,
  ChooserFieldFragment,
} from "@/collection/graphql/generated";
import { MapControl, Map as MapFrame, useMap } from "@/components/map";
import { Button } from "@/components/ro-ru/button";
import { UIColors } from "@/components/ro-ru/colors";
import { Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { useFullscreenHandle } from "@/components/ro-ru/fullscreen";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { writeDecimals } from "@/lib/decimal";
import { type MapOptions, mapUtils } from "@/lib/map";
import { FieldLayer } from "./FieldLayer";

interface CropSelectionMapProps {
  fieldCrops: readonly ChooserFieldCropFragment[];
  fields: readonly ChooserFieldFragment[];
  selectedCrops: readonly ChooserFieldCropFragment[];
  /**
   * Receives the whole new selection, not just the crop that was pressed.
   */
  onCropChange: (crops: readonly ChooserFieldCropFragment[]) => void;
  onComplete: () => void;
  /** Counts pixels. */
  height?: number;
}

const styles = kitStyleSheet.create({
  frame: { position: "relative", ":fullscreen > *": { height: "100% !important" } },
  summary: {
    alignItems: "center",
    backgroundColor: "rgba(255, 255, 255, 0.85)",
    display: "flex",
    fontSize: Typography.sizes.rg,
    gap: Spacing.xsmall,
    padding: Spacing.small,
    pointerEvents: "auto",
  },
  figures: {
    "@media (max-width: 48.75em)": { display: "flex", flexDirection: "column" },
  },
  dot: { "@media (max-width: 48.75em)": { display: "none" } },
  done: { borderLeft: Borders.dark, paddingLeft: Spacing.small },
  corner: { justifyContent: "flex-end" },
  screen: { backgroundColor: UIColors.white, pointerEvents: "auto" },
});

const { css } = kitStyleSheet;

const WIDTH = 300;
/**
 * Caps the fitted zoom before one step is added, so the first view is never closer than 14.
 */
const CLOSEST = 13;
const EDGE = 8;
/**
 * Room kept free at the top when fitting, so that the summary doesn't cover fields.
 */
const SUMMARY_HEIGHT = 64;
/**
 * Used when no field has an outline. Latitude comes first here, unlike in GeoJSON positions.
 */
const middleOfTheCountry: MapOptions = { center: [39.8283, -98.5795], zoom: 12 };

/** What the given fields cover. */
const getLand = (fields: readonly ChooserFieldFragment[]): GeometryCollection | undefined => {
  // Fields without a geometry are dropped. If none remains, the result is undefined rather than an
  // empty collection, which has no bounds to fit.
  const geometries = compact(fields.map(({ geometry }) => geometry));
  return geometries.length ? { type: "GeometryCollection", geometries } : undefined;
};

const getFirstView = (land: Geometry | undefined): MapOptions => {
  if (!land) return middleOfTheCountry;
  // The map isn't mounted yet, so a fixed square stands in for its size. A fitted zoom of 10
  // becomes 11, and one of 16 is cut to 13 and becomes 14.
  const { center, zoom } = mapUtils.fitBounds(land, WIDTH, WIDTH);
  // The fitted zoom leaves so much room around the fields that most maps show them one step closer.
  return { center: [center.lat, center.lng], zoom: Math.min(zoom, CLOSEST) + 1 };
};

/** On a phone the first view may cut fields off, and then steps back. */
const WholeLand = ({ land }: { land: Geometry }) => {
  const map = useMap();
  useEffect(() => {
    // With the current zoom as the maximum, fitting can move the map or zoom out, but never zoom
    // in. At zoom 12, fields that would fit at 14 stay at 12, while fields that need 10 bring it
    // down to 10. The effect depends on land, so a new object there would move the map again.
    map.fitBounds(mapUtils.getBoundsFromGeometry(land), {
      animate: false,
      maxZoom: map.getZoom(),
      paddingBottomRight: [EDGE, EDGE],
      paddingTopLeft: [EDGE, SUMMARY_HEIGHT],
    });
  }, [land, map]);
  return null;
};

/** A map that has another size must be told. */
const SizeWatcher = ({ isFullscreen }: { isFullscreen: boolean }) => {
  const map = useMap();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the size changes with it
  useEffect(() => {
    map.invalidateSize();
  }, [isFullscreen, map]);
  return null;
};

/** Chooses crops by pressing their fields. */
export const CropSelectionMap = ({
  fieldCrops,
  fields,
  height = 500,
  onComplete,
  onCropChange,
  selectedCrops,
}: CropSelectionMapProps) => {
  // The element reference sits on the outer frame, so the map goes to full screen with its summary
  // and buttons.
  const { active, element, enter, exit } = useFullscreenHandle();
  // The initializer runs only at mounting, which keeps the view still while crops are pressed. If
  // crops are already chosen, only their fields count for the view; otherwise all fields do.
  const [{ land, view }] = useState(() => {
    const chosen = new Set(selectedCrops.map(({ field }) => field.id));
    const land = getLand(chosen.size ? fields.filter(({ id }) => chosen.has(id)) : fields);
    return { land, view: getFirstView(land) };
  });
  // These are crop ids, while the set above holds field ids. The same set is reused until the
  // selection changes.
  const chosenIds = useMemo(() => new Set(selectedCrops.map(({ id }) => id)), [selectedCrops]);

  const addCrop = (id: number) => {
    // An id that isn't among the loaded crops changes nothing, and a crop that is already chosen
    // isn't added again.
    const crop = fieldCrops.find((candidate) => candidate.id === id);
    if (crop && !chosenIds.has(id)) onCropChange([...selectedCrops, crop]);
  };
  // With crops 3 and 5 chosen, pressing 5 reports [3] and pressing 8 reports [3, 5, 8].
  const toggleCrop = (id: number) =>
    chosenIds.has(id) ? onCropChange(selectedCrops.filter((crop) => crop.id !== id)) : addCrop(id);

  return (
    <div ref={element} className={css(styles.frame)}>
      <MapFrame defaultValue={view} id="crop-selection-map" style={{ height }}>
        <SizeWatcher isFullscreen={active} />
        {land && <WholeLand land={land} />}
        <FieldLayer
          chosenIds={chosenIds}
          fieldCrops={fieldCrops}
          fields={fields}
          onToggle={toggleCrop}
        />
        <MapControl p={Spacing.xsmall} position="top">
          <div className={css(styles.summary)}>
            <div className={css(styles.figures)}>
              <span>
                Field crops: <strong>{selectedCrops.length}</strong>
              </span>
              <span className={css(styles.dot)}> · </span>
              <span>
                Area: <strong>{writeDecimals(sumBy(selectedCrops, "acreage"), 1)} ac</strong>
              </span>
            </div>
            <div className={css(styles.done)}>
              <Button color="primary" link onClick={onComplete}>
                Done
              </Button>
            </div>
          </div>
        </MapControl>
        <MapControl className={css(styles.corner)} p={Spacing.xsmall} position="top">
          {document.fullscreenEnabled && (
            <Button
              aria-label={active ? "Leave full screen" : "Full screen"}
              className={css(styles.screen)}
              icon="expand"
              onClick={() => (active ? exit() : enter())}
            />
          )}
        </MapControl>
      </MapFrame>
    </div>
  );
};
