import bbox from "@turf/bbox";
import isInside from "@turf/boolean-point-in-polygon";
import type { MultiPolygon, Polygon } from "geojson";
import type { Random } from "../../simulation/random.ts";

const metresInDegree = 111_320;
/** Metres between two rounds, and metres and seconds between two frames. */
const [width, step, pause] = [12.2, 26, 10];

/** The way of a machine that works a field up and down, with a position every ten seconds. */
export const recordDrive = (land: Polygon | MultiPolygon, start: string, random: Random) => {
  const [west, south, east, north] = bbox(land);
  const eastward = width / (metresInDegree * Math.cos((south * Math.PI) / 180));
  const northward = step / metresInDegree;
  const frames = [];
  let time = Math.round(Date.parse(start) / 1000);
  for (let round = 0; west + (round + 0.5) * eastward < east; round++) {
    const lng = west + (round + 0.5) * eastward;
    const row: number[] = [];
    for (let lat = south + northward / 2; lat < north; lat += northward) {
      if (isInside([lng, lat], land)) row.push(lat);
    }
    for (const lat of round % 2 ? row.reverse() : row) {
      frames.push({ lat, lng, time, speed: step / pause, ha: random.between(0.4, 1.6) });
      time += pause;
    }
  }
  const duration = frames.length * pause;
  return {
    averageSpeed: step / pause,
    duration,
    frames,
    inProgress: false,
    last: new Date(Date.parse(start) + duration * 1000).toISOString(),
    start,
  };
};
