import type { Geometry } from "geojson";
import type { LeafletEventHandlerFnMap } from "leaflet";
import {
  type ReactNode,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from "react";
import type { CheckedShape } from "@/lib/map";
import { ControlButton } from "../boundary/ControlButton";
import { getBounds, reportChange } from "../drawing";
import { Layer } from "../Layer";
import { useMap } from "../MapContext";
import { MapControl } from "../MapControl";
import { Clus } from "./Clus";

/** Further out, outlines are neither loaded nor shown. */
export const CLU_ZOOM_LEVEL = 14;

interface ClusLayerProps {
  /** What is picked so far. */
  geometry?: Geometry | null;
  onSelect: (geometry: Geometry | null) => void;
  onEdit: () => void;
  /** Tells which fields a shape overlaps; it is picked all the same. */
  sanitizeLayer: (geometry: Geometry | null) => Pick<CheckedShape, "message" | "temporaryFeatures">;
  /** True while a pick waits for its notice and isn't reported yet. */
  onPending?: (isPending: boolean) => void;
  /** The farm's own fields, which are always shown. */
  children?: ReactNode;
}

/** Lets the user pick a boundary from known outlines. */
export const ClusLayer = ({
  geometry,
  onSelect,
  onEdit,
  sanitizeLayer,
  onPending,
  children,
}: ClusLayerProps) => {
  const map = useMap();
  const [clus] = useState(() => new Clus());
  const minZoom = useRef(0);
  const [isNear, setNear] = useState(map.getZoom() >= CLU_ZOOM_LEVEL);
  const stopWaiting = useRef<() => void>(undefined);

  const select = useEffectEvent((picked: Geometry | null) => {
    stopWaiting.current?.();
    const tell = () => onSelect(picked);
    stopWaiting.current = reportChange(map, sanitizeLayer(picked), tell, onPending);
  });

  const fitShape = useEffectEvent(() => {
    if (!geometry) {
      // A pick that waits for its notice has been given up with the others.
      stopWaiting.current?.();
      clus.reset();
      map.setMinZoom(minZoom.current);
      return;
    }
    // First, so that the outlines stay in view.
    map.setMinZoom(CLU_ZOOM_LEVEL);
    const [bounds, paddingBottomRight] = getBounds(geometry);
    map.fitBounds(bounds, { paddingBottomRight });
  });

  // In a layout effect: drawing, which takes turns with this, reads and restores the view in one too.
  useLayoutEffect(() => {
    const firstMinZoom = map.getMinZoom();
    minZoom.current = firstMinZoom;
    return () => {
      map.setMinZoom(firstMinZoom);
    };
  }, [map]);

  useEffect(() => {
    const followZoom = () => setNear(map.getZoom() >= CLU_ZOOM_LEVEL);
    followZoom();
    const events: LeafletEventHandlerFnMap = {
      moveend: followZoom,
      "clu:selected": (selection) => select(selection.geometry),
      "clu:cancelled": () => select(null),
    };
    map.on(events);
    return () => {
      stopWaiting.current?.();
      map.off(events);
    };
  }, [map]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each new shape is fitted
  useEffect(() => {
    fitShape();
    const onTurn = () => fitShape();
    window.addEventListener("orientationchange", onTurn);
    return () => window.removeEventListener("orientationchange", onTurn);
  }, [geometry]);

  return (
    <>
      {isNear && <Layer layer={clus} />}
      {children}
      {isNear && geometry && (
        <MapControl position="top" style={{ justifyContent: "flex-end" }}>
          <ControlButton label="Edit Shape" onClick={onEdit} />
        </MapControl>
      )}
    </>
  );
};
