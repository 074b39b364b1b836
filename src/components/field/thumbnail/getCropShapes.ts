import type { Geometry } from "geojson";
import { GreyColors, getCropStylesFromColor, UIColors } from "@/components/ro-ru/colors";

export interface ThumbnailCommodity {
  id: number;
  /** Comes from the crop palette. */
  color: string;
}

export interface ThumbnailCrop {
  id: number;
  /** Missing while the crop's part of the field isn't drawn. */
  geometry: Geometry | null;
  commodity: ThumbnailCommodity;
}

interface Shape {
  geometry: Geometry | null;
  fill: string;
}

interface CropShapesInput {
  /** Shows where this one grows, in place of all crops. */
  commodity?: ThumbnailCommodity;
  crops: readonly ThumbnailCrop[];
  field: { geometry: Geometry | null };
}

const getFill = ({ color }: ThumbnailCommodity) => getCropStylesFromColor(color).fill;

const toShape = ({ geometry, commodity }: ThumbnailCrop): Shape => ({
  geometry,
  fill: getFill(commodity),
});

/** A field and its crops in their colours, the lowest first. */
export const getCropShapes = ({ commodity, crops, field }: CropShapesInput): Shape[] => {
  const { geometry } = field;
  if (!commodity) return [{ geometry, fill: GreyColors.smoke80 }, ...crops.map(toShape)];
  const chosen = crops.find((crop) => crop.commodity.id === commodity.id);
  if (!chosen) return [{ geometry, fill: getFill(commodity) }];
  return [{ geometry, fill: UIColors.white }, toShape(chosen)];
};
