import type { BBox, Position } from "geojson";

/** One square mile of the public land survey, counted from the south-west corner of the county. */
export interface Section {
  column: number;
  row: number;
}

/** The county around the sample farm. */
export const county = {
  id: 19169,
  name: "Story",
  fips: "19169",
  stateName: "Iowa",
  stateFips: "19",
  stateAbbr: "IA",
};

/** The county's south-west corner. */
const ORIGIN = { longitude: -93.6985, latitude: 41.8623 };
/** How many degrees of latitude a mile takes. */
const MILE = 0.014481;
/** Sections along the side of a township. */
const SIDE = 6;

const isWithin = (value: number, count: number) => value >= 0 && value < count;
const wrap = (value: number) => ((value % SIDE) + SIDE) % SIDE;

/** Meridians draw together towards the poles, so each row of townships is measured afresh. */
const getMileOfLongitude = (row: number) => {
  const middle = ORIGIN.latitude + (row - wrap(row) + SIDE / 2) * MILE;
  return MILE / Math.cos((middle * Math.PI) / 180);
};

const findSection = ([longitude, latitude]: Position): Section => {
  const row = Math.floor((latitude - ORIGIN.latitude) / MILE);
  const column = Math.floor((longitude - ORIGIN.longitude) / getMileOfLongitude(row));
  return { column, row };
};

/** Rounds to a tenth of a metre. */
export const roundDegrees = (degrees: number) => Math.round(degrees * 1e6) / 1e6;

/** A place in a section, in miles east and north of its south-west corner. */
export const locate = ({ column, row }: Section, east: number, north: number): Position => [
  roundDegrees(ORIGIN.longitude + (column + east) * getMileOfLongitude(row)),
  roundDegrees(ORIGIN.latitude + (row + north) * MILE),
];

/** From the south, each from west to east. */
const townships = [
  ["Palestine", "Union", "Indian Creek", "Collins"],
  ["Washington", "Grant", "Nevada", "New Albany"],
  ["Franklin", "Milford", "Richland", "Sherman"],
  ["Lafayette", "Howard", "Warren", "Lincoln"],
];

/** Sections are numbered to and fro, from the north-east corner of their township. */
const getNumber = ({ column, row }: Section) => {
  const fromNorth = SIDE - 1 - wrap(row);
  const fromWest = wrap(column);
  return fromNorth * SIDE + (fromNorth % 2 ? fromWest + 1 : SIDE - fromWest);
};

/** What the land records call a place; nothing outside the county. */
export const describePlace = (place: Position) => {
  const section = findSection(place);
  const [west, south] = [section.column, section.row].map((miles) => Math.floor(miles / SIDE));
  const name = townships[south]?.[west];
  if (!name || !isWithin(west, 4)) return undefined;
  return {
    county,
    township: { name, range: `T${82 + south}N R${24 - west}W` },
    section: { name: `${getNumber(section)}` },
  };
};

/** The sections that a rectangle touches, or nothing when it touches more than so many. */
export const findSections = ([west, south, east, north]: BBox, most: number) => {
  const [first, last] = [findSection([west, south]), findSection([east, north])];
  const rows = last.row - first.row + 1;
  const columns = findSection([east, south]).column - first.column + 1;
  if (!(rows * columns <= most)) return undefined;
  const sections: Section[] = [];
  for (let row = first.row; row <= last.row; row++) {
    const [, latitude] = locate({ column: 0, row }, 0, 0.5);
    const { column: end } = findSection([east, latitude]);
    for (let { column } = findSection([west, latitude]); column <= end; column++) {
      sections.push({ column, row });
    }
  }
  return sections;
};
