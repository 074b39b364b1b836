/*
 * Stacks the explorer's two parts in a column: the bar that leads to other fields, and below it
 * the map, which takes the remaining height. The field's id goes to both, the other props to the
 * map alone.
 */
import type { Geometry } from "geojson";
import { UIColors } from "@/components/ro-ru/colors";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { Fullscreen } from "@/components/ui/fullscreen";
import type { QueryParams } from "@/lib/query-string";
import { LayersMap } from "./LayersMap";
import type { LayerLists } from "./layerTypes";
import { Nav } from "./Nav";

interface LayersProps {
  /** The field's. */
  id: number;
  geometry: Geometry;
  allLayers: LayerLists;
  defaultLayer?: QueryParams;
}

/**
 * Without `minHeight: 0`, a flex item won't shrink below its content, and the map could push past
 * the window.
 */
const styles = kitStyleSheet.create({
  wrapper: { backgroundColor: UIColors.black, display: "flex", flexDirection: "column" },
  map: { display: "flex", flex: 1, flexDirection: "column", minHeight: 0 },
});

/** The explorer covers the whole window. */
export const Layers = ({ id, ...map }: LayersProps) => {
  const { css } = kitStyleSheet;
  return (
    <Fullscreen id="map-wrapper" className={css(styles.wrapper)}>
      <Nav value={id} />
      <div id="map-container" className={css(styles.map)}>
        <LayersMap {...map} fieldId={id} />
      </div>
    </Fullscreen>
  );
};
