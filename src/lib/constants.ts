/** Where an activity comes from; machine data has its provider's identifier, such as "JOHN_DEERE". */
export const AAR_SOURCE = "AAR";
export const MANUAL_SOURCE = "MANUAL";
export type ActivitySourceIdentifier = string;

export const CANCELLED = "CANCELLED";
/** Done, as the activity forms name it. */
export const COMPLETED = "COMPLETED";
/** Done, as the server names it. */
export const DONE = "DONE";
/** Planned for a day before today; never stored. */
export const OVERDUE = "OVERDUE";
export const PLANNED = "PLANNED";

export type ActivityStatusIdentifier =
  typeof CANCELLED | typeof COMPLETED | typeof DONE | typeof OVERDUE | typeof PLANNED;

export type ActivitySort = "category" | "cropName" | "fieldName" | "dateAsc" | "date" | "status";

/** As a rule a text "YYYY-MM-DD". */
export type DateLike = Date | string;

/** The category of activities that carry irrigation. */
export const IRRIGATING = "IRRIGATING";
/** The category that is never offered. */
export const UNKNOWN = "UNKNOWN";

export const CHEMICAL = "CHEMICAL";
export const FERTILIZER = "FERTILIZER";
export const SEED = "SEED";
export const WATER = "WATER";

/** How products are measured. */
export const COUNT = "COUNT";
export const VOLUME = "VOLUME";
export const WEIGHT = "WEIGHT";

/** The ids of commodities that screens single out; the negative ones are no real crops. */
export const CORN = 1;
export const SOYBEANS = 2;
export const RICE = 6101;
export const FALLOW = -2;
export const UNKNOWN_COMMODITY = -1;
export const HARD_RED_SPRING_WHEAT = 8367;
export const HARD_RED_WINTER_WHEAT = 8368;
export const SOFT_RED_WINTER_WHEAT = 7943;
