import type { ActivityKind } from "./ActivityFormData";

/** The kinds of work to choose from. An archived one stays with the activity that has it. */
export const getCategoryOptions = (
  activityTypes?: readonly ActivityKind[] | null,
  activityTypeId?: number | null,
): ActivityKind[] | undefined =>
  activityTypes?.filter(
    ({ category, id, isArchived }) =>
      String(category) !== "UNKNOWN" && (!isArchived || id === activityTypeId),
  );
