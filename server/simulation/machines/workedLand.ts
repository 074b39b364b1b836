import type { Position } from "geojson";
import { getParcels, type Parcel } from "../land/parcels.ts";
import { findSections } from "../land/sections.ts";
import { createRandom } from "../random.ts";

/** How far from home machines are sent, in degrees. */
const REACH = 0.02;
const SHARE = 0.2;

const toSeed = (text: string) =>
  [...text].reduce((seed, letter) => Math.imul(seed, 31) + letter.charCodeAt(0), 7);

/** The land around a place that machines of one make have worked, the same whenever somebody asks. */
export const getWorkedLand = ([longitude, latitude]: Position, make: string): Parcel[] =>
  (
    findSections([longitude - REACH, latitude - REACH, longitude + REACH, latitude + REACH], 25) ??
    []
  )
    .flatMap(getParcels)
    .filter(({ id }) => createRandom(toSeed(make + id)).happens(SHARE));
