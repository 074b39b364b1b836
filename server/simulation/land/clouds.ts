import bbox from "@turf/bbox";
import isInside from "@turf/boolean-point-in-polygon";
import type { MultiPolygon, Polygon, Position } from "geojson";
import { toDay } from "../../calendar.ts";
import { getNoise } from "../noise.ts";

/** A cloud is some two miles wide. */
const WIDTH = 0.035;

/** How much of the sky is covered, from 0 to 1: clear and dull spells last some days. */
const getCover = (day: number) => 1.5 * getNoise([day, 7000], 2.6) - 0.35;

/** Returns what hangs over a place on a day: from below 0, in the clear, to 1 in a thick cloud. */
export const createClouds = (date: string) => {
  const day = toDay(date);
  const cover = getCover(day);
  return ([longitude, latitude]: Position): number => {
    // Each day brings other clouds.
    const place = [longitude + day * 0.61, latitude + day * 0.17];
    const pattern = 0.8 * getNoise(place, WIDTH) + 0.2 * getNoise(place, WIDTH / 6);
    return 6 * (pattern - 1 + cover * 0.9 + 0.1);
  };
};

const STEPS = 7;

const listPlaces = (land: Polygon | MultiPolygon) => {
  const [west, south, east, north] = bbox(land);
  const steps = Array.from({ length: STEPS }, (_, index) => (index + 0.5) / STEPS);
  return steps
    .flatMap((up) =>
      steps.map((across) => [west + across * (east - west), south + up * (north - south)]),
    )
    .filter((place) => isInside(place, land));
};

/** Returns the way to tell how much of the land a satellite saw on a day, in percent. */
export const createSkyMeter = (land: Polygon | MultiPolygon) => {
  const places = listPlaces(land);
  return (date: string) => {
    const getCloud = createClouds(date);
    const clear = places.filter((place) => getCloud(place) <= 0);
    return places.length ? Math.round((100 * clear.length) / places.length) : 100;
  };
};
