// The map library draws in these colours too, so they are kept below the kit.
export {
  ColorPalette,
  type CropColorId,
  CropsColorPalette,
} from "@/lib/colors";
