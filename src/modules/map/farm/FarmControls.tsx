/*
 * Lays the controls over the top of the map: the ways to the fields and to the user's own place on
 * one side, the crop year and the search on the other, and a notice of unread records after them.
 * It must be drawn inside the map, because `useMap` gives it the map on which a found place is
 * announced.
 */
import type { BasicFieldFragment } from "@/collection/graphql/generated";
import { Bounds, GeocoderSearch, Locate, MapControl, useMap } from "@/components/map";
import { Button } from "@/components/ro-ru/button";
import { UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Spacing } from "@/components/ro-ru/constants";
import { CropYearPicker } from "@/components/ro-ru/picker";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { largeText } from "@/components/ro-ru/styles/mediaQueries";
import { usePermissions } from "@/hooks";
import { MAP_USER_LOCATION_PRESS } from "@/lib/metrics";
import { UnreadRecords } from "./UnreadRecords";
import { useCanLocate } from "./useCanLocate";

/**
 * `pointerEvents` is set to auto on single parts, so that they take clicks even where the bar
 * around them lets the pointer through to the map.
 */
const styles = kitStyleSheet.create({
  row: { gap: Spacing.xsmall, justifyContent: "space-between" },
  group: { display: "flex", gap: Spacing.xsmall, minWidth: 0, [largeText]: { flexWrap: "wrap" } },
  control: { pointerEvents: "auto" },
  year: {
    alignSelf: "flex-start",
    backgroundColor: UIColors.white,
    borderRadius: BorderRadius.small,
    pointerEvents: "auto",
  },
});

interface FarmControlsProps {
  fields: readonly BasicFieldFragment[];
}

/** The ways around the farm, its crop year and the search for a place, at the top of the map. */
export const FarmControls = ({ fields }: FarmControlsProps) => {
  // A found place is not handled here but fired as `search:done` for those who listen on the map.
  // Leaflet copies the result's properties onto the event, so listeners read them from there.
  const map = useMap();
  const canLocate = useCanLocate();
  const { canWrite } = usePermissions();
  const { css } = kitStyleSheet;
  return (
    <MapControl className={css(styles.row)} position="top">
      <div className={css(styles.group)}>
        <Bounds fields={fields} />
        <Locate disabled={!canLocate} onChange={() => MAP_USER_LOCATION_PRESS.track()} />
        {canWrite("fields") && (
          <Button className={css(styles.control)} color="white" href="#fields/add">
            Add field
          </Button>
        )}
      </div>
      <div className={css(styles.group)}>
        <div className={css(styles.year)}>
          <CropYearPicker />
        </div>
        <GeocoderSearch onChange={(result) => map.fire("search:done", result)} />
      </div>
      <UnreadRecords />
    </MapControl>
  );
};
