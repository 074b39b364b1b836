import type { CropRecord } from "../domains/fields/cropRules.ts";
import { centreOf } from "../domains/fields/fieldResolvers.ts";
import type { FieldRecord } from "../domains/fields/fieldRules.ts";
import type { NoteValues } from "../domains/notes.ts";
import type { Scene } from "../pictures/drawPhoto.ts";
import { photograph } from "./photograph.ts";
import type { Sample } from "./sample.ts";
import { createLookup } from "./work/createLookup.ts";

interface Observation {
  ago: number;
  people: string[];
  field?: string;
  /** Degrees east and north of the field's middle; without it the note has no place of its own. */
  offset?: readonly [east: number, north: number];
  photos?: Scene[];
  text?: string;
}

const observations: Observation[] = [
  {
    ago: 1,
    people: ["Ana", "Ruth"],
    field: "Home Quarter",
    offset: [0.0011, 0.0008],
    photos: ["rows", "leaf"],
    text: "Stand is even, 32,500 plants an acre. Some leaf spots on the lower leaves.",
  },
  {
    ago: 3,
    people: ["Tyler"],
    field: "Pond Field",
    offset: [-0.0014, 0.0002],
    photos: ["pond"],
    text: "Water stands again above the old outlet. About two acres.",
  },
  { ago: 9, people: ["Ana"], field: "The Half", offset: [0.002, -0.0006], photos: ["leaf"] },
  {
    ago: 16,
    people: ["Ruth"],
    field: "Larson Eighty",
    text: "Volunteer corn along the fence row. Worth a pass before it heads out.",
  },
  { ago: 27, people: [], text: "Deer along the creek every evening." },
  {
    ago: 48,
    people: ["Carl", "Tyler"],
    field: "Depot Field",
    offset: [0.0004, 0.0009],
    photos: ["rows", "rows", "pond"],
    text: "Wheel tracks from the sprayer are still wet.",
  },
  { ago: 330, people: ["Ana"], field: "Home Quarter", text: "First aphids, far below treatment." },
  {
    ago: 371,
    people: ["Ana"],
    field: "South Pivot",
    offset: [0.001, 0.001],
    photos: ["leaf"],
    text: "Rust on one leaf in ten.",
  },
];

/** What the farm's people saw on their rounds. */
export const plantNotes = (sample: Sample) => {
  const { day, records } = sample;
  const findPerson = createLookup(records, ["Person"], "firstName");
  for (const { ago, field: name, offset, people, photos: scenes = [], text } of observations) {
    const date = day(-ago);
    const field = name ? records.list<FieldRecord>("Field", { name })[0] : undefined;
    const cropYear = Number(date.slice(0, 4));
    const [crop] = field ? records.list<CropRecord>("Crop", { cropYear, field: field.id }) : [];
    const centre = field && centreOf(field);
    const note: NoteValues = {
      cropId: crop?.id ?? null,
      date,
      enterpriseId: records.farm,
      fieldId: field?.id ?? null,
      geometry:
        centre && offset
          ? { type: "Point", coordinates: centre.map((degrees, index) => degrees + offset[index]) }
          : null,
      images: scenes.map((scene) => photograph(sample, scene)),
      notes: text ?? null,
      people: people.map(findPerson),
    };
    records.create("Note", note);
  }
};
