import { useSuspenseQuery } from "@apollo/client/react";
import { type ReactNode, useEffect, useEffectEvent, useState } from "react";
import { getBasicFieldsData } from "@/collection/graphql/fields";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { Fullscreen } from "@/components/ui/fullscreen";
import { getArea, type SearchResult } from "@/lib/map";
import { CLU_SELECT_FIELD_DRAW_PRESS } from "@/lib/metrics";
import type { DrawTool } from "../drawing";
import { MapCanvas } from "../MapCanvas";
import { BoundaryEditor } from "./BoundaryEditor";
import { CursorTracker } from "./CursorTracker";
import type { FieldDraft } from "./FieldDraft";
import { FieldForm } from "./FieldForm";
import { HelpBar } from "./HelpBar";
import { PickingControls } from "./PickingControls";
import { useSavedView } from "./useSavedView";

interface AddMapProps {
  data?: FieldDraft;
  /** It is the farm's first field. */
  firstTime?: boolean;
  isSaving: boolean;
  /** False while the page explains the map. */
  ready?: boolean;
  /** Starts over as soon as it turns true. */
  clearMap?: boolean;
  /** Drawn over the map. */
  children?: ReactNode;
  onChange: (change: Partial<FieldDraft>) => void;
  onSave: () => void;
  /** Forgets the draft. */
  onReset: () => void;
  /** Leaves the page. */
  onExit?: () => void;
}

const styles = kitStyleSheet.create({
  // The map's own buttons stand above the bar.
  map: { ".field-bottom-bar & .leaflet-bottom": { marginBottom: "4.5rem" } },
  // On a phone the form and the hints lie there.
  covered: { "@media (max-width: 1000px)": { "& .leaflet-bottom": { display: "none" } } },
  // What is changed while the field is on its way would not be stored.
  still: { "&&& .leaflet-container *": { pointerEvents: "none" } },
});

/** The map on which a field's boundary is picked or drawn, with the form that names the field. */
export const AddMap = ({
  data = {},
  firstTime = false,
  isSaving,
  ready = true,
  clearMap = false,
  children,
  onChange,
  onSave,
  onReset,
  onExit,
}: AddMapProps) => {
  const { id, acreage, geometry } = data;
  const { defaultValue, listeners, zoom } = useSavedView(geometry);
  const { fields } = useSuspenseQuery(getBasicFieldsData).data;
  /** None while the user picks from known shapes. */
  const [drawTool, setDrawTool] = useState<DrawTool | null>(geometry ? "Polygon" : null);
  const [location, setLocation] = useState<SearchResult>();
  const [isPending, setPending] = useState(false);
  const [isDrawing, setDrawing] = useState(false);
  const area = getArea(geometry);
  const isReadyToPick = ready && !drawTool && !area;

  const draw = (tool: DrawTool | null) => {
    if (Boolean(tool) !== Boolean(drawTool)) CLU_SELECT_FIELD_DRAW_PRESS.track();
    setDrawTool(tool);
  };

  const startOver = () => {
    draw(null);
    onReset();
  };
  const onClearRequest = useEffectEvent(startOver);
  useEffect(() => {
    if (clearMap) onClearRequest();
  }, [clearMap]);

  // Above, they would lie on the boundary that they speak of.
  useEffect(() => {
    document.body.classList.add("withNoticesBelow");
    return () => document.body.classList.remove("withNoticesBelow");
  }, []);

  const cancel = id === undefined ? startOver : onExit;

  return (
    <Fullscreen id="map-container" showBottomBar={isReadyToPick}>
      <MapCanvas
        className={kitStyleSheet.css(
          styles.map,
          !isReadyToPick && styles.covered,
          isSaving && styles.still,
        )}
        defaultValue={defaultValue}
        isSearchMode={isReadyToPick}
        location={location}
        on={listeners}
      >
        <BoundaryEditor
          data={data}
          drawTool={drawTool}
          fields={fields}
          onCancel={cancel}
          onChange={onChange}
          onDraw={draw}
          onDrawing={setDrawing}
          onPending={setPending}
        />
        {isReadyToPick && (
          <>
            <PickingControls
              firstTime={firstTime}
              onExit={onExit}
              onSearch={setLocation}
              showHelp={firstTime && !location}
            />
            <HelpBar zoom={zoom} onDraw={draw} />
          </>
        )}
        {area && (
          <FieldForm
            data={data}
            isDrawing={isDrawing}
            isSaving={isSaving}
            isWaiting={isPending}
            onCancel={cancel}
            onChange={onChange}
            onSave={onSave}
          />
        )}
      </MapCanvas>
      {children}
      <CursorTracker>{acreage ? `${acreage} ac` : null}</CursorTracker>
    </Fullscreen>
  );
};
