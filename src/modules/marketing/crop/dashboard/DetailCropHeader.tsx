/*
 * Puts a small coloured icon before the fixed title of one share of the crop, or of the whole.
 */
import { darkenBy, getCropColors } from "@/components/ro-ru/colors";
import { CropHeadingIcon } from "./CropHeadingIcon";

interface DetailCropHeaderProps {
  /** The commodity, for its colour. */
  crop: { color: string };
  type: "hedged" | "priced" | "total" | "unprotected";
}

const titles = {
  hedged: "Hedged",
  priced: "Priced",
  total: "Total production",
  unprotected: "Unprotected",
};

/** Names a share of the crop, in its colour. */
export const DetailCropHeader = ({ crop, type }: DetailCropHeaderProps) => {
  const colors = getCropColors(crop);
  const { hedged, priced, unprotected } = colors;
  // The total has no colour of its own: it is filled with all three share colours and borrows its
  // border from the hedged one. Only the other types may index colors.
  const isTotal = type === "total";
  return (
    <>
      <CropHeadingIcon
        borderColor={darkenBy(isTotal ? hedged : colors[type], 0.2)}
        fillColors={isTotal ? [priced, hedged, unprotected] : [colors[type]]}
        style={{ marginRight: 7 }}
      />
      {titles[type]}
    </>
  );
};
