/*
 * Lists the colourings of a satellite picture and reports the one that is clicked, unless it can't
 * be had.
 */
import { FlatDropdown, TypeOption } from "@/components/ui/dropdown";
import type { ImageryType } from "./layerTypes";

interface ImageryTypeDropdownProps {
  value: ImageryType;
  onChange: (type: ImageryType) => void;
}

const layerTypes = ["True Color", "Color Infrared", "NDVI"] as const;

/** Chooses how a satellite picture is coloured. */
export const ImageryTypeDropdown = ({ value, onChange }: ImageryTypeDropdownProps) => {
  // The relative kind has no entry of its own and appears as NDVI. Clicking NDVI reports plain
  // "NDVI", so that click also leaves the relative kind.
  const selected = value === "NDVI_relative" ? "NDVI" : value;
  return (
    <FlatDropdown hasMultiControl icon="layers" text={selected}>
      {layerTypes.map((type) => (
        <TypeOption
          key={type}
          disabled={type === "Color Infrared"}
          onClick={() => {
            // No satellite picture comes in this kind yet.
            if (type !== "Color Infrared") onChange(type);
          }}
          selected={selected}
          text={type}
          value={type}
        />
      ))}
    </FlatDropdown>
  );
};
