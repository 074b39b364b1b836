/** The kinds of bids that the farm can choose to see. */
export const HARVEST_BIDS = "NEW_CROP";
export const SPOT_BIDS = "SPOT";
