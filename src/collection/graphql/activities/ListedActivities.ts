import type { MinimalListedActivityFragment } from "../generated";

/** The activities of a crop year, as the cache keeps them: all as one value. */
export type ListedActivities = readonly MinimalListedActivityFragment[];
