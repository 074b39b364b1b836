/*
 * Turns the list of commodity colour ids into options for the picker.
 */
import { startCase } from "lodash-es";
import { type CropColorId, CropsColorPalette } from "@/components/ro-ru/colors";
import { commodityColors } from "@/lib/colors/commodityColors";

export interface CommodityColorOption {
  color: string;
  label: string;
  value: CropColorId;
}

/**
 * Built once, so each render gets the same array. The id "dark-green" is labelled "Dark Green".
 */
const options: CommodityColorOption[] = commodityColors.map((id) => ({
  color: CropsColorPalette[id],
  label: startCase(id),
  value: id,
}));

/** The colours that a commodity can have. */
export const useColorOptions = (): CommodityColorOption[] => options;
