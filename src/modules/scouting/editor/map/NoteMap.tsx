/*
 * Lets the user pick the place of a note on a full-screen map. NoteMap waits for the fields and
 * then mounts PlaceMap, which keeps the picked place in its own state. A click on a field replaces
 * that state and a drag of the pin changes its geometry; the caller hears of it through onChange
 * when Set Location is pressed. Cancelling just calls onClose, so the picked place is dropped.
 */
import type { Point } from "geojson";
import { useState } from "react";
import { useFieldData } from "@/collection/graphql/fields";
import type { BasicFieldFragment } from "@/collection/graphql/generated";
import type { NoteDraft } from "@/collection/graphql/notes";
import { useUserConfig } from "@/collection/graphql/userConfig";
import {
  Bounds,
  GeocoderSearch,
  getFarmView,
  Locate,
  MapControl,
  Map as MapFrame,
} from "@/components/map";
import { Button, CancelButton } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { LoadingWrapper } from "@/components/ro-ru/feedback";
import { Cluster } from "@/components/ro-ru/page";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { BottomBar } from "@/components/ui/bottom_bar";
import { Fullscreen } from "@/components/ui/fullscreen";
import { useCurrentEnterprise } from "@/hooks";
import { type SearchResult, toLatLng } from "@/lib/map";
import { ClickableFields } from "./ClickableFields";
import { ClickHint } from "./ClickHint";
import { NotePin } from "./NotePin";

interface NoteMapProps {
  /**
   * Gives the starting place and view. Later changes to it don't move a map that is already open.
   */
  note: NoteDraft;
  onClose: () => void;
  /** Gets the place and its field. */
  onChange: (place: { fieldId?: number | null; geometry: Point }) => void;
}

/**
 * Applies whichever centre is chosen below, be it a note, a field or the farm.
 */
const CLOSE_ZOOM = 17;

const styles = kitStyleSheet.create({
  map: {
    "& .leaflet-container, & .leaflet-interactive": { cursor: "crosshair" },
    "& .leaflet-marker-draggable": { cursor: "move" },
    // The map's own buttons stand above the bar.
    ".field-bottom-bar & .leaflet-bottom": { marginBottom: "4.5rem" },
  },
  top: { gap: Spacing.xsmall, justifyContent: "space-between" },
  tools: { display: "flex", flexWrap: "wrap", gap: Spacing.xsmall, minWidth: 0 },
  cancel: { pointerEvents: "auto", width: 180 },
  bottom: { justifyContent: "center" },
});

const PlaceMap = ({
  fields,
  note,
  onClose,
  onChange,
}: NoteMapProps & { fields: BasicFieldFragment[] }) => {
  const { currentEnterprise } = useCurrentEnterprise();
  const config = useUserConfig();
  // A click sets both parts at once, while a drag replaces the geometry and keeps fieldId.
  const [place, setPlace] = useState({ fieldId: note.fieldId, geometry: note.geometry });
  // The last search result, passed on to the map. It doesn't touch the place of the note.
  const [location, setLocation] = useState<SearchResult>();
  // Worked out once, when the map mounts. The note's own position wins, then the middle of its
  // field, then the farm's view: a note with a field but no geometry opens at the field's
  // centroid.
  const [defaultValue] = useState(() => {
    const field = fields.find(({ id }) => id === note.fieldId);
    const farm = getFarmView(config("mapBounds"), { enterprise: currentEnterprise, fields });
    const center = toLatLng(note.geometry) ?? toLatLng(field?.centroid) ?? farm.center;
    return { center, zoom: CLOSE_ZOOM };
  });
  const { css } = kitStyleSheet;
  const { fieldId, geometry } = place;
  // Only a point can be pinned. With any other geometry, or none, there is no pin and no Set
  // Location button, and Cancel stands alone at the bottom.
  const point = geometry?.type === "Point" ? geometry : undefined;

  return (
    <Fullscreen id="note-map" showBottomBar={Boolean(point)}>
      <MapFrame className={css(styles.map)} defaultValue={defaultValue} location={location}>
        <ClickableFields fields={fields} onClick={setPlace} />
        {point && (
          <NotePin onMove={(moved) => setPlace({ fieldId, geometry: moved })} point={point} />
        )}
        <MapControl className={css(styles.top)} position="top">
          <div className={css(styles.tools)}>
            <GeocoderSearch onChange={setLocation} />
            <Locate />
            <Bounds fields={fields} />
          </div>
          <ClickHint />
        </MapControl>
        {point ? (
          <BottomBar>
            <Cluster center space={Spacing.small}>
              <CancelButton onClick={onClose} />
              <Button color="primary" onClick={() => onChange({ fieldId, geometry: point })}>
                Set Location
              </Button>
            </Cluster>
          </BottomBar>
        ) : (
          <MapControl className={css(styles.bottom)} position="bottom">
            <CancelButton className={css(styles.cancel)} onClick={onClose} />
          </MapControl>
        )}
      </MapFrame>
    </Fullscreen>
  );
};

/** A map over the page, on which the place of a note is set by a click on a field. */
export const NoteMap = (props: NoteMapProps) => {
  const { fields, loading } = useFieldData();
  // PlaceMap chooses its centre once, so mounting it before the fields are there would miss the
  // field's centroid. When fields are already known, a further loading must not unmount the map,
  // or the place picked so far would be lost. If loading ends without fields, the map opens with
  // an empty list.
  if (loading && !fields) return <LoadingWrapper />;
  return <PlaceMap {...props} fields={fields ?? []} />;
};
