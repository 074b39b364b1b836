/** The ids of commodities that screens single out. */
export const CORN = 1;
export const HARD_RED_SPRING_WHEAT = 8367;
export const HARD_RED_WINTER_WHEAT = 8368;
export const SOFT_RED_WINTER_WHEAT = 7943;
