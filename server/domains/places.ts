/*
 * Answers place searches from a fixed list of towns. A search text is read either as a pair of
 * coordinates, which is given back as a point, or as the beginnings of words in a town's name and
 * region. The same list turns postal codes into coordinates, roughly where the exact code isn't
 * listed.
 */
import type { Domain } from "../domain.ts";

/**
 * Longitude comes before latitude, as in GeoJSON. Code that takes the tuple apart relies on this
 * order.
 */
type Town = readonly [name: string, region: string, longitude: number, latitude: number];

/** Enough to find the sample farm, its neighbours and the larger grain regions. */
const towns: readonly Town[] = [
  ["Ames", "Iowa 50010, United States", -93.6199, 42.0308],
  ["Boone", "Iowa 50036, United States", -93.8802, 42.0597],
  ["Cambridge", "Iowa 50046, United States", -93.5294, 41.8989],
  ["Collins", "Iowa 50055, United States", -93.3063, 41.903],
  ["Colo", "Iowa 50056, United States", -93.3152, 42.0175],
  ["Des Moines", "Iowa 50309, United States", -93.6091, 41.6005],
  ["Huxley", "Iowa 50124, United States", -93.6008, 41.8958],
  ["Iowa City", "Iowa 52240, United States", -91.5302, 41.6611],
  ["Marshalltown", "Iowa 50158, United States", -92.908, 42.0494],
  ["Maxwell", "Iowa 50161, United States", -93.3994, 41.8911],
  ["Nevada", "Iowa 50201, United States", -93.4523, 42.0226],
  ["Roland", "Iowa 50236, United States", -93.5019, 42.1664],
  ["Story City", "Iowa 50248, United States", -93.5958, 42.1872],
  ["Zearing", "Iowa 50278, United States", -93.2958, 42.1605],
  ["Champaign", "Illinois 61820, United States", -88.2434, 40.1164],
  ["Decatur", "Illinois 62521, United States", -88.9548, 39.8403],
  ["Fargo", "North Dakota 58102, United States", -96.7898, 46.8772],
  ["Grand Island", "Nebraska 68801, United States", -98.342, 40.9264],
  ["Kansas City", "Missouri 64106, United States", -94.5786, 39.0997],
  ["Lafayette", "Indiana 47901, United States", -86.8753, 40.4167],
  ["Minneapolis", "Minnesota 55401, United States", -93.265, 44.9778],
  ["Salina", "Kansas 67401, United States", -97.6114, 38.8403],
  ["Sioux Falls", "South Dakota 57104, United States", -96.7311, 43.546],
  ["Chatham", "Ontario N7M, Canada", -82.191, 42.4048],
  ["Regina", "Saskatchewan S4P, Canada", -104.6189, 50.4452],
  ["Saskatoon", "Saskatchewan S7K, Canada", -106.67, 52.1332],
  ["Winnipeg", "Manitoba R3C, Canada", -97.1384, 49.8951],
];

/** "latitude,longitude" of the town with the postal code, or of one whose mail goes the same way. */
export const locatePostalCode = (postalCode: unknown) => {
  // Null and undefined become empty text, which is too short to find anything.
  const code = String(postalCode ?? "")
    .trim()
    .toUpperCase();
  // The space before the code makes it match only at the start of a word, so 010 doesn't find
  // 50010.
  const find = (start: string) => towns.find(([, region]) => region.includes(` ${start}`));
  // The whole code is tried first, then its first three characters. 50012 isn't listed, so 500
  // finds Ames, the first match, and gives "42.0308,-93.6199", latitude first.
  const town = code.length < 3 ? undefined : (find(code) ?? find(code.slice(0, 3)));
  return town && `${town[3]},${town[2]}`;
};

/**
 * The id is made from the coordinates, so the same point gets the same id in each search.
 */
const toFeature = (name: string, longitude: number, latitude: number) => {
  const center = [longitude, latitude];
  return {
    type: "Feature",
    id: `place.${center}`,
    place_name: name,
    center,
    geometry: { type: "Point", coordinates: center },
  };
};

/**
 * Two decimal numbers with a comma between them and nothing else, longitude first, such as "-93.5,
 * 42".
 */
const coordinates = /^\s*(-?\d+(?:\.\d+)?)\s*,\s*(-?\d+(?:\.\d+)?)\s*$/;

/** Every word typed must begin a word of the place's name. */
const findTowns = (text: string) => {
  // Punctuation is dropped and case ignored. "iowa 502" finds Nevada, Roland, Story City and
  // Zearing.
  const typed = text.toLowerCase().match(/[\w-]+/g) ?? [];
  return towns.filter(([name, region]) => {
    const words = `${name} ${region}`.toLowerCase().split(/[ ,]+/);
    // Without the check on length, empty text would match every town, since every is true of an
    // empty list.
    return typed.length > 0 && typed.every((start) => words.some((word) => word.startsWith(start)));
  });
};

const search = (text: string) => {
  // The parts are still text here, so a "0" counts as present and "0,0" is a valid point.
  const [, longitude, latitude] = coordinates.exec(text) ?? [];
  if (longitude && latitude) return [toFeature(text.trim(), Number(longitude), Number(latitude))];
  // What remains of the tuple is longitude and latitude, in the order toFeature takes them.
  return findTowns(text).map(([name, region, ...center]) =>
    toFeature(`${name}, ${region}`, ...center),
  );
};

/** Place search for where no map service is set up. Answers as the service does. */
export const places: Domain = {
  rest: {
    "GET /places": (_visit, { query }) =>
      Response.json({ type: "FeatureCollection", features: search(query.get("text") ?? "") }),
  },
};
