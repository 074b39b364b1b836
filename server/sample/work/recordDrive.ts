import bbox from "@turf/bbox";
import isInside from "@turf/boolean-point-in-polygon";
import type { MultiPolygon, Polygon } from "geojson";
import type { Random } from "../../simulation/random.ts";

interface Frame {
  lat: number;
  lng: number;
  /** When the machine was there, in seconds since 1970. */
  time: number;
  /** The speed in metres a second. */
  speed: number;
  /** How far off the position may be, in metres. */
  ha: number;
}

const metresInDegree = 111_320;
/** Metres between two rounds and between two frames, and seconds that it takes to turn. */
const [width, step, turn] = [12.2, 26, 18];
/** The length of the break, in hours. */
const lunch = 0.6;

/** The way of a machine that works a field up and down, a little slower on wet ground. */
const drive = (land: Polygon | MultiPolygon, start: string, random: Random) => {
  const [west, south, east, north] = bbox(land);
  const eastward = width / (metresInDegree * Math.cos((south * Math.PI) / 180));
  const northward = step / metresInDegree;
  const frames: Frame[] = [];
  let time = Date.parse(start) / 1000;
  for (let round = 0; west + (round + 0.5) * eastward < east; round++) {
    const lng = west + (round + 0.5) * eastward;
    const row: number[] = [];
    for (let lat = south + northward / 2; lat < north; lat += northward) {
      if (isInside([lng, lat], land)) row.push(lat);
    }
    for (const lat of round % 2 ? row.reverse() : row) {
      const speed = random.between(2.1, 2.9);
      frames.push({ lat, lng, time: Math.round(time), speed, ha: random.between(0.4, 1.6) });
      time += step / speed;
    }
    time += turn;
  }
  return frames;
};

const describe = (frames: Frame[]) => {
  const [first, last] = [frames[0], frames[frames.length - 1]];
  const duration = last.time - first.time;
  return {
    averageSpeed: duration ? (step * (frames.length - 1)) / duration : 0,
    duration,
    frames,
    inProgress: false,
    last: new Date(last.time * 1000).toISOString(),
    start: new Date(first.time * 1000).toISOString(),
  };
};

/** What a machine recorded of a day: once in the morning, and again after lunch where there is much to do. */
export const recordDrive = (land: Polygon | MultiPolygon, start: string, random: Random) => {
  const frames = drive(land, start, random);
  const half = Math.ceil(frames.length / 2);
  if (frames.length < 600) return frames.length ? [describe(frames)] : [];
  const afternoon = frames
    .slice(half)
    .map((frame) => ({ ...frame, time: frame.time + lunch * 3600 }));
  return [describe(frames.slice(0, half)), describe(afternoon)];
};
