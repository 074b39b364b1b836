import { cx } from "@emotion/css";
import type { LeafletEventHandlerFn } from "leaflet";
import { type CSSProperties, type ReactNode, useEffect, useMemo, useRef, useState } from "react";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import type { MapOptions, Map as MapView, SearchResult } from "@/lib/map";
import { MapContext } from "./MapContext";
import { MapLife } from "./MapLife";
import { useControlledView } from "./useControlledView";

export type MapListener = readonly [name: string, handler: LeafletEventHandlerFn, context?: object];

interface MapCanvasProps {
  id?: string;
  /** Where the map opens. */
  defaultValue?: MapOptions;
  /** The view that the map keeps. */
  value?: MapOptions;
  on?: readonly MapListener[];
  /** Darkens the ground. */
  backdrop?: boolean;
  /** A place to go to and mark. */
  location?: SearchResult | null;
  /** The mark is taken away when it ends. */
  isSearchMode?: boolean;
  style?: CSSProperties;
  className?: string;
  /** Drawn once the map exists. */
  children?: ReactNode;
}

const middleOfTheCountry: MapOptions = { zoom: 5, center: [39.833333, -98.583333] };
const styles = kitStyleSheet.create({
  /** Controls are placed over it. */
  frame: { position: "relative" },
  /** Keeps the map's own panes below them. */
  map: { height: "100%", zIndex: 0 },
});
const fullHeight = { height: "100%" };
const nothing: readonly MapListener[] = [];

/** A map, for the components inside it to draw on and control. */
export const MapCanvas = ({
  id = "map_canvas",
  defaultValue = middleOfTheCountry,
  value,
  on = nothing,
  backdrop = false,
  location,
  isSearchMode,
  style = fullHeight,
  className,
  children,
}: MapCanvasProps) => {
  const element = useRef<HTMLDivElement>(null);
  const [map, setMap] = useState<MapView | null>(null);
  const context = useMemo(() => ({ map }), [map]);
  useControlledView(map, value);

  useEffect(() => {
    for (const [name, handler, owner] of on) map?.on(name, handler, owner);
    return () => {
      for (const [name, handler, owner] of on) map?.off(name, handler, owner);
    };
  }, [map, on]);

  useEffect(() => {
    if (location) map?.fire("search:done", location);
  }, [map, location]);

  const wasSearchMode = useRef(isSearchMode);
  useEffect(() => {
    if (wasSearchMode.current && !isSearchMode) map?.fire("search:clear");
    wasSearchMode.current = isSearchMode;
  }, [map, isSearchMode]);

  useEffect(() => map?.toggleBackdrop(backdrop), [map, backdrop]);

  return (
    <div style={style} className={cx(kitStyleSheet.css(styles.frame), className)}>
      <div id={id} ref={element} className={kitStyleSheet.css(styles.map)} />
      <MapContext value={context}>{map && children}</MapContext>
      <MapLife element={element} options={value ?? defaultValue} onChange={setMap} />
    </div>
  );
};
