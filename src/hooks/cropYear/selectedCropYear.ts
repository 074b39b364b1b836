import { makeVar } from "@apollo/client";

/** The year that every screen shows, once one of them has asked for it. */
export const selectedCropYear = makeVar<number | undefined>(undefined);

/** The selected year for code outside components, which is not told of changes. */
export const readCurrentCropYear = (): number | undefined => selectedCropYear();
