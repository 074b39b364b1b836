import type { FieldLayerDetails, ImageKey } from "../details";

/** The picture behind each kind of imagery that the user can choose. */
const imageryTypeMap: Partial<Record<string, ImageKey>> = {
  "True Color": "RGB",
  NDVI: "NDVI",
  NDVI_relative: "NDVI_relative",
};

/** The address of a satellite record's picture of that kind, or an empty text. */
export const getTypeUrl = (
  record: { details?: FieldLayerDetails | null } | null | undefined,
  imageryType: string,
): string => {
  const key = imageryTypeMap[imageryType];
  return (key && record?.details?.images?.[key]?.url) || "";
};
