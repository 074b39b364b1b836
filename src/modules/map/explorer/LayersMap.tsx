/*
 * Draws the active layer of a field on the map, along with the controls that change it.
 * `useShownLayer` holds the state: the type, the active layer and the colouring come from it, and
 * the dropdowns, the card and the gallery hand their choices back to its setters. Without an
 * active layer, the middle of the map tells either that reading failed or that there is nothing of
 * this type. The gallery joins in once there are at least two records to choose from.
 */
import type { Geometry } from "geojson";
import { Layer, MapControl, Zoom } from "@/components/map";
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { largeText, narrow } from "@/components/ro-ru/styles/mediaQueries";
import type { QueryParams } from "@/lib/query-string";
import { isNative } from "@/mobile";
import { BlankType } from "./BlankType";
import { ExplorerMap } from "./ExplorerMap";
import { FailedType } from "./FailedType";
import { GalleryFrame } from "./gallery/GalleryFrame";
import { LayerGallery } from "./gallery/LayerGallery";
import { ImageryTypeDropdown } from "./ImageryTypeDropdown";
import { LayerCard } from "./info/LayerCard";
import type { LayerLists } from "./layerTypes";
import { TypeDropdown } from "./TypeDropdown";
import { useShownLayer } from "./useShownLayer";

interface LayersMapProps {
  fieldId: number;
  geometry: Geometry;
  allLayers: LayerLists;
  defaultLayer?: QueryParams;
}

/**
 * Keeps off the paper what only serves to operate the map, such as the dropdowns and the zoom
 * buttons.
 */
const screenOnly = { "@media print": { display: "none" } };

const styles = kitStyleSheet.create({
  /** As high as the map, so that a long card scrolls. */
  overlay: { bottom: 0 },
  controls: {
    display: "flex",
    flexDirection: "column",
    gap: Spacing.regular,
    maxHeight: "100%",
    [narrow]: { width: "100%" },
  },
  dropdowns: {
    ...screenOnly,
    display: "flex",
    flex: "none",
    gap: Spacing.regular,
    justifyContent: "space-between",
    pointerEvents: "auto",
    position: "relative",
    width: "fit-content",
    [narrow]: { width: "100%" },
    [largeText]: { flexWrap: "wrap" },
  },
  middle: { color: UIColors.white, justifyContent: "center" },
  zoom: { ...screenOnly, bottom: "3em", position: "absolute", right: "1em", zIndex: 1 },
});

/** The map with one layer on it, and the choice among all others. */
export const LayersMap = ({ fieldId, geometry, allLayers, defaultLayer }: LayersMapProps) => {
  const shown = useShownLayer(allLayers, defaultLayer);
  const { activeLayer, imageryType, type } = shown;
  const { hasFailed, isLoading, readAgain, records } = shown.list;
  // While the records load, a missing layer means nothing yet, so the message in the middle waits.
  // A failed read counts as empty too, and `hasFailed` then picks the message. The type dropdown
  // is told of emptiness only without a failure, or it would call a layer missing that may well
  // exist.
  const isEmpty = !activeLayer && !isLoading;
  // Colouring concerns pictures alone: for other types its dropdown is left out and the card gets
  // undefined.
  const isImagery = type.value === "imagery";
  const { css } = kitStyleSheet;

  // The gallery's key joins type and field, as in "imagery 12". React therefore builds the gallery
  // anew when either changes, and keeps it when only the active layer does.
  return (
    <>
      <ExplorerMap backdrop={type.value !== "crops"} geometry={geometry}>
        {activeLayer && <Layer layer={activeLayer.layer} />}
        {isEmpty && (
          <MapControl className={css(styles.middle)} position="middle">
            {hasFailed ? <FailedType onRetry={readAgain} type={type} /> : <BlankType type={type} />}
          </MapControl>
        )}
        <MapControl className={css(styles.overlay)} position="top">
          <div className={css(styles.controls)}>
            <div className={css(styles.dropdowns)}>
              <TypeDropdown isEmpty={isEmpty && !hasFailed} onChange={shown.setType} value={type} />
              {isImagery && activeLayer && (
                <ImageryTypeDropdown onChange={shown.setImageryType} value={imageryType} />
              )}
            </div>
            <LayerCard
              fieldId={fieldId}
              imageryType={isImagery ? imageryType : undefined}
              isLoading={isLoading}
              layer={activeLayer}
              onImageryType={shown.setImageryType}
            />
          </div>
        </MapControl>
        {!isNative() && (
          <div className={css(styles.zoom)}>
            <Zoom />
          </div>
        )}
      </ExplorerMap>
      {/* The pictures' place is kept, so that the map stays as it is when they come. */}
      {isImagery && isLoading && <GalleryFrame />}
      {activeLayer && records.length > 1 && (
        <LayerGallery
          key={`${type.value} ${fieldId}`}
          fieldId={fieldId}
          imageryType={imageryType}
          layers={records}
          onChange={shown.setActive}
          type={type}
          value={activeLayer}
        />
      )}
    </>
  );
};
