import turfCircle from "@turf/circle";
import type { Feature, Geometry } from "geojson";
import {
  Circle,
  type Layer,
  LayerGroup,
  GeoJSON as LeafletGeoJSON,
  type PathOptions,
  Polygon,
  type Polyline,
} from "leaflet";
import { type Area, type CircleFeature, mapUtils } from "@/lib/map";

const CIRCLE_SIDES = 32;

export const toLatLngs = ({ coordinates, type }: Area) =>
  LeafletGeoJSON.coordsToLatLngs(coordinates, type === "Polygon" ? 1 : 2);

export const createPolygon = (area: Area, options: PathOptions): Polygon =>
  new Polygon(toLatLngs(area), options);

/** The circle that a shape was drawn as, when its properties tell. */
export const createCircle = ({ properties }: Feature<Geometry | null>, options: PathOptions) => {
  const { centroid, radius } = properties ?? {};
  if (!radius || !centroid?.coordinates) return undefined;
  const [lng, lat] = centroid.coordinates;
  return new Circle([lat, lng], { ...options, radius });
};

/** The polygon that stands for a circle wherever areas are measured. */
export const createCirclePolygon = (circle: Circle, options: PathOptions): Polygon => {
  const { lat, lng } = circle.getLatLng();
  const { geometry } = turfCircle([lng, lat], circle.getRadius(), {
    steps: CIRCLE_SIDES,
    units: "meters",
  });
  return createPolygon(geometry, options);
};

/** What is stored beside a circle's polygon, so that the circle can be edited again. */
export const toCircleFeature = (polygon: Polygon, circle: Circle): CircleFeature => {
  const { lat, lng } = circle.getLatLng();
  return {
    ...polygon.toGeoJSON(8),
    properties: {
      centroid: { type: "Point", coordinates: [lng, lat] },
      radius: circle.getRadius(),
    },
  };
};

/** An edit may leave a ring without corners. */
export const hasCorners = ({ coordinates }: Area): boolean =>
  coordinates.length > 1 || Boolean(coordinates[0]?.length);

/** The first polygon of a layer. A cut may have left none. */
export const findPolygon = (layer: Layer): Polygon | undefined => {
  if (layer instanceof Polygon) return layer;
  return layer instanceof LayerGroup ? layer.getLayers().map(findPolygon).find(Boolean) : undefined;
};

/** Whether a shape's outline crosses itself, or a line that is still being drawn. */
export const crossesItself = (shape: Polygon | Polyline): boolean =>
  !mapUtils.doesNotIntersect(shape.toGeoJSON(false));
