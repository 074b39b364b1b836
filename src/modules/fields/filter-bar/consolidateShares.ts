import { UIColors } from "@/components/ro-ru/colors";
import { sumDecimals } from "@/lib/decimal";
import type { CropShare } from "./summarizeCrops";

const MOST = 4;

/** As many shares as a bar can tell apart: the largest three, and the others as one before them. */
export const consolidateShares = (shares: readonly CropShare[]): CropShare[] => {
  if (shares.length <= MOST) return [...shares];
  const others = shares.slice(0, 1 - MOST);
  const acreage = sumDecimals(others.map((share) => share.acreage));
  return [{ name: "Other", acreage, color: UIColors.purple }, ...shares.slice(1 - MOST)];
};
