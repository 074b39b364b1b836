import { GridLayer, TileLayer } from "leaflet";
import { getImageUrl, MAPBOX_ZOOM_OFFSET } from "./pictures";
import { PlainGround } from "./plainGround";

/** Satellite imagery with streets and labels. */
class SatelliteLayer extends TileLayer {
  constructor(address: string) {
    super(address, { maxZoom: 19, tileSize: 512, zoomOffset: MAPBOX_ZOOM_OFFSET });
  }
}

/** Quiet ground with a faint grid, where no map service is set up. */
class PlainGroundLayer extends GridLayer {
  constructor() {
    super({ maxZoom: 19, tileSize: 512 });
  }

  override createTile(): HTMLElement {
    const tile = document.createElement("div");
    tile.style.backgroundColor = PlainGround.color;
    tile.style.boxShadow = `inset 1px 1px ${PlainGround.line}`;
    return tile;
  }
}

/** What a map shows below its layers. Every map has its own, so that two can stand side by side. */
export const createBaseLayer = (isLayerOnly: boolean): GridLayer => {
  const address = getImageUrl({ type: isLayerOnly ? "layer_only" : "sat_label" });
  if (address) return new SatelliteLayer(address);
  return isLayerOnly ? new GridLayer() : new PlainGroundLayer();
};
