/*
 * Plants the sample's notes from a fixed list of observations. For an observation, findDay settles
 * the date, the date's year and the entry's place in the list settle the crop, and the crop leads
 * to the field, whose middle gives the point on the map. People, commodities, fields and crops
 * have to be planted first.
 */
import type { CropRecord } from "../domains/fields/cropRules.ts";
import { centreOf } from "../domains/fields/fieldResolvers.ts";
import type { FieldRecord } from "../domains/fields/fieldRules.ts";
import type { NoteValues } from "../domains/notes.ts";
import type { Scene } from "../pictures/drawPhoto.ts";
import { photograph } from "./photograph.ts";
import type { Sample } from "./sample.ts";
import { createLookup } from "./work/createLookup.ts";

interface Observation {
  /** On the latest such day of the season, MM-DD; without one it was today. */
  on?: string;
  /** So many seasons before the latest. */
  seasonsAgo?: number;
  /**
   * First names, as findPerson looks them up; empty for a note that names nobody.
   */
  people: string[];
  /** A field where this grew then. */
  crop?: "Corn" | "Soybeans";
  /**
   * The field's name, read where no crop is given: findCrop goes by the crop first.
   */
  field?: string;
  /** Degrees east and north of the field's middle; without it the note has no place of its own. */
  offset?: readonly [east: number, north: number];
  /**
   * Scenes to draw; one that stands here twice gives the note two images.
   */
  photos?: Scene[];
  text?: string;
}

/**
 * An entry's position helps to choose its crop, so a new entry in the middle can move the later
 * notes to other fields.
 */
const observations: Observation[] = [
  {
    on: "07-16",
    seasonsAgo: 1,
    people: ["Ana"],
    crop: "Corn",
    offset: [0.001, 0.001],
    photos: ["leaf"],
    text: "Southern rust on one leaf in ten, all below the ear.",
  },
  {
    on: "08-11",
    seasonsAgo: 1,
    people: ["Ana"],
    crop: "Soybeans",
    text: "First aphids on the edge rows, far below treatment.",
  },
  {
    on: "05-24",
    people: ["Ana", "Ruth"],
    crop: "Corn",
    offset: [0.0011, 0.0008],
    photos: ["rows", "leaf"],
    text: "Stand is even, 32,500 plants an acre at three leaves. No need to replant.",
  },
  {
    on: "06-08",
    people: ["Tyler"],
    crop: "Soybeans",
    offset: [-0.0009, 0.0012],
    photos: ["rows"],
    text: "Waterhemp is coming up along the headland, two inches tall. Spray this week.",
  },
  { on: "06-19", people: ["Ana"], crop: "Corn", offset: [0.0012, -0.0006], photos: ["leaf"] },
  {
    on: "06-26",
    people: ["Ruth"],
    field: "Home Quarter",
    offset: [-0.0012, 0.0005],
    photos: ["leaf"],
    text: "Hail last night. Leaves are torn on the west side, but the stand will recover.",
  },
  {
    on: "07-02",
    people: ["Carl", "Tyler"],
    crop: "Soybeans",
    offset: [0.0004, 0.0009],
    photos: ["rows", "rows", "pond"],
    text: "Wheel tracks from the sprayer are still wet. Stay out of the low corner.",
  },
  {
    on: "07-21",
    people: ["Ana"],
    crop: "Corn",
    offset: [-0.0007, -0.0011],
    photos: ["leaf", "leaf"],
    text: "Gray leaf spot below the ear on one plant in five.\nLook again before it tassels.",
  },
  {
    on: "09-12",
    people: ["Ruth"],
    crop: "Corn",
    text: "Stalks push over easily on the sandy knoll. Harvest this field first.",
  },
  { people: [], text: "Deer along the creek every evening." },
  {
    people: ["Tyler"],
    field: "Pond Field",
    offset: [-0.0014, 0.0002],
    photos: ["pond"],
    text: "Water stands again above the old outlet. About two acres.",
  },
];

/** The latest such day that has passed, or one of an earlier year. */
const findDay = (today: string, { on, seasonsAgo = 0 }: Observation) => {
  if (!on) return today;
  // Both sides are MM-DD, so they compare as text. If today is 2026-07-10, "07-16" is still to
  // come and counts from 2025, and with seasonsAgo 1 it gives 2024-07-16; "05-24" gives
  // 2026-05-24. A day that is today counts as this year's.
  const year = Number(today.slice(0, 4)) - (on > today.slice(5) ? 1 : 0);
  return `${year - seasonsAgo}-${on}`;
};

/** What the farm's people saw on their rounds, the oldest first. */
export const plantNotes = (sample: Sample) => {
  const { records } = sample;
  const findPerson = createLookup(records, ["Person"], "firstName");
  const findCommodity = createLookup(records, ["Commodity"]);

  // Spreads the notes over the crops that match by taking the entry's position modulo their
  // number: with five crops, entry 7 gets crops[2]. If none match, the index is NaN and the result
  // undefined, and the note is left without crop, field and point.
  const findCrop = ({ crop: name, field }: Observation, cropYear: number, turn: number) => {
    const where = name
      ? { commodity: findCommodity(name) }
      : { field: records.list("Field", { name: field })[0]?.id };
    const crops = records.list<CropRecord>("Crop", { cropYear, ...where });
    return crops[turn % crops.length];
  };

  for (const [turn, observation] of observations.entries()) {
    const { crop: commodity, field: name, offset, people, photos = [], text } = observation;
    const date = findDay(sample.day(0), observation);
    // A note with neither crop nor field, such as the one on the deer, must skip findCrop, which
    // would otherwise search by a missing name.
    const isOnField = Boolean(commodity || name);
    const crop = isOnField ? findCrop(observation, Number(date.slice(0, 4)), turn) : undefined;
    const field = crop && records.get<FieldRecord>("Field", crop.field);
    const centre = field && centreOf(field);
    // The offset is added axis by axis, east to the first coordinate and north to the second, the
    // order in which a GeoJSON point has them. A missing crop, field or text is stored as null.
    // Photos are stored while this object is built, before the note itself is created.
    const note: NoteValues = {
      cropId: crop?.id ?? null,
      date,
      enterpriseId: records.farm,
      fieldId: field?.id ?? null,
      geometry:
        centre && offset
          ? { type: "Point", coordinates: centre.map((degrees, index) => degrees + offset[index]) }
          : null,
      images: photos.map((scene) => photograph(sample, scene)),
      notes: text ?? null,
      people: people.map(findPerson),
    };
    records.create("Note", note);
  }
};
