import { fromDay, toDay } from "../calendar.ts";
import type { Domain } from "../domain.ts";
import type { Stored } from "../records.ts";
import { demandValid } from "../refusal.ts";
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

const isDay = (date: unknown) =>
  typeof date === "string" && !Number.isNaN(toDay(date)) && fromDay(toDay(date)) === date;

const isImage = (image: unknown) => {
  const { filepickerId } = Object(image);
  return typeof filepickerId === "string" && filepickerId !== "";
};

const blank = { cropId: null, fieldId: null, geometry: null, images: [], notes: null, people: [] };

const saveNote = (
  sent: Partial<NoteValues>,
  { records }: Visit,
  before?: Stored<NoteValues>,
): NoteValues => {
  const { cropId, date, fieldId, geometry, images, notes, people } = {
    ...blank,
    ...before,
    ...sent,
  };
  const hasText = typeof notes === "string" && notes.trim() !== "";
  // A field or a crop may have gone since; only a new choice must exist.
  const isKnown = (type: string, id: unknown, former: unknown) =>
    !id || id === former || records.get(type, id) !== undefined;
  demandValid({
    crop_id: isKnown("Crop", cropId, before?.cropId),
    date: isDay(date),
    field_id: isKnown("Field", fieldId, before?.fieldId),
    geometry: !geometry || isShape(geometry, ["Point"]),
    images: !images || (Array.isArray(images) && images.every(isImage)),
    notes: hasText || Boolean(geometry) || Boolean(images?.length),
    people: Array.isArray(people) && people.every(Number.isInteger),
  });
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
  rest: collection("/api/notes", "Note", {
    read: "activities",
    write: "activities",
    delete: "activities",
  }),
};
