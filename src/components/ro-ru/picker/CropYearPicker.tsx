import { useMemo } from "react";
import { useCropYears } from "@/collection/graphql/fieldCrops";
import { YearPicker } from "./YearPicker";

/** Chooses the crop year of the whole page, with the years without crops marked. */
export const CropYearPicker = () => {
  const cropYears = useCropYears();
  const disabledYears = useMemo(
    () => new Set(cropYears.flatMap(({ used, year }) => (used ? [] : year))),
    [cropYears],
  );
  const years = cropYears.map(({ year }) => year);
  return <YearPicker disabledYears={disabledYears} years={years} />;
};
