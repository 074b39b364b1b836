import { boolean, type InferType, number, object, string } from "yup";

/** A person's screen choices with their defaults. Casting fills what is missing. */
export const UserConfigSchema = object({
  activitySortCriteria: string().default("category"),
  didOnboarding: boolean().default(false),
  fieldSortCriteria: string().default("default"),
  fieldViewType: string().default("cards"),
  mapBounds: object({
    /** The middle of the continental United States. */
    center: string().default("39.833333, -98.583333"),
    zoom: number().default(5),
  }),
});

export type UserConfigValues = InferType<typeof UserConfigSchema>;
