/*
 * Decides whether a note may be stored and words what is wrong with it. The text depends on two
 * other fields: with a location or at least one image it may be null, otherwise it must have
 * content. A field may be missing or null, but a numeric id must be whole and above zero, so 0 and
 * 2.5 are refused.
 */
import { array, mixed, number, object, string } from "yup";

/**
 * Blank text counts as none: " " is trimmed to "" and gives false, as do null and undefined.
 */
const hasContent = (text?: string | null) => Boolean(text?.trim());

/** A note as it may be stored. It says something, shows something, or marks a place. */
export const NoteSchema = object({
  created: string(),
  cropId: number().nullable(),
  date: string().label("Date").required(),
  enterpriseId: number().label("Enterprise id").required(),
  fieldId: mixed<number>()
    .label("Field")
    .nullable()
    .default(null)
    .test(
      "is-id",
      ({ label }) => `${label} is invalid`,
      (id: unknown) => typeof id !== "number" || (Number.isInteger(id) && id > 0),
    ),
  geometry: object({
    coordinates: array(number().required()).required(),
    type: string().oneOf(["Point"]).required(),
  })
    .label("Location")
    .nullable()
    .default(undefined),
  id: number(),
  images: array(
    object({
      filepickerId: string().required(),
      name: string(),
      s3Id: string().required(),
      size: number(),
    }),
  )
    .nullable()
    .default([]),
  notes: string()
    .label("Notes")
    .nullable()
    .when(["geometry", "images"], ([geometry, images], text) =>
      geometry || images?.length
        ? text
        : text.test(
            "has-content",
            "Please add note text unless a location is set or an image is attached.",
            hasContent,
          ),
    ),
  people: array(number().required()).label("People").required().default([]),
  updated: string(),
});
