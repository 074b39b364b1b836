import { cx } from "@emotion/css";
import type { Geometry } from "geojson";
import { Layer } from "leaflet";
import { type CSSProperties, useEffect, useRef, useState } from "react";
import { UIColors } from "@/components/ro-ru/colors";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useIsInView } from "@/hooks";
import { GeoJsonLayer, type MapOptions, mapUtils, type StripePattern } from "@/lib/map";
import { useThumbnailMap } from "./useThumbnailMap";

interface BasicFieldMapProps<Source> {
  geometry: Geometry;
  centroid?: Geometry | null;
  /** The map layer to show, or what `computeLayer` makes it from. */
  layer?: Source | null;
  /** Makes the layer once it is about to be seen. */
  computeLayer?: (isVisible: boolean, layer: Source, type?: string) => Layer | null | undefined;
  /** Handed to `computeLayer`. */
  type?: string;
  /** Fills the land that two crops share. */
  pattern?: StripePattern;
  /** Darkens the ground. */
  backdrop?: boolean;
  zoom?: number;
  onClick?: () => void;
  style?: CSSProperties;
  className?: string;
}

interface Shown<Source> {
  source?: Source | null;
  type?: string;
  pattern?: StripePattern;
  overlay: Layer | null;
}

const styles = kitStyleSheet.create({
  box: { display: "block", height: "20rem", position: "relative", zIndex: 0 },
  map: { height: "100%" },
  button: {
    background: "none",
    border: 0,
    cursor: "pointer",
    height: "100%",
    left: 0,
    position: "absolute",
    top: 0,
    width: "100%",
    zIndex: 1000,
    // Inside, as the boxes around thumbnails cut off what lies outside.
    ":focus-visible": { outline: `3px solid ${UIColors.primary}`, outlineOffset: "-3px" },
  },
});

const toOverlay = <Source,>({ layer, computeLayer, type }: BasicFieldMapProps<Source>) => {
  const overlay = computeLayer && layer ? computeLayer(true, layer, type) : layer;
  return overlay instanceof Layer ? overlay : null;
};

const getOptions = (
  { geometry, centroid, zoom }: Pick<BasicFieldMapProps<unknown>, "geometry" | "centroid" | "zoom">,
  overlay: Layer,
): MapOptions => ({
  center:
    centroid?.type === "Point" ? [centroid.coordinates[1], centroid.coordinates[0]] : undefined,
  isLayerOnly: overlay instanceof GeoJsonLayer && overlay.isLayerOnly,
  maxBounds: mapUtils.getMaxBounds(geometry),
  zoom,
});

/**
 * A small still map of one field. It is made when it first comes into view, and what changes while it
 * is out of view waits.
 */
export const BasicFieldMap = <Source,>(props: BasicFieldMapProps<Source>) => {
  const { layer: source, type, pattern, backdrop = false, onClick, style, className } = props;
  const [observe, isInView] = useIsInView("10px");
  const box = useRef<HTMLDivElement>(null);
  const [shown, setShown] = useState<Shown<Source>>({ overlay: null });
  const [options, setOptions] = useState<MapOptions | null>(null);

  const isOutdated = shown.source !== source || shown.type !== type || shown.pattern !== pattern;
  if (isInView && isOutdated) {
    const overlay = toOverlay(props);
    setShown({ source, type, pattern, overlay });
    if (overlay && !options) setOptions(getOptions(props, overlay));
  }

  const map = useThumbnailMap(box, options, { layer: shown.overlay, pattern: shown.pattern });
  useEffect(() => map?.toggleBackdrop(backdrop), [map, backdrop]);

  return (
    <div ref={observe} className={cx(kitStyleSheet.css(styles.box), className)} style={style}>
      <div ref={box} className={kitStyleSheet.css(styles.map)} />
      {onClick && (
        <button
          type="button"
          aria-label="Open map"
          className={kitStyleSheet.css(styles.button)}
          onClick={onClick}
        />
      )}
    </div>
  );
};
