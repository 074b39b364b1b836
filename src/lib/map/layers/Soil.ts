/*
 * Measures soils as they are added, then colours, groups and lists them from what is stored.
 * Acreage and texture key are written into each soil's properties once, and the shares, groups and
 * lists are all worked out from those rounded figures. Selection is a single id: clicks and
 * outside callers both go through `highlightFeature`, which restyles the drawings and then
 * announces the change.
 */
import type { Feature, Geometry } from "geojson";
import { type Layer, type Map as LeafletMap, Path, Polygon } from "leaflet";
import { groupBy, orderBy, startCase, sumBy } from "lodash-es";
import { formatDecimals } from "@/lib/format";
import { getSquareMetres } from "../geometry/acreage";
import { GeoJsonLayer, type GeoJsonLayerOptions, type ShapeProperties } from "./GeoJsonLayer";
import { getTextureColor, getTextureKey, getTextureWords, shadeBySlope } from "./soilTexture";

interface SoilProperties extends ShapeProperties {
  id: number | string;
  /** Series and texture, then the slope: "Clarion loam, 2 to 5 percent slopes". */
  name?: string | null;
  slope?: string | null;
}

interface MeasuredProperties extends SoilProperties {
  acreage: number;
  /** The same, written out. */
  acres: string;
  /** The texture's short name. */
  key: string;
}

type SoilFeature = Feature<Geometry | null, SoilProperties>;
type MeasuredSoil = Feature<Geometry | null, MeasuredProperties>;

export interface SoilGroup {
  name: string;
  acreage: number;
  /** Is a percentage. */
  coverage: number;
  data: MeasuredSoil[];
  color: string;
  key: string;
}

const SQUARE_METRES_PER_ACRE = 4046.86;

const toOneDecimal = (value: number) => Math.round(value * 10) / 10;

/**
 * Orders by character code, with soils without a texture last: an empty key against "SL" gives 1 -
 * 0, so it goes behind.
 */
const byKey = (a: SoilGroup, b: SoilGroup) => {
  if (!a.key || !b.key) return Number(!a.key) - Number(!b.key);
  return a.key < b.key ? -1 : Number(a.key > b.key);
};

/** The soils of a field, coloured by texture and shaded by slope. One at a time can be selected. */
export class Soil extends GeoJsonLayer {
  /**
   * Only narrows the type. The base constructor has already filled the map by the time this class
   * sets its own fields, and a real field here could wipe it.
   */
  declare features: Map<string, MeasuredSoil>;
  selectedId: number | string | null = null;

  constructor(options: GeoJsonLayerOptions = {}) {
    // A style in the options replaces this one as a whole; the two are not merged.
    super({ style: { fillOpacity: 1, weight: 1 }, ...options });
  }

  /**
   * The base constructor calls this too, before `selectedId` has its first value, so it must not
   * rely on that field. The properties are copied, which leaves the caller's soil unchanged.
   */
  override addFeature(feature: SoilFeature): this {
    const acreage = toOneDecimal(getSquareMetres(feature.geometry) / SQUARE_METRES_PER_ACRE);
    const measured = {
      acreage,
      acres: formatDecimals(acreage, 1, 1),
      key: getTextureKey(feature.properties.name ?? ""),
    };
    return super.addFeature({ ...feature, properties: { ...feature.properties, ...measured } });
  }

  /**
   * Works from the name instead of the stored key, so it also takes properties that were never
   * measured.
   */
  override getColor(properties: SoilProperties): string {
    const color = getTextureColor(getTextureKey(properties.name ?? ""));
    return shadeBySlope(color, properties.slope);
  }

  /** The share of all soil that is held, between 0 and 1. */
  getCoverage({ properties }: MeasuredSoil): number {
    // With no acreage at all the share is 0 instead of a division by zero.
    const total = sumBy([...this.features.values()], (soil) => soil.properties.acreage);
    return total && properties.acreage / total;
  }

  /** The textures, each with its soils. */
  group(): SoilGroup[] {
    const byTexture = groupBy([...this.features.values()], ({ properties }) =>
      getTextureWords(properties.name ?? "")
        .join(" ")
        .toLowerCase(),
    );
    const groups = Object.entries(byTexture).map(([texture, data]) => {
      // A group has at least one soil, so the first can give the key for all.
      const { key } = data[0].properties;
      return {
        name: startCase(texture || "other"),
        acreage: toOneDecimal(sumBy(data, (soil) => soil.properties.acreage)),
        coverage: 100 * sumBy(data, (soil) => this.getCoverage(soil)),
        data,
        color: getTextureColor(key),
        key,
      };
    });
    return groups.sort(byKey);
  }

  /** What a list of the soils shows, the largest first. */
  getProperties() {
    const soils = [...this.features.values()].map((soil) => ({
      ...soil.properties,
      color: this.getColor(soil.properties),
      coverage: this.getCoverage(soil),
      description: soil.properties.slope,
    }));
    return orderBy(soils, "acreage", "desc");
  }

  /** Selects a soil, or none when it was selected already. */
  highlightFeature(id?: number | string | null): void {
    // Null, undefined and the current id all clear the selection, and the event fires even if
    // nothing was selected.
    if (id === undefined || id === null || id === this.selectedId) {
      this.layers?.resetStyle();
      this.setSelected(null);
      return;
    }
    // Everything is dimmed first and the chosen soil then reset to full strength; the other way
    // round it would be dimmed as well.
    this.layers?.setStyle({ fillOpacity: 0.5, opacity: 0.5 });
    this.layers?.eachLayer((drawing) => {
      if (drawing instanceof Polygon && drawing.feature?.properties.id === id) {
        this.layers?.resetStyle(drawing);
      }
    });
    this.setSelected(id);
  }

  /** The next time it is shown, nothing is selected. */
  override onRemove(map: LeafletMap): this {
    // A redraw passes through here as well, so adding or removing a soil on a map also drops the
    // selection. No event is fired for it.
    this.selectedId = null;
    return super.onRemove(map);
  }

  override onEachFeature({ properties }: SoilFeature, drawing: Layer): void {
    // Only paths can be restyled and brought to the front.
    if (!(drawing instanceof Path)) return;
    drawing.on({
      mouseover: () => {
        if (this.selectedId !== null) return;
        drawing.setStyle({ color: "#fff", opacity: 1, stroke: true }).bringToFront();
      },
      mouseout: () => {
        // Resetting during a selection would undo the dimming of this soil.
        if (this.selectedId === null) this.layers?.resetStyle(drawing);
      },
      click: () => this.highlightFeature(properties.id),
    });
  }

  setSelected(id: number | string | null): void {
    // Set before the event, so that listeners read the new id from the layer.
    this.selectedId = id;
    this.fire("layer:changed");
  }
}
