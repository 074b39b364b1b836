/*
 * Offers the known crop years, as options built once when the module loads.
 */
import { CROP_YEARS } from "@/collection/graphql/fieldCrops";
import { ValueChooser, type ValueFieldProps } from "@/components/chooser";

const options = CROP_YEARS.map((year) => ({ label: String(year), value: year }));

export const CropYearDropdown = (props: ValueFieldProps<number>) => (
  <ValueChooser {...props} options={options} />
);
