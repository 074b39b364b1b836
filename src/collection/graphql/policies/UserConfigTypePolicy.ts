import type { TypePolicy } from "@apollo/client";
import { UserConfigSchema } from "../userConfig/schemas/UserConfigSchema";

const defaults = UserConfigSchema.getDefault();

/** What the person has not chosen yet reads as the default; the stored record stays as it is. */
export const UserConfigTypePolicy: TypePolicy = {
  keyFields: [],
  fields: {
    activitySortCriteria: (value) => value ?? defaults.activitySortCriteria,
    didOnboarding: (value) => value ?? defaults.didOnboarding,
    fieldSortCriteria: (value) => value ?? defaults.fieldSortCriteria,
    fieldViewType: (value) => value ?? defaults.fieldViewType,
    mapBounds: (value) => value ?? defaults.mapBounds,
  },
};
