import { startCase } from "lodash-es";
import { type CropColorId, CropsColorPalette } from "@/components/ro-ru/colors";

export interface CommodityColorOption {
  color: string;
  label: string;
  value: CropColorId;
}

const ids: CropColorId[] = [
  "white",
  "almost-white",
  "grey",
  "black",
  "light-red",
  "red",
  "dark-red",
  "red-orange",
  "orange",
  "dark-yellow",
  "yellow",
  "light-yellow",
  "light-green",
  "green",
  "dark-green",
  "sky-blue",
  "light-blue",
  "blue",
  "dark-blue",
  "light-purple",
  "purple",
  "dark-purple",
  "light-tan",
  "tan",
  "dark-tan",
  "light-brown",
  "brown",
  "dark-brown",
];

const options: CommodityColorOption[] = ids.map((id) => ({
  color: CropsColorPalette[id],
  label: startCase(id),
  value: id,
}));

/** The colours that a commodity can have. */
export const useColorOptions = (): CommodityColorOption[] => options;
