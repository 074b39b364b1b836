import { type Coords, GridLayer, TileLayer } from "leaflet";
import { getImageUrl, MAPBOX_ZOOM_OFFSET } from "./pictures";
import { PlainGround } from "./plainGround";

/** Satellite imagery with streets and labels. */
class SatelliteLayer extends TileLayer {
  constructor(address: string) {
    super(address, { maxZoom: 19, tileSize: 512, zoomOffset: MAPBOX_ZOOM_OFFSET });
  }
}

/** From here on the farm server draws the land. */
const LAND_ZOOM = 13;

/** Quiet ground, where no map service is set up: a faint grid, and from nearby the fields. */
class PlainGroundLayer extends GridLayer {
  constructor() {
    super({ maxZoom: 19, tileSize: 512 });
  }

  override createTile({ x, y, z }: Coords): HTMLElement {
    const tile = document.createElement("div");
    tile.style.backgroundColor = PlainGround.color;
    if (z < LAND_ZOOM) tile.style.boxShadow = `inset 1px 1px ${PlainGround.line}`;
    else tile.style.backgroundImage = `url("/v2.0/ground/${z + MAPBOX_ZOOM_OFFSET}/${x}/${y}")`;
    return tile;
  }
}

/** What a map shows below its layers. Every map has its own, so that two can stand side by side. */
export const createBaseLayer = (isLayerOnly: boolean): GridLayer => {
  const address = getImageUrl({ type: isLayerOnly ? "layer_only" : "sat_label" });
  if (address) return new SatelliteLayer(address);
  return isLayerOnly ? new GridLayer() : new PlainGroundLayer();
};
