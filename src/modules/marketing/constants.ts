/** The tabs of the overview. */
export const SUMMARY = "Summary";
export const BRANTWICK_ZENTHRA = "BrantwickZenthra";

/** What the pages below a marketed crop do, beside what `contractEnums` names. */
export const VIEW = "View";
export const EDIT = "Edit";

/** Positions and prices are asked for again every five minutes. */
export const MARKETING_PAGE_POLL_INTERVAL = 300_000;
