/*
 * Stores scouting notes and offers them over REST. The collection describes which values a request
 * may carry and what each must look like, and saveNote then judges the note as a whole before it
 * is stored. A note may hang on a field, a crop or neither.
 */
import { isDay } from "../calendar.ts";
import type { Domain } from "../domain.ts";
import { isId, isListOf, isNumber, isPart, isText } from "../readValues.ts";
import type { Stored } from "../records.ts";
import { demandPresent, demandValid } from "../refusal.ts";
import { collection } from "../rest.ts";
import type { Visit } from "../visit.ts";
import { isShape } from "./fields/shapes.ts";

type NoteImage = { filepickerId: string; name?: string; s3Id?: string; size?: number };

/** What somebody saw in the field. */
export type NoteValues = {
  cropId: number | null;
  date: string;
  enterpriseId: number;
  fieldId: number | null;
  geometry: unknown;
  images: NoteImage[] | null;
  notes: string | null;
  people: number[];
};

/**
 * Gives a new note the values that its sender left out. The date isn't here, so it must be sent.
 */
const blank = { cropId: null, fieldId: null, geometry: null, images: [], notes: null, people: [] };

const saveNote = (
  sent: Partial<NoteValues>,
  { records }: Visit,
  before?: Stored<NoteValues>,
): NoteValues => {
  // Later spreads win, so a change that sends only some values is still checked as a complete
  // note.
  const { cropId, date, fieldId, geometry, images, notes, people } = {
    ...blank,
    ...before,
    ...sent,
  };
  // Must come before the look-ups below, since people.every needs a list. Text, a place or a photo
  // is enough on its own, but blank text counts as none.
  demandValid({
    date: isDay(date),
    images: !images?.some(({ filepickerId }) => !filepickerId),
    notes: Boolean(notes?.trim() || geometry || images?.length),
    people: Array.isArray(people),
  });
  // A field or a crop may have gone since; only a new choice must exist.
  const isKnown = (type: string, id: number | null, former?: number | null) =>
    !id || id === former || records.get(type, id) !== undefined;
  // A note that already names field 12 can be saved again after that field is gone, but can't be
  // moved to another field that doesn't exist.
  demandPresent({
    crop_id: isKnown("Crop", cropId, before?.cropId),
    field_id: isKnown("Field", fieldId, before?.fieldId),
    people: people.every((id) => before?.people.includes(id) || records.get("Person", id)),
  });
  // The farm is taken from the records, whatever was sent. An id of 0 is stored as null.
  return {
    cropId: cropId || null,
    date: String(date),
    enterpriseId: records.farm,
    fieldId: fieldId || null,
    geometry,
    images,
    notes,
    people,
  };
};

/** Scouting notes. Whoever may see the work on the fields may see them. */
export const notes: Domain = {
  records: { Note: { save: saveNote } },
  rest: collection("/api/notes", {
    type: "Note",
    rights: { read: "activities", write: "activities", delete: "activities" },
    values: {
      cropId: isId,
      date: isDay,
      fieldId: isId,
      geometry: (value) => isShape(value, ["Point"]),
      images: isListOf(
        isPart({ filepickerId: isText, name: isText, s3Id: isText, size: isNumber }),
      ),
      notes: isText,
      people: isListOf(isId),
    },
  }),
};
