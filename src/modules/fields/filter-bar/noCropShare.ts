import type { CropShare, CropSummary } from "./summarizeCrops";

/** Also the colour of the bar's track, which is what the crops leave of it. */
export const NO_CROP_COLOR = "rgb(230, 232, 235)";

/** The land without a crop, if there is any. */
export const getNoCropShare = ({ noCrop }: CropSummary): CropShare[] =>
  noCrop ? [{ name: "No crop", acreage: noCrop, color: NO_CROP_COLOR }] : [];
