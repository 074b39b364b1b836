/** What the pages below a marketed crop do, beside what `contractEnums` names. */
export const VIEW = "View";
export const EDIT = "Edit";
